import "./icon.css";
import { CANDY_DEFS, type CandySize } from "../content/candy";
import type { Monster } from "../content/monsters";
import { lookUp } from "../core/lookup";
import { type Markup, raw } from "../core/markup";
import type { SkillId } from "../core/types";
import drawn from "./drawn.json";
import { INTERFACE_ICONS } from "./interface-icons";
import { PNG_ICONS } from "./picture-table";

const drawings: ReadonlySet<string> = new Set(drawn);

/** Whether a key without a picture has a drawing. */
export const isDrawn = (key: string): boolean => drawings.has(key) || Object.hasOwn(INTERFACE_ICONS, key);

const GREEN = "hue-rotate(95deg) saturate(0.6) brightness(1.1) contrast(1.1)";

/** What the look-alikes of the haunted zone wear. */
const MONSTER_TINTS: Record<NonNullable<Monster["tint"]>, string> = {
  green: `${GREEN} drop-shadow(0 0 5px rgba(168,85,247,0.85))`,
  purple:
    "sepia(1) hue-rotate(225deg) saturate(2.6) brightness(0.8) contrast(1.1) drop-shadow(0 0 5px rgba(74,222,128,0.8))",
  boss: `${GREEN} drop-shadow(0 0 4px rgba(239,68,68,0.95)) drop-shadow(0 0 10px rgba(168,85,247,0.7))`,
};

const CANDY_TIER_AURA: Record<CandySize, string> = {
  Small: "rgba(74,222,128,0.9)",
  Large: "rgba(249,115,22,0.9)",
  Grand: "rgba(168,85,247,0.95)",
};

/** Where the picture of a key lies, or null when it has none. */
export function getPngPath(key: string): string | null {
  const file = lookUp(PNG_ICONS, key);
  return file ? `Assets/${file}` : null;
}

/** Addresses of pictures that could not be loaded. They are drawn hidden, since only the first failure is reported. */
const missing = new Set<string>();

/** An icon by its key; a skull for a key that has neither picture nor drawing. The size is the edge in pixels. */
export function icon(key: string | null | undefined, size = 20): Markup {
  const name = key ?? "";
  const path = getPngPath(name) ?? (drawings.has(name) ? `Assets/Drawn/${name}.svg` : null);
  return raw(
    path
      ? `<img class="icon" src="${path}" alt="${name}" width="${size}" height="${size}" loading="lazy" decoding="async"${missing.has(path) ? " hidden" : ""}>`
      : `<span class="icon-art" style="width:${size}px;height:${size}px">${lookUp(INTERFACE_ICONS, name) || INTERFACE_ICONS.skull}</span>`,
  );
}

const filtered = (picture: Markup, filter: string): Markup =>
  raw(`<span class="icon-glow" style="filter:${filter}">${picture}</span>`);

export function monsterIcon(monster: { id: string; icon?: string; tint?: string }, size = 20): Markup {
  const picture = icon(monster.icon || monster.id, size);
  const filter = (MONSTER_TINTS as Record<string, string>)[monster.tint ?? ""];
  return filter ? filtered(picture, filter) : picture;
}

export const skillIcon = (skill: SkillId, size = 20): Markup => icon(skill === "alchemy" ? "potion" : skill, size);

/** A candy in the glow of its size; the name must be a candy's. */
export function candyIcon(name: string, size = 20): Markup {
  const candy = CANDY_DEFS[name];
  if (!candy) return icon(null, size);
  const blur = Math.max(2, Math.round(size / 8));
  return filtered(icon(candy.icon, size), `drop-shadow(0 0 ${blur}px ${CANDY_TIER_AURA[candy.tier]})`);
}

/** A picture that can't be loaded takes no space. Errors of pictures don't bubble, so the page catches them going down. */
export function hideBrokenPictures(page: Document): void {
  const hide = ({ target }: Event) => {
    if (!(target instanceof HTMLImageElement) || !target.classList.contains("icon")) return;
    missing.add(target.getAttribute("src") ?? "");
    target.hidden = true;
  };
  page.addEventListener("error", hide, true);
}

/** What could not be loaded may come now: there is a network again, or the server was asked anew. */
export function loadMissingPictures(page: Document): void {
  missing.clear();
  for (const picture of page.querySelectorAll<HTMLImageElement>("img.icon[hidden]")) {
    picture.hidden = false;
    picture.src = picture.getAttribute("src") ?? "";
  }
}
