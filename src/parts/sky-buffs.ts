/*
 * Draws a strip with those bonuses of season and weather that matter to one skill or to fights.
 * The kinds that apply are picked first and those without a gain at the moment are dropped. What
 * remains decides both the texts and which of the two pictures appear.
 */
import "./sky-buffs.css";
import { KIND_COLOR, SS_TYPE_COLOR } from "../content/skill-colors";
import { SEASONS, type Season, type Sky, WEATHERS, type WeatherBonus } from "../content/weather";
import { serverNow } from "../core/clock";
import { STAT_COLOR } from "../core/format";
import { boldIn, html, type Markup, NOTHING } from "../core/markup";
import { tap } from "../core/taps";
import { curLang, rich, tMisc } from "../core/text";
import { isGathering, type SkillId } from "../core/types";
import { weaponStyle } from "../gear/worn";
import { _weatherBonusesAt, getSeasonAt, getWeatherAt } from "../world/weather";
import { showWeatherModal, skyIcon } from "../world/weather.screen";
import { GOLD, LUCK } from "./descriptions";

const LABELS = {
  gather_speed: ["Gathering Speed", STAT_COLOR.gather],
  process_speed: ["Production Speed", STAT_COLOR.prod],
  thieving: ["Thieving Success", SS_TYPE_COLOR.thieving],
  divinity_xp: ["Divinity XP", KIND_COLOR.Divinity],
  xp: ["All XP", STAT_COLOR.skillxp],
  melee_dmg: ["Melee Damage", STAT_COLOR.melee],
  ranged_dmg: ["Ranged Damage", STAT_COLOR.ranged],
  magic_dmg: ["Magic Damage", STAT_COLOR.magic],
  gold: ["Gold", GOLD],
  double_drop: ["Double Monster Drops", LUCK],
} as const satisfies Readonly<Record<WeatherBonus, readonly [label: string, colour: string | undefined]>>;

function bonusesFor(what: SkillId | "combat"): readonly WeatherBonus[] {
  // The key is built from the worn weapon's style, so a wand brings up magic_dmg and the other two
  // damage kinds stay out. The order here is the order on the strip.
  if (what === "combat") return [`${weaponStyle()}_dmg`, "gold", "double_drop", "xp"];
  if (isGathering(what)) return ["gather_speed", "xp"];
  if (what === "thieving") return ["thieving", "xp"];
  // Whatever wasn't caught above counts as production, except divinity; a new skill lands here
  // unless it gets a case of its own.
  return [what === "divinity" ? "divinity_xp" : "process_speed", "xp"];
}

/**
 * Capitals depend on the language: Turkish, for one, turns i into a dotted capital.
 */
const capital = (text: string): string => text.charAt(0).toLocaleUpperCase(curLang()) + text.slice(1);

/** What season and weather add to a skill or to fights; nothing when they don't. */
export function renderSkyBuffs(what: SkillId | "combat"): Markup {
  const now = serverNow();
  const bonuses = _weatherBonusesAt(now);
  const shown = bonusesFor(what).filter((key) => bonuses[key] > 0);
  if (!shown.length) return NOTHING;
  const skies: (Season | Sky)[] = [SEASONS[getSeasonAt(now)], WEATHERS[getWeatherAt(now)]];
  const buffs = shown.map((key, i) => {
    const [label, colour] = LABELS[key];
    const name = boldIn(colour, capital(tMisc(label)));
    // Rounding also removes what floating point leaves behind: 0.07 * 100 is 7.000000000000001 and
    // is shown as 7.
    return html`${i > 0 && " · "}<span>${rich(tMisc("+{0}% {1}"), Math.round(bonuses[key] * 100), name)}</span>`;
  });
  return html`
    <button class="sky-buffs" title="${tMisc("Season and Weather")}" ${tap(showWeatherModal)}>
      ${skies.filter(({ bonus }) => shown.some((key) => (bonus[key] ?? 0) > 0)).map((sky) => skyIcon(sky, 16))}
      <span>${buffs}</span>
    </button>`;
}
