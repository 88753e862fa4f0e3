/*
 * Draws the XP calculator and keeps what the player has set in it. Handlers change the shared
 * `calculator` object through `set`, which closes the results and renders again. `renderXPCalc`
 * first settles that state: it takes over the level of a newly chosen skill, brings the levels
 * into range and drops a method that the skill doesn't offer. From the settled levels it makes a
 * way, which `results` turns into cards, either along the fastest methods or with the one locked
 * in. Results are worked out only after the player asks for them.
 */
import "./calculator.css";
import { icon } from "../art/icon";
import { findPrayer } from "../bonuses/prayers";
import { SS_TYPE_COLOR } from "../content/skill-colors";
import { HOUR_MS, MINUTE_MS } from "../core/clock";
import { fmt, fmtCount } from "../core/format";
import { game } from "../core/game";
import { getLevel, MAX_LEVEL } from "../core/levels";
import { boldIn, type Hole, html, type Markup } from "../core/markup";
import { render } from "../core/screen";
import { cellText } from "../core/syllables";
import { changed, tap } from "../core/taps";
import { _fill, curLang, getItemDisplay, rich, tHud, tLabel, tMisc, tPetName, tPray, tSkill } from "../core/text";
import type { SkillId } from "../core/types";
import { dimLine } from "../parts/controls";
import { colorizePetDesc } from "../parts/descriptions";
import { openPetSlot } from "../pets/pets.screen";
import { wornPet } from "../pets/worn-pet";
import { openPrayerPicker } from "../skilling/prayers.screen";
import { bonusChips } from "./bonus-chips";
import {
  getCalMethods,
  isCombat,
  type Method,
  optimalWay,
  type Pace,
  paceOf,
  type Stretch,
  trainWith,
  type Way,
  wayOf,
  xpBetween,
  xpHr,
} from "./training";

/** What the player has set; it lasts until the game closes. */
export const calculator = {
  calcSkill: "woodcutting" as SkillId,
  /** As entered; the target may lie below the start. */
  calcFrom: 1,
  calcTo: MAX_LEVEL,
  calcShowResults: false,
  /** The skill whose level was last taken over as the start. */
  calcLastSyncedSkill: null as SkillId | null,
  /** The method to stay with; without one the fastest way is shown. */
  calcSpecificMethod: null as string | null,
  calcPickerOpen: false,
};

/**
 * A change of skill, level or method makes the shown estimate out of date, so results and picker
 * close by default. `change` is assigned last and can therefore keep either of them open, as
 * `compute` and `togglePicker` do.
 */
function set(change: Partial<typeof calculator>): void {
  Object.assign(calculator, { calcShowResults: false, calcPickerOpen: false }, change);
  render();
}

/**
 * The upper limit is applied last, so it wins should `lowest` ever exceed it.
 */
const clamp = (level: number, lowest: number): number => Math.min(MAX_LEVEL, Math.max(lowest, level));
/** What is no number counts as the lowest level. */
const entered = (text: string, lowest: number): number => clamp(Number.parseInt(text, 10) || lowest, lowest);

/**
 * A method belongs to one skill, so it goes with the old one. The start level is not set here:
 * `syncSkill` takes it over during the render that follows.
 */
const chooseSkill = (calcSkill: SkillId): void => set({ calcSkill, calcSpecificMethod: null });
/**
 * Null goes back to the fastest path.
 */
const chooseMethod = (calcSpecificMethod: string | null): void => set({ calcSpecificMethod });

/** The player is done with a level, so its field must show what counts; one that is being typed in is left alone. */
function setLevel(change: Partial<typeof calculator>): void {
  // Must come before `set`, which renders at once: the field that still has the focus would
  // otherwise keep the typed text, such as 0, instead of the level that counts.
  (document.activeElement as HTMLElement | null)?.blur();
  set(change);
}
/**
 * An empty field parses to NaN and "0" to 0; both fall back to 1. "-5" is a number and is raised
 * to 1 by the clamp.
 */
const setFrom = (text: string): void => setLevel({ calcFrom: entered(text, 1) });
/**
 * The target starts at 2, one above the lowest start. It isn't compared with the start here;
 * `renderXPCalc` does that, so the order in which the two fields are filled doesn't matter.
 */
const setTo = (text: string): void => setLevel({ calcTo: entered(text, 2) });

const compute = (): void => set({ calcShowResults: true });
/**
 * Opening the list changes nothing about the estimate, so the present `calcShowResults` is handed
 * on; without it `set` would hide the results.
 */
const togglePicker = (): void => {
  const { calcShowResults, calcPickerOpen } = calculator;
  set({ calcShowResults, calcPickerOpen: !calcPickerOpen });
};

// ---- what helps

