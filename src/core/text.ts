import type { InterfaceKey } from "../i18n/keys/interface";
import type { NoticeKey } from "../i18n/keys/notices";
import type { PlaceKey } from "../i18n/keys/places";
import type { QuestKey } from "../i18n/keys/quests";
import { events } from "./events";
import { game, hasGame } from "./game";
import { lookUp } from "./lookup";
import { type Hole, html, type Markup, raw } from "./markup";
import { saveGame } from "./save";
import { render } from "./screen";
import type { CombatStyle, SkillId, SlotId } from "./types";

/*
 * English texts stand where they are used and are the keys of their translations. A lookup never fails: what has no
 * translation shows in English. All lookups return text; the few texts that hold bold words go into markup by `rich`.
 */

/** The languages in the order in which they are offered, each under its own name. */
export const LANGS = [
  { code: "en", label: "English" },
  { code: "fr", label: "Français" },
  { code: "de", label: "Deutsch" },
  { code: "pt", label: "Português" },
  { code: "es", label: "Español" },
  { code: "it", label: "Italiano" },
  { code: "pl", label: "Polski" },
  { code: "ko", label: "한국어" },
  { code: "id", label: "Indonesia" },
  { code: "ru", label: "Русский" },
  { code: "zh", label: "中文" },
] as const;
export type Lang = (typeof LANGS)[number]["code"];

const CODES: ReadonlySet<string> = new Set(LANGS.map((lang) => lang.code));
export const isLang = (code: string): code is Lang => CODES.has(code);

/** The language of the player's record; English before there is one, and for a code that is unknown. */
export function curLang(): Lang {
  const code = hasGame() ? game.lang : "en";
  return isLang(code) ? code : "en";
}

/** Changes the language at once, for the whole screen; notices already shown keep theirs. */
export function setLang(code: string): void {
  if (!isLang(code) || !hasGame()) return;
  game.lang = code;
  saveGame();
  events.languageChanged.emit();
  render();
}

// ---- the tables

type Texts<Key extends string = string> = Readonly<Record<Key, string>>;
/** What is missing shows in English. */
type SomeTexts<Key extends string> = Readonly<Partial<Record<Key, string>>>;

/** What a phrase is made with: names, numbers, durations, and markup for the phrases that hold some. */
export type Part = string | number | Markup;
type Phrase = (...parts: Part[]) => string;

type FreeTable =
  | "rarities"
  | "skills"
  | "tags"
  | "items"
  | "monsters"
  | "styles"
  | "petTexts"
  | "petNames"
  | "bonusLines"
  | "statPhrases"
  | "tutorial"
  | "prayers"
  | "slots"
  | "weather"
  | "stats"
  | "offline"
  | "hud"
  | "nav"
  | "ui";

type PhraseTable =
  | "backTo"
  | "goTo"
  | "equipSlot"
  | "attemptsLeft"
  | "xpLabel"
  | "away"
  | "diedAfter"
  | "ammoAfter"
  | "zoneLevel"
  | "lockedByBoss"
  | "unlocked"
  | "timeToLevel"
  | "goalHit"
  | "goalNotice"
  | "xpTo"
  | "signInTip"
  | "sessionOf";

export type ReportCategory = "Consumables" | "Tomes" | "Gear" | "Ammo" | "Materials" | "Food" | "Pets" | "Items";
export type ReportVerb =
  | "Looted"
  | "Stolen"
  | "Gained"
  | "Gathered"
  | "Produced"
  | "Cooked"
  | "Smithed"
  | "Crafted"
  | "Brewed"
  | "Imbued"
  | "Found"
  | "Opened";

/** Masculine, feminine and neuter, singular and plural; "p" is any plural, "x" a form that never changes. */
type Form = "ms" | "mp" | "fs" | "fp" | "ns" | "p" | "x";

