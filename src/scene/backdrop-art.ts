import { lookUp } from "../core/lookup";
import art from "./art/backdrops.json";
import CZ_CSS from "./backdrops.css?inline";
import { flatSvg, type Packed, publish, rowsOf } from "./packed";
import { _wxVar } from "./weather-art";

const CZ_SPR = art as Record<string, Packed>;

const _czVars = new Set<string>();

export const _czRows = (key: string): readonly string[] => rowsOf(CZ_SPR, key);

export const _czSvg = (key: string): string => flatSvg({ pal: CZ_SPR[key]?.pal ?? {}, rows: _czRows(key) });

/** Gives the styles a picture as `--cz-` and its key, once; behind "wx:" stands one of the weather's. */
export function _czVar(key: string): void {
  if (key.startsWith("wx:")) _wxVar(key.slice(3));
  else if (lookUp(CZ_SPR, key) && !_czVars.has(key)) {
    _czVars.add(key);
    publish(`cz-${key}`, _czSvg(key));
  }
}

/** Adds the backdrops' styles to the page, once. */
export function _czStyle(): void {
  if (document.getElementById("cz-css")) return;
  const style = document.createElement("style");
  style.id = "cz-css";
  style.textContent = CZ_CSS;
  document.head.append(style);
}
