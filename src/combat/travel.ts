import { ZONES } from "../content/zones";
import { game } from "../core/game";
import { saveGame } from "../core/save";
import { render, screen } from "../core/screen";
import { tPlace, tUnlocked } from "../core/text";
import { notify } from "../core/toasts";
import type { ZoneId } from "../core/types";
import { hauntedOpen } from "../world/hollow";

/** Moves to an unlocked zone. A running fight goes on. */
export function travelTo(id: string): void {
  if (!game.unlocked.includes(id) || (id === "haunted" && !hauntedOpen())) return;
  game.zone = id;
  screen.selectedMonster = null;
  saveGame();
  render();
}

const bossHasFallen = (id: ZoneId | undefined): boolean => {
  const boss = id && ZONES[id].bossId;
  return !boss || game.bossesKilled.includes(boss);
};

/** Buys the way into the next zone. What can't be bought is refused without a word: the map doesn't offer it. */
export function unlockZone(id: ZoneId): void {
  const zone = ZONES[id];
  if (!zone || game.unlocked.includes(id) || game.gold < zone.cost || !bossHasFallen(zone.requires)) return;
  game.gold -= zone.cost;
  game.unlocked.push(id);
  notify(tUnlocked(tPlace(zone.name)), "success");
  saveGame();
  render();
}