/** The words of the headings of loot reports, where the participle agrees with its noun. */
interface Headings {
  cat: Readonly<Partial<Record<ReportCategory, readonly [word: string, form: Form]>>>;
  verb: Readonly<Partial<Record<ReportVerb, Readonly<Partial<Record<Form, string>>>>>>;
}

/** A chapter of the lore. What a language lacks shows in English, paragraph by paragraph. */
export interface ChapterTexts {
  title: string;
  sub: string;
  paras: readonly string[];
}

/** The tables of one language. A table of texts maps the English text, or an id, to its translation. */
export interface Language extends Record<FreeTable, Texts>, Record<PhraseTable, Phrase> {
  notices: SomeTexts<NoticeKey>;
  quests: SomeTexts<QuestKey>;
  interface: SomeTexts<InterfaceKey>;
  places: SomeTexts<PlaceKey>;
  headings: Headings;
  /** By the id of the chapter. */
  lore: Readonly<Record<string, Partial<ChapterTexts>>>;
}

type TextTable = Exclude<keyof Language, PhraseTable | "headings" | "lore">;

const languages = new Map<Lang, Partial<Language>>();

/** Puts the tables of a language in place, beside those that it has. Until then its texts show in English. */
export function useLanguage(code: Lang, tables: Partial<Language>): void {
  languages.set(code, { ...languages.get(code), ...tables });
}

/** The language that texts are shown in: English as long as the player's own has not come. */
export const shownLang = (): Lang => (languages.has(curLang()) ? curLang() : "en");

const tables = (): Partial<Language> | undefined => languages.get(curLang());

const find = (table: TextTable, key: string): string | undefined => lookUp<string>(tables()?.[table], key);

// ---- filling

/** Puts the arguments into the holes {0}, {1} ... of a text; a hole without an argument vanishes. */
export const _fill = (text: string, ...args: readonly Part[]): string =>
  text.replace(/\{(\d+)\}/g, (_, index) => String(args[index] ?? ""));

/** As `_fill`, for a text of the game's own that goes into markup and may hold some: arguments are escaped unless they are markup. */
export const rich = (text: string, ...args: readonly Hole[]): Markup =>
  raw(_fill(text, ...args.map((arg) => html`${arg}`)));

/** What stands between two words that the game joins itself. */
export const _wordSp = (): string => (curLang() === "zh" ? "" : " ");

const COLONS: Readonly<Partial<Record<Lang, string>>> = { fr: " : ", zh: "：" };

/** A label in front of what it tells about, with the colon and the blank of the language. Its own colon may stand already. */
export const tLabel = (label: string): string => label.replace(/ ?[:：]$/, "") + (COLONS[shownLang()] ?? ": ");

/** A remark in brackets, with the ones of the language and what parts them from the word before. */
export const tAside = (text: string): string => (shownLang() === "zh" ? `（${text}）` : ` (${text})`);

/** What stands between two texts that the game lists. */
export const _comma = (): string => (shownLang() === "zh" ? "，" : ", ");

// ---- texts

/**
 * A text written in the code must be a known key, so that a slip fails the type check. A text that comes from a table
 * of the game (a quest's name, a zone's) has the type `string` and passes.
 */
type Known<Key extends string, Given extends string> = string extends Given ? Given : Key;

/** The ids among the general texts, whose English is not the key itself; also for a language that lacks them. */
const WORDS: Texts = {
  all_units: "All",
  goal_set: "Set",
  pass_unlocked: "Unlocked",
  pet_equip: "Equip",
  pet_unequip: "Unequip",
  u_d: "d",
  u_h: "h",
  u_m: "m",
  u_s: "s",
};

/** General texts of the screens. */
export const tMisc = <T extends string>(text: Known<InterfaceKey, T>): string =>
  find("interface", text) || lookUp(WORDS, text) || text;

/** A general text in a language that need not be the player's own: the terms can always be read in French. */
export const textIn = <T extends string>(lang: Lang, text: Known<InterfaceKey, T>): string =>
  lookUp<string>(languages.get(lang)?.interface, text) || text;

