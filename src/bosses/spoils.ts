import { addCount } from "../core/counts";
import type { Opened } from "../core/events";
import { saveGame } from "../core/save";
import { addLoot } from "../items/opened";
import { isAshlynChest, isSkillBossChest } from "../world/chests";
import { weekLoot } from "./record";
import { swbState } from "./skill-boss";
import { wbState } from "./world-boss";

/** Adds what was in a boss's chests to the spoils of its week. Answers `events.containersOpened`. */
export function countSpoils(opened: Opened): void {
  const { name, count } = opened;
  const record = isAshlynChest(name) ? wbState() : isSkillBossChest(name) ? swbState() : null;
  if (!record) return;
  const loot = weekLoot(record);
  loot.caches += count;
  addCount(loot.opened, name, count);
  addLoot(loot, opened);
  saveGame();
}
