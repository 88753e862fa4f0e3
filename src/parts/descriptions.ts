import { _candyDur } from "../bonuses/candy";
import { EVENTS } from "../content/events";
import { KIND_COLOR } from "../content/skill-colors";
import { MINUTE_MS } from "../core/clock";
import { STAT_COLOR } from "../core/format";
import { html, type Markup, NOTHING, raw } from "../core/markup";
import { _fill, curLang, statPhrases, tMisc, tPetBonus } from "../core/text";

/*
 * What pets, blessings and potions do, in words whose stats have their colours. The lines are texts of the game's tables
 * and may hold markup.
 */

type Colours = Readonly<Partial<Record<string, string>>>;

const BLESSING = KIND_COLOR.Divinity;
export const LUCK = "#f472b6";
export const GOLD = "#fbbf24";

/** The phrases of the English lines about pets and blessings. */
const PHRASES: Colours = {
  "Underwater Chests": STAT_COLOR.gather,
  "Woodcutting Speed": STAT_COLOR.gather,
  "Fishing Speed": STAT_COLOR.gather,
  "Mining Speed": STAT_COLOR.gather,
  "Gathering Speed": STAT_COLOR.gather,
  "Bird Nests": STAT_COLOR.gather,
  "Gem Bags": STAT_COLOR.gather,
  Pearls: STAT_COLOR.gather,
  Pearl: STAT_COLOR.gather,
  Gems: STAT_COLOR.gather,
  Gem: STAT_COLOR.gather,
  Logs: STAT_COLOR.gather,
  Log: STAT_COLOR.gather,
  Mining: STAT_COLOR.gather,
  Coal: STAT_COLOR.gather,
  Fish: STAT_COLOR.gather,
  "Production Speed": STAT_COLOR.prod,
  "Processing Speed": STAT_COLOR.prod,
  Smith: STAT_COLOR.prod,
  Craft: STAT_COLOR.prod,
  Cook: STAT_COLOR.prod,
  Brew: STAT_COLOR.prod,
  Imbue: STAT_COLOR.prod,
  "Thieving Success": KIND_COLOR.Thieving,
  "Blessing Power": BLESSING,
  "Divinity XP": BLESSING,
  Divinity: BLESSING,
  "Gathering XP": STAT_COLOR.skillxp,
  "Combat XP": STAT_COLOR.skillxp,
  "All XP": STAT_COLOR.skillxp,
  XP: STAT_COLOR.skillxp,
  "Drop Rates": LUCK,
  "Drop Rate": LUCK,
  Gold: GOLD,
  "Walk Time": STAT_COLOR.dr,
  "Boss DMG": "#b91c1c",
  "HP per combat tick": STAT_COLOR.hp,
  "HP per tick": STAT_COLOR.hp,
  "HP/tick": STAT_COLOR.hp,
  HP: STAT_COLOR.hp,
  Lifesteal: STAT_COLOR.lifesteal,
  LS: STAT_COLOR.lifesteal,
  DR: STAT_COLOR.dr,
  ATK: STAT_COLOR.atk,
  STR: STAT_COLOR.str,
  RNG: STAT_COLOR.rng,
  MAG: STAT_COLOR.mag,
  DEF: STAT_COLOR.def,
};

const POTION_PHRASES: Colours = {
  ATK: STAT_COLOR.atk,
  STR: STAT_COLOR.str,
  DEF: STAT_COLOR.def,
  RNG: STAT_COLOR.rng,
  Ranged: STAT_COLOR.rng,
  MAG: STAT_COLOR.mag,
  Magic: STAT_COLOR.mag,
  LS: STAT_COLOR.lifesteal,
  Lifesteal: STAT_COLOR.lifesteal,
  DR: STAT_COLOR.dr,
  "Gathering Speed": STAT_COLOR.gather,
  "Production Speed": STAT_COLOR.prod,
  "Gathering XP": STAT_COLOR.skillxp,
  "Combat XP": STAT_COLOR.skillxp,
  "Gold Drops": GOLD,
};

// ---- colouring

/** Makes a phrase match literally. */
const literal = (phrase: string): string => phrase.replace(/[.*+?^${}()|[\]\\/]/g, "\\$&");

interface Finder {
  find: RegExp;
  colours: Colours;
}