/** An amount and what it is of, in the order of the language: "+5% drops". */
export const tAmount = (amount: string, what: string): string => _fill(tMisc("{0} {1}"), amount, what);

/** Notices, with their holes filled. */
export const tN = <T extends string>(text: Known<NoticeKey, T>, ...args: readonly Part[]): string =>
  _fill(find("notices", text) || text, ...args);

/** Names, descriptions and objectives of quests. */
export const tQ = <T extends string>(text: Known<QuestKey, T>): string => find("quests", text) || text;

/** Zones, buildings and the lines about them. */
export const tPlace = <T extends string>(text: Known<PlaceKey, T>): string => find("places", text) || text;

const reader =
  (table: FreeTable) =>
  (text: string): string =>
    find(table, text) || text;

export const tUI = reader("ui");
export const tNav = reader("nav");
export const tHud = reader("hud");
export const tOff = reader("offline");
export const tPray = reader("prayers");
export const tTut = reader("tutorial");
export const tWeather = reader("weather");
export const tStatDesc = reader("stats");
export const tRarity = reader("rarities");
export const tTag = reader("tags");
export const tMon = reader("monsters");
export const tStyle = reader("styles");
export const tPet = reader("petTexts");
export const tPetName = reader("petNames");
/** The line that tells what a pet or a blessing does; may hold markup. */
export const tPetBonus = reader("bonusLines");

export const chapterTexts = (id: string): Partial<ChapterTexts> | undefined => lookUp(tables()?.lore, id);

/** How the language writes the names of stats: its phrases and the English ones that they stand for. None for English. */
export const statPhrases = (): Texts | undefined => tables()?.statPhrases;

// ---- phrases whose word order differs between languages

const phrase =
  <Parts extends Part[]>(table: PhraseTable, english: (...parts: Parts) => string) =>
  (...parts: Parts): string => {
    const translated = tables()?.[table];
    return translated ? translated(...parts) : english(...parts);
  };

export const tBackTo = phrase("backTo", (place: Part) => `Back to ${place}`);
export const tGoTo = phrase("goTo", (place: Part) => `Go to ${place}`);
export const tEquipSlot = phrase("equipSlot", (slot: Part) => `Equip ${slot}`);
export const tAttLeft = phrase("attemptsLeft", (left: Part, all: Part) => `${left}/${all} attempts left`);
export const tXpLabel = phrase("xpLabel", (skill: Part) => `${skill} XP`);
/** Holds markup. */
export const tAway = phrase("away", (time: Part) => `You were away for <strong>${time}</strong>`);
export const tDiedAfter = phrase("diedAfter", (time: Part) => `Died after ${time} in combat`);
export const tAmmoAfter = phrase("ammoAfter", (time: Part) => `Ran out of ammo after ${time} in combat`);
export const tZoneLvl = phrase("zoneLevel", (level: Part) => `Lvl ${level}+`);
export const tLockBoss = phrase("lockedByBoss", (zone: Part) => `Vanquish the ${zone} boss`);
export const tUnlocked = phrase("unlocked", (zone: Part) => `Unlocked ${zone}!`);
export const tTimeToLvl = phrase("timeToLevel", (level: Part) => `Time to Lvl ${level}`);
export const tGoalHit = phrase("goalHit", (level: Part) => `Goal Reached! Lvl ${level}`);
export const tGoalNotif = phrase("goalNotice", (skill: Part, level: Part) => `${skill} goal reached! Lvl ${level}`);
export const tXpTo = phrase("xpTo", (xp: Part, level: Part) => `${xp} XP to Lvl ${level}`);
/** Holds the provider's name as markup. */
export const tSignInTip = phrase(
  "signInTip",
  (provider: Part) => `Tip: sign in with ${provider} later to save your progress across devices.`,
);
export const tSessionOf = phrase("sessionOf", (skill: Part) => `${skill} Session`);

