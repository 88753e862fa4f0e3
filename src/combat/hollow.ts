import { ZONES } from "../content/zones";
import { holdActivity } from "../core/activity";
import { fight } from "../core/fight";
import { type Game, game, hasGame } from "../core/game";
import { screen } from "../core/screen";
import { tN, tPlace } from "../core/text";
import { mark, notify } from "../core/toasts";
import { platform } from "../platform/platform";
import { hauntedOpen } from "../world/hollow";
import { endFight } from "./fight-loop";
import { zoneOfMonster } from "./kill";

/* The zone of Halloween closes with its event, whoever is still in it. */

const HOLLOW = "haunted";

/**
 * Whether time away is still to be granted; `offline/connect.ts` fills it in. That grant settles what was fought until the
 * close.
 */
export const hollowGuard = {
  timeIsOwed: (): boolean => false,
  /** A page that froze in sight never comes back by itself, and so nobody else would ask for that grant. */
  grantTime: (): void => {},
};

/** The furthest zone that stays open all year. */
const wayOut = (): string =>
  Object.values(ZONES)
    .filter(({ id, event }) => !event && game.unlocked.includes(id))
    .at(-1)?.id ?? "meadow";

const fightsBoss = (): boolean => fight.currentFight?._worldBoss === true;

/** Whether somebody is in the zone, or still fights one of its monsters: who travels on doesn't end a fight. */
export const isInHollow = ({ zone, fightTarget }: Pick<Game, "zone" | "fightTarget">): boolean =>
  zone === HOLLOW || (fightTarget !== null && zoneOfMonster(fightTarget) === HOLLOW);

/** Leads the player out of the closed zone and forgets every fight that would lead back. */
export function _hauntedGuard(): void {
  if (!hasGame() || hauntedOpen()) return;
  if (game.lastActivity?.kind === "combat" && isInHollow(game.lastActivity)) game.lastActivity = null;
  for (const boss of [game.worldBoss, game.skillBoss])
    if (boss?.pausedFight && isInHollow(boss.pausedFight)) boss.pausedFight = null;
  if (!isInHollow(game)) return;
  if (game.zone === HOLLOW) game.zone = wayOut();
  screen.selectedMonster = null;
  if ((fight.currentFight || game.fightTarget) && !fightsBoss()) endFight();
  notify(tN("The {0} has closed. It opens again next Halloween.", mark(tPlace("Haunted Hollow"))), "info");
}

/** As `_hauntedGuard`, while the game is on the screen. Called once a second. */
export function _hauntedGuardLive(): void {
  if (!hasGame() || !isInHollow(game) || hauntedOpen()) return;
  if (platform.visible() && !hollowGuard.timeIsOwed()) {
    _hauntedGuard();
    return;
  }
  if (fightsBoss()) return;
  if (fight.now) holdActivity();
  if (platform.visible()) hollowGuard.grantTime();
}