/** Finds phrases, the longest that fits first. */
function finder(colours: Colours, pattern: (phrase: string) => string = literal, skip: readonly string[] = []): Finder {
  const phrases = Object.keys(colours).sort((a, b) => b.length - a.length);
  return { find: new RegExp([...skip, ...phrases.map(pattern)].join("|"), "g"), colours };
}

const colourIn = (line: string, { find, colours }: Finder): string =>
  line.replace(find, (phrase) => {
    const colour = colours[phrase];
    return colour ? `<b style="color:${colour}">${phrase}</b>` : phrase;
  });

/** Writes a text in colours that run into each other, given as in a gradient. */
export const inGradient = (colours: string, text: string | Markup): Markup =>
  html`<b class="gradient-text" style="background-image:linear-gradient(90deg,${colours})">${text}</b>`;

/** Finders are made once for each table of phrases; English has none. */
const finders = new WeakMap<object, { bonus: Finder; potion: Finder }>();

function currentFinders(): { bonus: Finder; potion: Finder } {
  const table = statPhrases();
  const known = finders.get(table ?? PHRASES);
  if (known) return known;
  const bonus = table ? Object.fromEntries(Object.entries(table).map(([own, en]) => [own, PHRASES[en]])) : PHRASES;
  const potion = Object.fromEntries(Object.entries(POTION_PHRASES).map(([en, colour]) => [_potConcept(en), colour]));
  const made = {
    // An element that the line already holds stays as it is.
    bonus: finder(bonus, literal, ["<[^/>][^>]*>[^<]*</[^>]+>"]),
    potion: finder(potion, (phrase) => (/^[A-Za-z]{1,3}$/.test(phrase) ? `\\b${phrase}\\b` : literal(phrase))),
  };
  finders.set(table ?? PHRASES, made);
  return made;
}

// ---- pets and blessings

/** What a pet or a blessing does, from its English line. */
export function colorizePetDesc(text: string | undefined): Markup {
  if (!text) return NOTHING;
  const line = text.split("<br>").map(tPetBonus).join("<br>");
  const head = text.includes("Halloween Candy") ? (/^[^,，]*/.exec(line)?.[0] ?? "") : "";
  const rest = colourIn(line.slice(head.length), currentFinders().bonus);
  return head ? html`${inGradient(EVENTS.halloween.grad, raw(head))}${raw(rest)}` : raw(rest);
}

export const stripDescTags = (desc: string | undefined): string => (desc ?? "").replace(/<[^>]*>/g, "");

// ---- potions

/** How the language writes an English stat phrase. */
export const _potConcept = (en: string): string =>
  Object.entries(statPhrases() ?? {}).find(([, concept]) => concept === en)?.[0] ?? en;

/** The forms of potion texts: numbers, the stat, and minutes. */
const FORMS: readonly (readonly [text: Parameters<typeof tMisc>[0], form: RegExp])[] = [
  ["+{0}% {1} (min +{2}) for {3}", /^\+([\d.]+)% (.+?) \(min \+([\d.]+)\) for (\d+m)$/],
  ["+{0}% {1} for {2}", /^\+([\d.]+)% (.+?) for (\d+m)$/],
  ["+{0}% {1} (min +{2}) for {3} attacks", /^\+([\d.]+)% (.+?) \(min \+([\d.]+)\) for ([\d.]+) attacks$/],
  ["+{0}% {1} for {2} attacks", /^\+([\d.]+)% (.+?) for ([\d.]+) attacks$/],
  ["+{0}% {1} for {2} actions", /^\+([\d.]+)% (.+?) for ([\d.]+) actions$/],
  ["+{0} {1} for {2} attacks", /^\+([\d.]+) ([A-Z]{2,3}) for ([\d.]+) attacks$/],
  ["Heals {0} HP", /^Heals ([\d.]+) HP$/],
];

const translatePart = (part: string): string =>
  /^\d+m$/.test(part) ? _candyDur(Number.parseInt(part, 10) * MINUTE_MS) : /^\d/.test(part) ? part : _potConcept(part);

/** A potion's text in the player's language; one in no known form stays English. */
export function tPotDesc(desc: string): string {
  if (curLang() === "en") return desc;
  for (const [text, form] of FORMS) {
    const parts = form.exec(desc)?.slice(1);
    if (parts) return _fill(tMisc(text), ...parts.map(translatePart));
  }
  return desc;
}

/** What a potion does, from its English text. */
export const colorizePotionDesc = (desc: string | undefined): Markup =>
  desc ? raw(colourIn(tPotDesc(desc), currentFinders().potion)) : NOTHING;
