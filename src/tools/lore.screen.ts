import "./lore.css";
import type { Chapter } from "../content/lore";
import { html, type Markup } from "../core/markup";
import { refreshTab } from "../core/screen";
import { chapterTexts, tMisc } from "../core/text";
import { dimLine } from "../parts/controls";

/** The chapters, once they have come. */
let chapters: readonly Chapter[] | null = null;
let coming = false;

async function fetchChapters(): Promise<void> {
  if (coming) return;
  coming = true;
  try {
    chapters = (await import("../content/lore")).LORE;
    refreshTab("tools");
  } catch (error) {
    console.warn("Could not load the lore", error);
  }
  // Without a network the next look at the page tries again.
  coming = false;
}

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
  if (chapters) return html`<div class="lore-wrap">${chapters.map(chapterCard)}</div>`;
  void fetchChapters();
  return dimLine(tMisc("Please wait"));
}
