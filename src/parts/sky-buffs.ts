import "./sky-buffs.css";
import { SEASONS, type Season, type Sky, WEATHERS, type WeatherBonus } from "../content/weather";
import { serverNow } from "../core/clock";
import { boldIn, html, type Markup, NOTHING } from "../core/markup";
import { tap } from "../core/taps";
import { curLang, rich, tMisc } from "../core/text";
import { isGathering, type SkillId } from "../core/types";
import { weaponStyle } from "../gear/worn";
import { _weatherBonusesAt, getSeasonAt, getWeatherAt } from "../world/weather";
import { showWeatherModal, skyIcon } from "../world/weather.screen";

const LABELS = {
  gather_speed: ["Gathering Speed", "#6ee7b7"],
  process_speed: ["Production Speed", "#f97316"],
  thieving: ["Thieving Success", "#9ca3af"],
  divinity_xp: ["Divinity XP", "#c084fc"],
  xp: ["All XP", "#60a5fa"],
  melee_dmg: ["Melee Damage", "#ef4444"],
  ranged_dmg: ["Ranged Damage", "#4ade80"],
  magic_dmg: ["Magic Damage", "#818cf8"],
  gold: ["Gold", "#fbbf24"],
  double_drop: ["Double Monster Drops", "#f472b6"],
} as const satisfies Readonly<Record<WeatherBonus, readonly [label: string, colour: string]>>;

function bonusesFor(what: SkillId | "combat"): readonly WeatherBonus[] {
  if (what === "combat") return [`${weaponStyle()}_dmg`, "gold", "double_drop", "xp"];
  if (isGathering(what)) return ["gather_speed", "xp"];
  if (what === "thieving") return ["thieving", "xp"];
  return [what === "divinity" ? "divinity_xp" : "process_speed", "xp"];
}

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
    return html`${i > 0 && " · "}<span>${rich(tMisc("+{0}% {1}"), Math.round(bonuses[key] * 100), name)}</span>`;
  });
  return html`
    <button class="sky-buffs" title="${tMisc("Season and Weather")}" ${tap(showWeatherModal)}>
      ${skies.filter(({ bonus }) => shown.some((key) => (bonus[key] ?? 0) > 0)).map((sky) => skyIcon(sky, 16))}
      <span>${buffs}</span>
    </button>`;
}
