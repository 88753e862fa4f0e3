import { CANDY_DEFS, type CandySize } from "./candy";
import { KILL_EFFECT_DEFS, type KillEffectId } from "./kill-effects";

export type HalloweenTier = "Haunted" | "Cursed" | "Phantom" | "Wraith";

/** Something that an event's shop sells. What it does stands in the table of its kind. */
export interface EventShopItem {
  type: "portal" | "pet" | "gear" | "food" | "potion" | "candy" | "effect";
  name: string;
  /** Units of the event's currency for one. */
  cost: number;
  /** Three colours, where the event's own are not right. */
  grad?: string;
  fx?: KillEffectId;
  /** Candies and the potions of Halloween are offered one size or tier at a time. */
  tier?: HalloweenTier;
  ctier?: CandySize;
}

type Priced = readonly [name: string, cost: number];

const sell = (type: EventShopItem["type"], ...rows: Priced[]): EventShopItem[] =>
  rows.map(([name, cost]) => ({ type, name, cost }));

const inColours = (grad: string, [row]: EventShopItem[]): EventShopItem[] => (row ? [{ ...row, grad }] : []);

const effects = (...ids: KillEffectId[]): EventShopItem[] =>
  ids.map((fx) => ({
    type: "effect",
    name: KILL_EFFECT_DEFS[fx].name,
    cost: 100_000,
    grad: KILL_EFFECT_DEFS[fx].grad,
    fx,
  }));

/** The potions of an event: those of melee cost half. */
const potions = (event: string): EventShopItem[] =>
  sell(
    "potion",
    [`${event} Attack Potion`, 50],
    [`${event} Strength Potion`, 50],
    [`${event} Ranging Potion`, 100],
    [`${event} Magic Potion`, 100],
    [`${event} Gathering Potion`, 100],
    [`${event} Gathering XP Potion`, 100],
    [`${event} Fortune Potion`, 100],
  );

const ALL_POTIONS = ["Attack", "Strength", "Defense", "Ranging", "Magic", "Gathering", "Gathering XP", "Fortune"];

const CANADA = "#ef4444,#f8fafc,#ef4444";

// The place of a row in its list is how a purchase names it.

export const VALENTINES_SHOP: readonly EventShopItem[] = [
  ...sell(
    "pet",
    ["Chocolate Bear", 75_000],
    ["Chocolate Turtle", 75_000],
    ["Chocolate Rabbit", 75_000],
    ["Chocolate Horse", 75_000],
  ),
  ...sell("gear", ["Chocolate Greataxe", 25_000], ["Rose Crown", 25_000]),
  ...sell("food", ["Heart Slime Jelly", 1], ["Chocolate Chunks", 3]),
  ...potions("Rose"),
];

export const EASTER_SHOP: readonly EventShopItem[] = [
  ...sell(
    "pet",
    ["Easter Bunny", 30_000],
    ["Easter Chick", 30_000],
    ["Easter Lamb", 50_000],
    ["Easter Duckling", 50_000],
  ),
  ...sell("food", ["Easter Chocolate Egg", 5]),
  ...sell("potion", ...ALL_POTIONS.slice(0, -1).map((kind): Priced => [`Easter ${kind} Potion`, 100])),
];

export const JULY4_SHOP: readonly EventShopItem[] = [
  ...sell("pet", ["American Eagle", 50_000]),
  ...inColours(CANADA, sell("pet", ["Canadian Moose", 50_000])),
  ...sell("food", ["Fries", 2]),
  ...inColours(CANADA, sell("food", ["Maple Syrup", 3])),
  ...sell("food", ["Hotdog", 5]),
  ...inColours(CANADA, sell("food", ["Nanaimo Bar", 7])),
  ...sell("food", ["Hamburger", 10]),
  ...inColours(CANADA, sell("food", ["Poutine", 15])),
  ...potions("Firework"),
  ...effects("fireworks", "maple"),
];

/** The tiers of the Halloween potions that are sold beside the event's own. */
const STRONGER: readonly (readonly [tier: HalloweenTier, cost: number])[] = [
  ["Cursed", 150],
  ["Phantom", 300],
  ["Wraith", 600],
];
export const HALLOWEEN_POTION_TIERS: readonly HalloweenTier[] = ["Haunted", ...STRONGER.map(([tier]) => tier)];
const HALLOWEEN_CANDY_PRICES: Readonly<Record<CandySize, number>> = { Small: 150, Large: 400, Grand: 1000 };

export const HALLOWEEN_SHOP: readonly EventShopItem[] = [
  ...sell("portal", ["Haunted Portal", 15_000]),
  ...sell("pet", ["Black Cat", 100_000], ["Pumpkin Slime", 150_000]),
  ...sell("food", ["Candy Apple", 3], ["Pumpkin Pie", 8], ["Ghost Cake", 15]),
  ...Object.values(CANDY_DEFS).map(
    ({ name, tier: ctier }): EventShopItem => ({ type: "candy", name, cost: HALLOWEEN_CANDY_PRICES[ctier], ctier }),
  ),
  ...potions("Haunted").map((row): EventShopItem => ({ ...row, tier: "Haunted" })),
  ...STRONGER.flatMap(([tier, cost]) =>
    ALL_POTIONS.map((kind): EventShopItem => ({ type: "potion", name: `${tier} ${kind} Potion`, cost, tier })),
  ),
  ...effects("candy", "ghosts", "cauldron"),
];
