import { game } from "../core/game";
import { saveGame } from "../core/save";
import { render } from "../core/screen";

export const COLOR_MODES = { none: "None", protan: "Protan", deutan: "Deutan", tritan: "Tritan" } as const;
export type ColorMode = keyof typeof COLOR_MODES;

/** Gives the numbers over a fight the colours that the player can tell apart. */
export function applyColorblindMode(): void {
  const chosen = game.colorblindMode;
  for (const mode of ["protan", "deutan", "tritan"]) document.body.classList.toggle(`cb-${mode}`, mode === chosen);
}

export function setColorblindMode(mode: ColorMode): void {
  game.colorblindMode = mode;
  applyColorblindMode();
  saveGame();
  render();
}
