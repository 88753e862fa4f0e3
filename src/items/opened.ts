/*
 * Adds what a container gave to the totals of the running fight or skill session. `countOpened`
 * picks the session, mends the stored record for that kind of container, puts it back on the
 * session and lets `addLoot` add gold and items to it in place. Without a running session nothing
 * is counted.
 */
import { addCount, isMap, isNumber } from "../core/counts";
import type { Opened } from "../core/events";
import { fight } from "../core/fight";
import { game } from "../core/game";
import type {
  OpenedContainers,
  OpenedSkillBossChests,
  OpenedTreasures,
  OpenedWorldBossChests,
} from "../core/session-loot";
import type { TierCounts } from "../core/types";
import { isAshlynChest, isSkillBossChest } from "../world/chests";

/* What was opened is counted by the running session. */

/** A list was once a map whose keys were numbers. */
function asMap(value: unknown): Record<string, unknown> {
  // The index becomes the key and empty places are dropped: [null, 5] turns into { "1": 5 }.
  if (Array.isArray(value)) return Object.fromEntries(Object.entries(value).filter(([, entry]) => entry != null));
  return isMap(value) ? value : {};
}

/** Mends a stored record of loot: these fields become numbers, and those become maps. */
export function _lootBundle<T extends object>(
  record: unknown,
  numbers: readonly (keyof T & string)[],
  maps: readonly (keyof T & string)[],
): T {
  // An existing map is changed in place, but anything else is replaced by a new object, so the
  // caller must store the result.
  const bundle: Record<string, unknown> = isMap(record) ? record : {};
  for (const key of numbers) if (!isNumber(bundle[key])) bundle[key] = 0;
  for (const key of maps) bundle[key] = asMap(bundle[key]);
  return bundle as T;
}

export function addLoot(
  total: Pick<OpenedTreasures, "gold" | "items"> & { tiers?: Record<string, TierCounts> },
  { gold, loot, tiers }: Opened,
): void {
  total.gold += gold;
  for (const [item, qty] of Object.entries(loot)) {
    const rolled = tiers[item];
    // Pieces with tiers are counted under `tiers` only, never under `items` as well. A total
    // without a `tiers` map takes the whole quantity as a plain item.
    if (!rolled || !total.tiers) {
      addCount(total.items, item, qty);
      continue;
    }
    total.tiers[item] ??= {};
    for (const [tier, pieces] of Object.entries(rolled)) addCount(total.tiers[item], tier, pieces);
  }
}

function runningSession(): OpenedContainers | null {
  // A fight takes precedence over a skill session.
  if (game.fightTarget || fight.currentFight) return game.sessionLoot;
  const { skillSession } = game;
  return skillSession.startTime && skillSession.skill ? skillSession : null;
}

export function countOpened(opened: Opened): void {
  const { name, count } = opened;
  const skillBoss = isSkillBossChest(name);
  const worldBoss = isAshlynChest(name);
  const session = runningSession();
  if (!session) return;
  if (worldBoss) {
    const chests = _lootBundle<OpenedWorldBossChests>(
      session.wbOpened,
      ["opened", "gold"],
      ["items", "tiers", "chests"],
    );
    session.wbOpened = chests;
    // Here `opened` is one number and `chests` counts by name; for the other containers `opened`
    // itself is the count by name.
    chests.opened += count;
    addCount(chests.chests, name, count);
    addLoot(chests, opened);
    return;
  }
  const total = skillBoss
    ? _lootBundle<OpenedSkillBossChests>(session.swbOpened, ["gold"], ["opened", "items", "tiers"])
    : _lootBundle<OpenedTreasures>(session.treasures, ["gold"], ["opened", "items"]);
  Object.assign(session, { [skillBoss ? "swbOpened" : "treasures"]: total });
  addCount(total.opened, name, count);
  addLoot(total, opened);
}