const strip = (picture: Hole, name: string, about: Hole, action: string, open: Markup, colour = ""): Markup => html`
  <button class="calc-strip ${colour && "on"}" style="${colour && `--strip:${colour}`}" ${open}>
    ${picture}<span><b>${name}</b><small>${about}</small></span><em>${action}</em>
  </button>`;

const STRIP_ICON = 26;

/**
 * An active prayer that `findPrayer` doesn't know is treated like none, and the strip then offers
 * to activate one.
 */
function blessingStrip(): Markup {
  const prayer = game.activePrayer ? findPrayer(game.activePrayer) : undefined;
  const picture = icon("prayer", STRIP_ICON);
  const open = tap(openPrayerPicker);
  return prayer
    ? strip(picture, tPray(prayer.name), colorizePetDesc(prayer.desc), tMisc("Change"), open, "var(--purple)")
    : strip(
        picture,
        tMisc("No Blessing Active"),
        tMisc("Activate a blessing for divinity bonuses"),
        tMisc("Activate"),
        open,
      );
}

/**
 * Only the description's first line, up to the first `<br>`, is shown, to keep the strip low.
 */
function petStrip(): Markup {
  const pet = wornPet();
  const open = tap(openPetSlot);
  return pet
    ? strip(
        icon(pet.icon, STRIP_ICON),
        tPetName(pet.name),
        colorizePetDesc(pet.desc.split("<br>")[0]),
        tMisc("Change"),
        open,
        "#f472b6",
      )
    : strip(
        html`<i class="calc-no-pet"></i>`,
        tMisc("No Pet Equipped"),
        tMisc("Equip a pet for skill bonuses"),
        tMisc("pet_equip"),
        open,
      );
}

// ---- what to train

// biome-ignore format: a table
const SKILLS: readonly SkillId[] = [
  "attack", "strength", "defense", "ranged", "magic",
  "woodcutting", "mining", "fishing", "cooking", "smithing",
  "crafting", "alchemy", "arcane_arts", "divinity", "thieving",
];

/** English names that leave room for five in a row. */
const SHORT: Readonly<Partial<Record<SkillId, string>>> = { woodcutting: "WC", arcane_arts: "Arcane" };

/**
 * Outside English, or for a skill without an entry in `SHORT`, the left side is falsy and the
 * translated name is used: "WC" in English, but the full name for mining.
 */
const shortName = (skill: SkillId): string => (curLang() === "en" && SHORT[skill]) || tSkill(skill);

/**
 * The choice is told twice, by the class for the eye and by `aria-pressed` for screen readers.
 * Skills without a colour of their own take the purple one.
 */
const skillChip = (skill: SkillId): Markup => html`
  <button class="${skill === calculator.calcSkill && "on"}" aria-pressed="${String(skill === calculator.calcSkill)}"
    style="--chip:${SS_TYPE_COLOR[skill] ?? "var(--purple)"}" ${tap(chooseSkill, skill)}>${cellText(shortName(skill))}</button>`;

/**
 * The level is left out at 1, where it tells nothing, and so is an empty type. A stall from level
 * 28 reads as its name, then "(Lvl 28) · Stall".
 */
const methodLabel = ({ name, level, type }: Method): string =>
  `${getItemDisplay(name)}${level > 1 ? ` (${tMisc("Lvl")} ${level})` : ""}${type && ` · ${type}`}`;

/**
 * Gets the methods that have a time, whatever their level, so that one can be picked before it is
 * unlocked; `lockedPath` then says which level it needs.
 */
function methodPicker(methods: readonly Method[]): Markup {
  const { calcSpecificMethod: chosen, calcPickerOpen: open } = calculator;
  const current = methods.find(({ name }) => name === chosen);
  // The entry for the optimal path carries null, which equals `calcSpecificMethod` when nothing is
  // locked in, so that entry is marked without a case of its own.
  const entry = (label: string, name: string | null): Markup =>
    html`<button class="${name === chosen && "on"}" ${tap(chooseMethod, name)}>${label}</button>`;
  return html`
    <div class="calc-activity">
      <small>${tMisc("Activity")}</small>
      <button class="calc-chosen" aria-expanded="${String(open)}" ${tap(togglePicker)}>
        <span>${current ? methodLabel(current) : tMisc("Optimal path")}</span><i>${open ? "▲" : "▼"}</i>
      </button>
      ${
        open &&
        html`<div id="calc-method-picker">
          ${entry(tMisc("Optimal path"), null)}
          ${methods.map((method) => entry(methodLabel(method), method.name))}
        </div>`
      }
    </div>`;
}

/**
 * `min` and `max` only guide the browser's own controls; a player can still type 500. The handlers
 * therefore clamp the text themselves.
 */
