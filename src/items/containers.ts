import { ASHLYN_CHEST_SIZES, CHEST_BANDS } from "../content/containers";
import { SKILL_BOSSES } from "../content/weekly-bosses";
import { monotonicNow } from "../core/clock";
import { addCount } from "../core/counts";
import { events, type Opened } from "../core/events";
import { game } from "../core/game";
import { addItem, addItemWithRarity, countOf, logResource, takeItem } from "../core/holdings";
import { _seededRandom, _seedFrom, sharedRandom, withRandom } from "../core/random";
import { type Rarity, rollRarityMin } from "../core/rarity";
import { LAST_UID_KEY, saveGame, saveState } from "../core/save";
import { render } from "../core/screen";
import { storedText } from "../core/storage";
import { SKILL_BOSS_CHESTS } from "../world/chests";
import {
  type Contents,
  rollAshlynChest,
  rollBirdNest,
  rollGemBag,
  rollUnderwaterChest,
  skillBossChestRoll,
} from "./container-rolls";
import { countOpened } from "./opened";

/*
 * The contents of a container follow from the account, the container's name and how many of them the account has opened:
 * neither starting again nor another device gives other ones.
 */

/** What can be opened, by name. */
export const OPENABLES: Readonly<Partial<Record<string, () => Contents>>> = {
  "Gem Bag": rollGemBag,
  "Underwater Chest": rollUnderwaterChest,
  "Bird Nest": rollBirdNest,
  ...Object.fromEntries(ASHLYN_CHEST_SIZES.map(({ name, minRarity }) => [name, () => rollAshlynChest(minRarity)])),
  ...Object.fromEntries(
    SKILL_BOSSES.flatMap((boss) =>
      CHEST_BANDS.map((band, size) => [SKILL_BOSS_CHESTS[boss.id][size], skillBossChestRoll(boss, band, size)]),
    ),
  ),
};

/** What stands for the account in the seeds. */
const _openSalt = (): string =>
  saveState.signedInUid || storedText(LAST_UID_KEY) || (game.accountCreated ? `ac${game.accountCreated}` : "anon");

interface Found {
  gold: number;
  items: Readonly<Record<string, number>>;
  gear: readonly { name: string; rarity: Rarity }[];
}

/** One opening, all draws included. It changes nothing that the player has, so it may fail. */
function roll(contents: () => Contents): Found {
  const { gold, items, gear, minTier, pet } = contents();
  const found = gear.map((name) => ({ name, rarity: rollRarityMin(minTier) }));
  const caught = pet && sharedRandom() < pet.chance && !countOf(pet.item) && game.equip.pet !== pet.item;
  return { gold, items: caught ? { ...items, [pet.item]: 1 } : items, gear: found };
}

/** Gives the player what was found, in exchange for the container. */
function take({ gold, items, gear }: Found, opened: Opened): void {
  const { name, loot, tiers } = opened;
  const note = (item: string, qty: number): void => {
    logResource(item, qty);
    addCount(loot, item, qty);
  };
  takeItem(name);
  addCount(game.openSeq, name, 1);
  opened.count++;
  opened.gold += gold;
  game.gold += gold;
  for (const [item, qty] of Object.entries(items)) {
    addItem(item, qty);
    note(item, qty);
  }
  for (const { name: piece, rarity } of gear) {
    addItemWithRarity(piece, 1, rarity.tier);
    note(piece, 1);
    tiers[piece] ??= {};
    addCount(tiers[piece], rarity.tier, 1);
  }
}

/** A second tap that follows sooner, counted from the end of an opening, belongs to the first. */
const DOUBLE_TAP_MS = 400;
const lastOpenAt = new Map<string, number>();

/** Opens one container of a name, or all that are held. */
export function openContainer(name: string, all = false): void {
  const contents = OPENABLES[name];
  const held = countOf(name);
  if (!contents || !held || monotonicNow() - (lastOpenAt.get(name) ?? Number.NEGATIVE_INFINITY) < DOUBLE_TAP_MS) return;
  lastOpenAt.set(name, monotonicNow());

  const salt = _openSalt();
  const opened: Opened = { name, count: 0, gold: 0, loot: {}, tiers: {} };
  try {
    for (let left = all ? held : 1; left > 0; left--) {
      const seed = _seedFrom(`${salt}|${name}|${game.openSeq[name] ?? 0}`);
      const found = withRandom(_seededRandom(seed), () => roll(contents));
      take(found, opened);
      for (const { name: piece, rarity } of found.gear) events.gearRolled.emit(piece, [rarity]);
    }
  } catch (error) {
    console.error(`Opening ${name} failed after ${opened.count}:`, error);
  }
  if (opened.count) {
    try {
      countOpened(opened);
    } catch (error) {
      console.warn("Container bookkeeping failed, the loot itself is safe:", error);
    }
    saveGame();
    events.containersOpened.emit(opened);
    render();
  }
  lastOpenAt.set(name, monotonicNow());
}
