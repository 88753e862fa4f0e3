import "./lore.css";
import type { Chapter } from "../content/lore";
import { late } from "../core/late";
import { html, type Markup } from "../core/markup";
import { refreshTab } from "../core/screen";
import { chapterTexts, tMisc } from "../core/text";
import { dimLine } from "../parts/controls";

const lore = late(
  () => import("../content/lore"),
  () => refreshTab("tools"),
);

export function chapterCard({ id, title, sub, paras, epilogue }: Chapter): Markup {
  const own = chapterTexts(id);
  return html`
    <article class="lore-entry ${epilogue && "lore-epilogue"}">
      <h3>${own?.title || title}</h3>
      ${sub && html`<div class="lore-zone-sub">${own?.sub || sub}</div>`}
      ${paras.map((text, i) => html`<p>${own?.paras?.[i] || text}</p>`)}
    </article>`;
}

/** The story of the world, open to everybody. */
export function renderLore(): Markup {
  if (lore.now) return html`<div class="lore-wrap">${lore.now.LORE.map(chapterCard)}</div>`;
  void lore.fetch();
  return dimLine(tMisc("Please wait"));
}