const levelField = (label: string, value: number, lowest: number, change: (text: string) => void): Markup => html`
  <label class="calc-level"><small>${label}</small>
    <input type="number" inputmode="numeric" enterkeyhint="done" min="${lowest}" max="${MAX_LEVEL}" value="${value}" ${changed(change)}>
  </label>`;

// ---- the results

/** A duration with one decimal, in its largest whole unit. */
export function fmtMs(ms: number): string {
  // 45,000 ms gives 45.0 seconds, 90,000 ms gives 1.5 minutes and 7,200,000 ms gives 2.0 hours.
  // There is no unit above hours, so a hundred of them stay 100.0.
  if (ms < MINUTE_MS) return (ms / 1000).toFixed(1) + tMisc("u_s");
  return ms < HOUR_MS ? (ms / MINUTE_MS).toFixed(1) + tMisc("u_m") : (ms / HOUR_MS).toFixed(1) + tMisc("u_h");
}

/**
 * `method.input` holds the amounts for one action: 2 of an item over 150 actions makes 300. A
 * method without inputs gives an empty list, and the card leaves the line out.
 */
const inputs = ({ method, actions }: Stretch): Markup[] =>
  Object.entries(method.input).map(
    ([item, each]) => html`<span>${fmt(each * actions)}× ${getItemDisplay(item)}</span>`,
  );

function stretchCard(stretch: Stretch, bothLevels = false): Markup {
  const { method, from, to, action } = stretch;
  // `to` is the level reached, not the last one trained at. From 10 to 11 all work is done at
  // level 10, so only "10" is shown; from 10 to 15 reads "10–15". A locked method has a single
  // card, which shows both ends even for one level.
  const levels = to > from + 1 || bothLevels ? `${from}–${to}` : from;
  const rate = html`<b>${fmt(xpHr(action.xp, action.time))} ${tHud("XP/hr")}</b>`;
  const materials = inputs(stretch);
  return html`
    <div class="calc-stretch">
      <div>
        <small>${tMisc("Lvl")} ${levels}</small>
        <b>${getItemDisplay(method.name)}</b>
        <small>${rate} · ${fmtCount(Math.round(action.xp))} ${tMisc("avg XP each")}</small>
        ${materials.length > 0 && html`<small class="calc-inputs">${materials}</small>`}
      </div>
      <div>
        <b>${_fill(tMisc("{0} actions"), fmtCount(stretch.actions))}</b>
        <span>${fmtMs(stretch.time)}</span>
        <small>${fmt(stretch.xp)} XP</small>
      </div>
    </div>`;
}

/**
 * Adds up the unrounded numbers of the stretches, so the total can differ slightly from the sum of
 * the figures on the cards. The remark on the best activity would be untrue for a locked method
 * and is left out there.
 */
function buildSummary(stretches: readonly Stretch[]): Markup {
  const sum = (key: "actions" | "time"): number => stretches.reduce((total, stretch) => total + stretch[key], 0);
  return html`
    <div class="calc-total">
      <small>${tMisc("Total Estimate")}</small>
      <div><b>${_fill(tMisc("~{0} actions"), fmtCount(sum("actions")))}</b><b>~${fmtMs(sum("time"))}</b></div>
      ${
        !calculator.calcSpecificMethod &&
        html`<p>${tMisc("Assumes the best activity you have unlocked at each level. Pick an activity above to lock one in.")}</p>`
      }
    </div>`;
}

/**
 * The summary covers just these stretches. Thieving calls this once for each type and so gets
 * several totals, which are alternatives and not parts of one sum.
 */
const path = (pace: Pace, methods: readonly Method[], way: Way): Markup => {
  const stretches = optimalWay(pace, methods, way);
  return html`${stretches.map((stretch) => stretchCard(stretch))}${buildSummary(stretches)}`;
};

/**
 * A locked method is used for the whole way, with no other to fill the levels before it. A start
 * below its level therefore gives a note instead of an estimate: from 20 with a method of level 28
 * asks for 28.
 */
function lockedPath(pace: Pace, method: Method, way: Way): Markup {
  if (way.from < method.level) {
    const text = tMisc("Requires level {0}. Set From Level to {1} or higher.");
    return html`<div class="list-note">${rich(text, html`<b>${method.level}</b>`, method.level)}</div>`;
  }
  const stretch = trainWith(pace, method, way);
  return html`${stretchCard(stretch, true)}${buildSummary([stretch])}`;
}

/**
 * The first word is compared with `method.type` and must match it exactly; the second is the
 * heading, looked up as a text key.
 */
const THEFTS = [
  ["Pickpocket", "Pickpocket Path"],
  ["Stall", "Stall Path"],
  ["Heist", "Heist Path"],
] as const;

