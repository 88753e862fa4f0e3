import { deviceNow, MINUTE_MS } from "./clock";
import { html, type Markup } from "./markup";
import { _fill, tMisc } from "./text";

const SUFFIXES = [
  [1e15, "Q"],
  [1e12, "T"],
  [1e9, "B"],
  [1e6, "M"],
  [1e3, "K"],
] as const;

function compact(n: number, round: (scaled: number) => number): string {
  for (const [size, suffix] of SUFFIXES) {
    if (n < size) continue;
    const text = round(n / size).toFixed(1);
    return (text.endsWith(".0") ? text.slice(0, -2) : text) + suffix;
  }
  return String(Math.floor(n));
}

/** A number in few signs: 1250 is "1.3K". */
export const fmt = (n: number): string => compact(n, (scaled) => scaled);

/** As `fmt`, but never more than there is: 1999999 is "1.9M". */
export const fmtDown = (n: number): string => compact(n, (scaled) => Math.floor(scaled * 10) / 10);

/** In the digits that all other numbers have. */
const GROUPED = new Intl.NumberFormat(undefined, { numberingSystem: "latn" });
/** What the device's language puts between groups, if it always groups by three. */
const SEPARATOR = /^1(?<sign>\D)234 1\k<sign>234\k<sign>567$/.exec(`${GROUPED.format(1234)} ${GROUPED.format(1234567)}`)
  ?.groups?.sign;

/** As the device would write it, which takes it several times longer; a bag shows hundreds of counts. */
function group(count: number, separator: string): string {
  const digits = String(count);
  const first = digits.length % 3 || 3;
  let text = digits.slice(0, first);
  for (let i = first; i < digits.length; i += 3) text += separator + digits.slice(i, i + 3);
  return text;
}

/** A count to its last unit, in the groups that the device's language makes: 38260 is "38,260". */
export function fmtCount(n: number): string {
  if (n < 1000) return String(n);
  return SEPARATOR && Number.isSafeInteger(n) ? group(n, SEPARATOR) : GROUPED.format(n);
}

/** A chance as the player reads it: "1/4.7", "1/2,000". */
export function rarityOneIn(chance: number): string {
  const n = 1 / chance;
  return `1/${n < 100 ? Math.round(n * 10) / 10 : fmtCount(Math.round(n))}`;
}

/** An amount of gold: "999g", "1.5k". */
export const fmtG = (n: number): string => (n < 1000 ? `${Math.floor(n)}g` : fmt(n).toLowerCase());

/** A stat to one decimal. */
const fmtStat = (value: number): number => Math.round(value * 10) / 10;

/** A stat as a whole number; a sum that lost a hair to rounding still counts as whole. */
export const fmtStatInt = (value: number): string => String(Math.floor(value + 1e-7));

/** A stat to one decimal, with the decimal dimmed. */
export function fmtStatHtml(value: number): Markup {
  const [whole, decimal] = String(fmtStat(value)).split(".");
  return decimal ? html`${whole}<span style="opacity:.6;font-size:.8em">.${decimal}</span>` : html`${whole}`;
}

/** A factor with two decimals at most. */
export const hundredths = (value: number): number => Math.round(value * 100) / 100;

/** A duration: "1h 2m", "1m 5s", "5s". */
export function fmtTime(ms: number): string {
  const s = Math.floor(ms / 1000);
  const m = Math.floor(s / 60);
  const h = Math.floor(m / 60);
  if (h > 0) return `${h}${tMisc("u_h")} ${m % 60}${tMisc("u_m")}`;
  if (m > 0) return `${m}${tMisc("u_m")} ${s % 60}${tMisc("u_s")}`;
  return `${s}${tMisc("u_s")}`;
}

/** How long ago a device time was: "3d ago", "just now". */
export function getTimeSince(ts: number): string {
  const m = Math.floor((deviceNow() - ts) / MINUTE_MS);
  const h = Math.floor(m / 60);
  const d = Math.floor(h / 24);
  if (m < 1) return tMisc("just now");
  const elapsed = d > 0 ? d + tMisc("u_d") : h > 0 ? h + tMisc("u_h") : m + tMisc("u_m");
  return _fill(tMisc("{0} ago"), elapsed);
}

/** Colours of stats and of groups of stats, the same on every screen. */
export const STAT_COLOR = {
  str: "#ef4444",
  atk: "#fb923c",
  rng: "#4ade80",
  mag: "#818cf8",
  def: "#60a5fa",
  dr: "#2dd4bf",
  lifesteal: "#a78bfa",
  melee: "#ef4444",
  ranged: "#4ade80",
  magic: "#818cf8",
  gather: "#6ee7b7",
  prod: "#f97316",
  skillxp: "#60a5fa",
  hp: "#4ade80",
} as const;
