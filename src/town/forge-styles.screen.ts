/*
 * Builds the switches for the four forge styles. A pill takes its state from showsForgeStyle and
 * flips it through toggleForgeStyle, which saves and redraws. The melee colour is a parameter
 * because the forge tab passes a shade of its own.
 */
import { STAT_COLOR } from "../core/format";
import { html, type Markup } from "../core/markup";
import { tap } from "../core/taps";
import { tMisc, tSkill } from "../core/text";
import { pill } from "../parts/settings";
import { type ForgeStyle, showsForgeStyle, toggleForgeStyle } from "./forge-styles";

/** The switches of the styles that the forge lists. */
export function forgeStylePills(melee: string = STAT_COLOR.melee): Markup {
  const styles: [ForgeStyle, string, string][] = [
    ["melee", tMisc("Melee"), melee],
    ["ranged", tSkill("ranged"), STAT_COLOR.ranged],
    ["magic", tSkill("magic"), STAT_COLOR.magic],
    ["skilling", tMisc("Skilling"), STAT_COLOR.prod],
  ];
  return html`${styles.map(([style, label, color]) =>
    pill(label, showsForgeStyle(style), tap(toggleForgeStyle, style), { color }),
  )}`;
}
