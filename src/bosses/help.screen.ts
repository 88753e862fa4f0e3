/*
 * Writes the help for both weekly bosses from the same tables that decide chests, chances and
 * pets, so most numbers in the text follow a change of the tables. Each of the two functions first
 * prepares coloured names and formatted figures, then hands its finished sentences to a shared
 * window. Figures written out in the sentences themselves, such as the armor set bonuses, have to
 * be changed by hand.
 */
import { ASHLYN_CHEST_SIZES, CHEST_BANDS } from "../content/containers";
import { SKILL_BOSS, SKILL_BOSSES, WORLD_BOSS } from "../content/weekly-bosses";
import { fmt } from "../core/format";
import { boldIn, type Hole, html, type Markup } from "../core/markup";
import { getItemDisplay, tMisc, tMon, tSkill } from "../core/text";
import { swbArmor } from "../items/container-rolls";
import { toggleHelp } from "../parts/help";
import { SKILL_BOSS_CHESTS } from "../world/chests";
import { skillBossFor } from "../world/weekly-bosses";
import { asPercent } from "./attempt";
import { _hlRarity, damageBand } from "./chest-lines.screen";
import { BOSS_TICK_MS } from "./record";

/* The rules of the hunts. They are written in English only, with the names that the player sees elsewhere. */

const MINUTES = Math.round((WORLD_BOSS.attemptTicks * BOSS_TICK_MS) / 60_000);

/** The treasure that the armour of a boss helps to find. */
const TREASURES = { woodcutting: "Bird Nest", fishing: "Underwater Chest", mining: "Gem Bag" };

/** Both bosses have one window. */
const showHelp = (colour: string, lines: readonly Markup[]): void =>
  toggleHelp("wb-help-modal", {
    title: tMisc("How it works"),
    colour,
    body: lines.map((line) => html`<p class="boss-rule">${line}</p>`),
  });

/**
 * Puts a comma before each part but the first: parts a, b and c become [false, a], [", ", b] and
 * [", ", c]. The parts stay separate holes, so their markup is kept.
 */
const joined = (parts: readonly Hole[]): Hole => parts.map((part, i) => [i > 0 && ", ", part]);

/**
 * Takes the place of `tMisc` in `damageBand`, so that the ranges stay in English like the
 * sentences around them.
 */
const inEnglish = (key: string): string => key;

export function showWorldBossHelp(): void {
  const { color, cacheMinChance, cacheMaxChance } = WORLD_BOSS;
  // The percent sign is part of these two strings; the skill boss help keeps bare numbers and
  // writes the sign in its sentences.
  const [low, high] = [cacheMinChance, cacheMaxChance].map((chance) => `${asPercent(chance)}%`);
  const chests = ASHLYN_CHEST_SIZES.map(({ name }) => boldIn(color, getItemDisplay(name)));
  // The sentence on missed rolls needs exactly this order, from the smallest chest to the largest,
  // because a miss steps down through it.
  const [minor, lesser, largest] = chests;
  // The last bound is listed too. The largest size has no upper end, but its chance stops growing
  // there.
  const bounds = ASHLYN_CHEST_SIZES.map(({ upTo }) => fmt(upTo)).join(", ");
  // Only the first entry says "set pieces"; the others are read as continuing it.
  const sizes = ASHLYN_CHEST_SIZES.map(
    ({ minRarity }, size) =>
      html`${chests[size]} ${damageBand(ASHLYN_CHEST_SIZES, size, inEnglish)} (${size === 0 && "set pieces "}${_hlRarity(minRarity)} or better)`,
  );
  showHelp(color, [
    html`Each attempt is ${MINUTES}m of combat. It keeps ticking if you close the app, and your last action picks back up when it ends.`,
    html`Every adventurer's damage counts toward the weekly total.`,
    html`A chest is never guaranteed. When an attempt ends there is one roll for the size its damage reached: ${low} at the start of that size's damage band, climbing to ${high} at its top (${bounds}), never higher. A missed roll steps down: each smaller size gets its own ${high} roll, so a missed ${largest} tries an ${lesser}, then an ${minor}. The arena shows your current roll and chest while you fight.`,
    html`The same damage picks the chest's size: ${joined(sizes)}. Gold, materials, the pet and the key are the same in every size.`,
    html`Realm milestones each add a chest at the weekly reset for everyone who fought her that week, whatever their damage. They come in the size of your best attempt that week.`,
    html`Boss damage prayers do not affect her.`,
  ]);
}

