/*
 * Runs inside the page and measures what the browser has laid out. It first gathers the visible
 * pictures, then checks the controls against their cards, and last walks through the texts and
 * holds each against the pictures and the boxes around it. The result is a list of short
 * descriptions, empty when everything fits.
 */
import type { Page } from "playwright-core";

/**
 * Texts that don't fit: cut off, running out of their button, card or screen, with a word broken where no syllable ends,
 * or with a picture over them. What can be scrolled has all the room it wants.
 */
export const misfits = (page: Page): Promise<string[]> =>
  page.evaluate(() => {
    // A set, because one text can run out of several boxes around it and would be reported alike
    // for each.
    const found = new Set<string>();
    // One range serves all measurements, so whoever needs its boxes must read them before the next
    // helper moves it.
    const range = document.createRange();
    /** Letters between which no line may end; Chinese has its line ends anywhere. */
    const joined = /[\p{L}\p{M}\d]{2}/u;
    const chinese = /\p{Script=Han}/u;

    const lineAt = (node: Text, at: number): number => {
      range.setStart(node, at);
      range.setEnd(node, at + 1);
      return range.getBoundingClientRect().bottom;
    };

    /** The word with a stroke where it is broken. */
    const brokenWord = (node: Text): string | undefined => {
      // Spaces, hyphens and soft hyphens separate the pieces, as a line may rightly end there. A
      // piece with a single box lies on one line and is skipped.
      for (const { 0: word, index } of node.data.matchAll(/[^\s\u00ad-]{2,}/g)) {
        range.setStart(node, index);
        range.setEnd(node, index + word.length);
        if (range.getClientRects().length < 2) continue;
        for (let i = 1; i < word.length; i++) {
          const around = word.slice(i - 1, i + 1);
          if (!joined.test(around) || chinese.test(around)) continue;
          // A letter that sits more than 4 px lower than the one before it has begun a new line. A
          // break at 4 in "Schmieden" gives "Schm|ieden".
          if (lineAt(node, index + i) > lineAt(node, index + i - 1) + 4) return `${word.slice(0, i)}|${word.slice(i)}`;
        }
      }
      return undefined;
    };

    const cardOf = (element: Element): Element | null => element.closest(".card") ?? element.closest("button");
    const isSeen = (element: Element): boolean => element.checkVisibility({ contentVisibilityAuto: true });

    /** What shows of a picture, which may be larger than its window. */
    const shownBox = (picture: Element): { left: number; right: number; top: number; bottom: number } => {
      let { left, right, top, bottom } = picture.getBoundingClientRect();
      // Cuts the picture down to each clipping box below the card: one from 0 to 200 in a window
      // from 50 to 100 counts as 50 to 100. If nothing is left, right falls below left and no text
      // can overlap it.
      for (let box = picture.parentElement; box && !box.matches(".card"); box = box.parentElement) {
        if (!/hidden|clip/.test(getComputedStyle(box).overflow)) continue;
        const edge = box.getBoundingClientRect();
        [left, right] = [Math.max(left, edge.left), Math.min(right, edge.right)];
        [top, bottom] = [Math.max(top, edge.top), Math.min(bottom, edge.bottom)];
      }
      return { left, right, top, bottom };
    };

    const pictures = [...document.querySelectorAll("#main :is(img, svg, canvas)")]
      .filter((picture) => !picture.closest("[data-host]") && !picture.parentElement?.closest("svg") && isSeen(picture))
      .map((picture) => ({ picture, card: cardOf(picture), box: shownBox(picture) }));

    for (const control of document.querySelectorAll("#main .card :is(button, input, [data-tap])")) {
      const [box, card] = [
        control.getBoundingClientRect(),
        control.parentElement?.closest(".card")?.getBoundingClientRect(),
      ];
      if (card && isSeen(control) && (box.right > card.right + 1 || box.left < card.left - 1))
        found.add(`out of its card: ${control.textContent?.trim().slice(0, 60)}`);
    }

    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    for (let node = texts.nextNode() as Text | null; node; node = texts.nextNode() as Text | null) {
      const text = node.data.trim();
      const parent = node.parentElement;
      if (!text || !parent?.closest("#main, #nav-bar") || parent.closest("[data-host]") || !isSeen(parent)) continue;
      range.selectNodeContents(node);
      const { left, right, top, bottom, width } = range.getBoundingClientRect();
      if (!width) continue;
      // These boxes are read before brokenWord is called, which moves the shared range.
      const lines = [...range.getClientRects()];
      const report = (what: string): unknown => found.add(`${what}: ${text.slice(0, 60)}`);
      const broken = lines.length > 1 && brokenWord(node);
      if (broken) report(`broken at ${broken}`);
      for (const { picture, card, box } of pictures) {
        // A line and a picture must overlap by more than 3 px both ways. A line ending at 50 and a
        // picture starting at 45 overlap by 5 across.
        const covers = lines.some(
          (line) =>
            Math.min(line.right, box.right) - Math.max(line.left, box.left) > 3 &&
            Math.min(line.bottom, box.bottom) - Math.max(line.top, box.top) > 3,
        );
        // Bare symbols may lie under a picture, and so may text of another card; a picture's own
        // lettering is no fault either.
        if (covers && /[\p{L}\d]/u.test(text) && card === cardOf(parent) && !picture.contains(parent))
          report("under a picture");
      }
      for (let box: Element | null = parent; box; box = box.parentElement) {
        const { overflowX, display } = getComputedStyle(box);
        // Beyond a scrolling box nothing can be cut off, so the climb ends there. The main area is
        // still checked, even if it scrolls.
        if (/auto|scroll/.test(overflowX) && box.id !== "main") break;
        // These have one line each, whatever the length of the name.
        if (box.matches(".loadout-tile > *")) break;
        const edge = box.getBoundingClientRect();
        const holds =
          display !== "inline" && (box.matches("button, th, .card, #main, #nav-bar") || /hidden|clip/.test(overflowX));
        if (holds && (right > edge.right + 1 || left < edge.left - 1)) report("cut off");
        // Height matters for buttons alone; other boxes are checked for width.
        if (box.matches("button") && (bottom > edge.bottom + 1 || top < edge.top - 1)) report("too high");
      }
    }
    return [...found];
  });