/**
 * Combat leaves first, with only the XP that is missing, because its pace hangs on the monsters
 * fought and no method list applies.
 */
function results(skill: SkillId, way: Way): Hole {
  if (isCombat(skill)) {
    const needed = boldIn("var(--gold)", `${fmt(xpBetween(way))} XP`);
    return html`<div class="calc-total">
      <b>${rich(tMisc("{0} · {1} needed"), tSkill(skill), needed)}</b>
      <p>${tMisc("Combat XP is earned by fighting monsters in the Combat tab. Each vanquished monster grants XP split between your active combat style and Defense.")}</p>
    </div>`;
  }
  const pace = paceOf(skill);
  const { calcSpecificMethod: chosen } = calculator;
  if (chosen) {
    // Searches the list without the filters below, so that a method above the target level is
    // still found and answered by `lockedPath`.
    const method = getCalMethods(skill).find(({ name }) => name === chosen);
    return method ? lockedPath(pace, method, way) : dimLine(tMisc("Activity not found."));
  }
  // Methods that unlock on the way stay in, up to and including the target level; `optimalWay`
  // gets the whole list and the way. Entries without a time are left out, as in the picker, since
  // no hourly rate can be told for them.
  const methods = getCalMethods(skill).filter(({ level, time }) => level <= way.to && time > 0);
  if (!methods.length) return dimLine(tMisc("No methods available."));
  if (skill !== "thieving") return path(pace, methods, way);
  // Each type of theft gets a path of its own, so that they can be compared. A type with no method
  // left gives `false` and shows no heading.
  return THEFTS.map(([type, title]) => {
    const ofType = methods.filter((method) => method.type === type);
    return ofType.length > 0 && html`<h3 class="calc-path">${tMisc(title)}</h3>${path(pace, ofType, way)}`;
  });
}

// ---- the page

/** Another skill begins at the level that the player has in it. */
function syncSkill(skill: SkillId): void {
  // Runs at every render, so without this return a start level typed by the player would be
  // overwritten at once. Since only the last skill is remembered, leaving a skill and coming back
  // takes its level anew.
  if (calculator.calcLastSyncedSkill === skill) return;
  // Assigned directly because a render is already under way; `set` would start another one from
  // within it. The target level is left as it was.
  Object.assign(calculator, {
    calcLastSyncedSkill: skill,
    calcFrom: getLevel(game.skills[skill]),
    calcSpecificMethod: null,
    calcPickerOpen: false,
  });
}

export function renderXPCalc(): Markup {
  const { calcSkill: skill } = calculator;
  // Has to come before `calcFrom` is read, or a newly chosen skill would be drawn once with the
  // old skill's start level.
  syncSkill(skill);
  const from = clamp(calculator.calcFrom, 1);
  const atTop = from === MAX_LEVEL;
  // The target is at least one above the start: from 40 with 30 entered gives 41. The entered 30
  // stays stored, so lowering the start to 20 brings it back. At the top level there is no room
  // above, and both are equal.
  const to = atTop ? MAX_LEVEL : clamp(Math.max(from + 1, calculator.calcTo), 2);
  const methods = getCalMethods(skill).filter(({ time }) => time > 0);
  // Clears a method that is not offered for this skill, before the picker and the results read it.
  if (!methods.some(({ name }) => name === calculator.calcSpecificMethod)) calculator.calcSpecificMethod = null;
  const way = wayOf(skill, from, to);
  const chips = bonusChips(skill);
  // At the top level nothing is left to gain, so the button gives way to a note, and results stay
  // hidden even if `calcShowResults` is still set.
  return html`
    <div class="calc">
      ${blessingStrip()}${petStrip()}
      <div class="calc-skills">${SKILLS.map(skillChip)}</div>
      <div class="calc-levels">
        ${levelField(tMisc("From Level"), from, 1, setFrom)}
        ${levelField(tMisc("To Level"), to, 2, setTo)}
      </div>
      ${methods.length > 0 && methodPicker(methods)}
      ${chips.length > 0 && html`<div class="calc-chips">${chips.map((chip) => html`<span>${chip}</span>`)}</div>`}
      ${
        atTop
          ? html`<div class="calc-needed text-green">✓ ${tMisc("Max Level reached!")}</div>`
          : html`<div class="calc-needed">
              <span>${tLabel(tMisc("XP Needed:"))}<b class="text-gold">${fmt(xpBetween(way))}</b></span>
              <button class="btn magic" ${tap(compute)}>${tMisc("Compute")}</button>
            </div>`
      }
      <div id="calc-results">${calculator.calcShowResults && !atTop && results(skill, way)}</div>
    </div>`;
}