/**
 * The chests, tools, armor sets and pet chances are all looked up by size, so their lists must run
 * from the smallest size to the largest. The text names three chests and two bounds, and another
 * size would need new wording here.
 */
export function showSkillBossHelp(): void {
  const boss = skillBossFor();
  const { color } = boss;
  const lit = (text: string): Markup => boldIn(color, text);
  // The default lets a lookup by index that finds nothing pass through as an empty name.
  const item = (name = ""): Markup => lit(getItemDisplay(name));
  const skill = lit(tSkill(boss.skill));
  const chests = SKILL_BOSS_CHESTS[boss.id].map(item);
  const [minor, plain, grand] = chests;
  // Two bounds are enough to part three sizes: the first is under `first`, the second lies between
  // them, and the last has everything from `second` up.
  const [first, second] = CHEST_BANDS.map(({ upTo }) => fmt(upTo));
  const low = asPercent(SKILL_BOSS.cacheMinChance);
  const high = asPercent(SKILL_BOSS.cacheMaxChance);
  // Pairs something of each size with the chest that holds it; `nameOf` gets the size and supplies
  // what stands before "from a".
  const each = (nameOf: (size: number) => Markup): Hole =>
    joined(chests.map((chest, size) => html`${nameOf(size)} from a ${chest}`));
  const tools = each((size) => item(boss.tools[size]));
  // A set is named by the first word of its first piece, so the pieces of a set should keep that
  // word in front.
  const sets = each((size) => lit(swbArmor(boss, size)[0]?.split(" ")[0] ?? ""));
  // The chance is stored as a fraction: 0.015 would read "1.5%". One decimal is shown, so finer
  // differences vanish.
  const pets = joined(CHEST_BANDS.map(({ petChance }, i) => html`${chests[i]} ${(petChance * 100).toFixed(1)}%`));
  showHelp(color, [
    html`Each attempt is ${MINUTES} min of ${skill}. Your equipped ${skill} tool is your weapon: every tick deals your ${lit("gathering speed")} times ${SKILL_BOSS.dmgPerSpeed}. A faster tool, a higher tool rarity, a speed potion, the tool speed blessing, skilling gear and the boss pet all hit harder. Weather, gathering candies and the Community Center bonus count too. Change the tool from the ${skill} tab.`,
    html`It keeps ticking if you close the app, and your last action picks back up when it ends.`,
    html`Every gatherer's damage counts toward the weekly total.`,
    html`A chest is never guaranteed. When an attempt ends there is one roll for it: ${low}% at the bottom of a size band, ${high}% at its top, never higher. The page shows your current roll while you fight. A missed roll steps down: each smaller size gets its own ${high}% roll, so a missed ${grand} tries a ${plain}, then a ${minor}.`,
    html`${minor} under ${first} damage, ${plain} from ${first} to ${second}, ${grand} from ${second} up.`,
    html`Each size holds one tool: ${tools}. Each tool has its own ${skill} level to equip.`,
    html`Each size also holds one piece of its own armor set, five pieces each: ${sets}. Every piece speeds up ${skill} and raises its ${item(TREASURES[boss.skill])} chance, more with rarity; three pieces of any size add +5% speed, all five plus the boss's tool +15% and half of ${item(boss.pet)}'s perk.`,
    html`${item(boss.pet)} sleeps in every size: ${pets} an open, one per account.`,
    html`Realm milestones each add a chest for everyone who fought, sized like your best attempt of the week.`,
    html`The bosses take turns: ${joined(SKILL_BOSSES.map(({ name }) => lit(tMon(name))))}, one per week.`,
  ]);
}
