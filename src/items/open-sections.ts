import { game, hasGame } from "../core/game";
import { saveGame } from "../core/save";

const AT_FIRST: Readonly<Record<string, boolean>> = { ActivePotions: true };

/** Which sections and groups of the items tab are unfolded, by their keys. The record keeps a copy. */
const sections = { openInvSections: { ...AT_FIRST } as Record<string, boolean> };

export const isOpen = (key: string, atFirst = false): boolean => sections.openInvSections[key] ?? atFirst;

/** Folds or unfolds and returns what it is now. */
export function flipOpen(key: string, atFirst = false): boolean {
  const open = !isOpen(key, atFirst);
  sections.openInvSections[key] = open;
  if (hasGame()) {
    game.openInvSections = { ...sections.openInvSections };
    saveGame();
  }
  return open;
}

/** Another record has its own. */
export function readOpenSections(): void {
  sections.openInvSections = { ...AT_FIRST, ...game.openInvSections };
}