// ---- skills, slots and items

export const SKILL_EN: Readonly<Record<SkillId, string>> = {
  attack: "Attack",
  strength: "Strength",
  defense: "Defense",
  ranged: "Ranged",
  magic: "Magic",
  woodcutting: "Woodcutting",
  mining: "Mining",
  fishing: "Fishing",
  cooking: "Cooking",
  smithing: "Smithing",
  crafting: "Crafting",
  alchemy: "Alchemy",
  arcane_arts: "Arcane Arts",
  divinity: "Divinity",
  thieving: "Thieving",
};

const SLOT_EN: Readonly<Record<SlotId, string>> = {
  weapon: "Weapon",
  shield: "Shield",
  helm: "Helm",
  body: "Body",
  legs: "Legs",
  gloves: "Gloves",
  boots: "Boots",
  ring1: "Ring 1",
  ring2: "Ring 2",
  cape: "Cape",
  ammo: "Ammo",
  amulet: "Amulet",
  pet: "Pet",
};

/** Items that are shown under another name than the one they are stored by. */
const ITEM_EN_NAMES: Texts = {
  "Small Processing Candy": "Small Production Candy",
  "Large Processing Candy": "Large Production Candy",
  "Grand Processing Candy": "Grand Production Candy",
  "Pet Whistle": "Combat Pet Whistle",
  "Pet Whistle (1 day)": "Combat Pet Whistle (1 day)",
  "Pet Whistle (7 days)": "Combat Pet Whistle (7 days)",
};

export const tSkill = (id: string): string => find("skills", id) || lookUp(SKILL_EN, id) || id;
/** A way to fight; ranged and magic have the names of their skills. */
export const tCombatStyle = (style: CombatStyle): string => (style === "melee" ? tMisc("Melee") : tSkill(style));
export const tSlot = (id: string): string => find("slots", id) || lookUp(SLOT_EN, id) || id;

/** A skill's name for buttons; what is no skill shows its id as words. */
export const _skillDisplayName = (id: string): string => {
  const name = tSkill(id);
  return name === id ? id.replace(/_/g, " ").replace(/\b[a-z]/g, (letter) => letter.toUpperCase()) : name;
};

/** An item's translated name, or nothing; screens show `getItemDisplay`. */
export const tItem = (name: string): string => find("items", name) || "";

/** The name under which an item is shown. */
export const getItemDisplay = (name: string): string => tItem(name) || lookUp(ITEM_EN_NAMES, name) || tPetName(name);

/** A slot's label with a capital; both ring slots are "Ring". */
export function tSlotLabel(slot: string): string {
  const label = /^ring\d$/.test(slot) ? tMisc("Ring") : tSlot(slot);
  return label.charAt(0).toUpperCase() + label.slice(1);
}

/** A line of an item's preview. */
export type GearRow = readonly [label: string, value: string | number, colour: string];

const STAT_SKILLS: Texts = {
  Attack: "attack",
  Strength: "strength",
  Defense: "defense",
  Ranged: "ranged",
  Magic: "magic",
};

export function tGearRow([label, value, colour]: GearRow): GearRow {
  const skill = lookUp(STAT_SKILLS, label);
  return [
    skill ? tSkill(skill) : tMisc(label),
    value === "Infinite" || value === "Two-Handed" ? tMisc(value) : value,
    colour,
  ];
}

/** The heading of a group of a loot report: "Gear Looted". */
export function tSection(cat: ReportCategory, verb: ReportVerb): string {
  const headings = tables()?.headings;
  const noun = headings?.cat[cat];
  if (!headings || !noun) return `${cat} ${verb}`;
  const [word, form] = noun;
  const forms = headings.verb[verb];
  if (!forms) return word;
  return (word + _wordSp() + (forms[form] || forms.ms || forms.x || "")).trim();
}
