import { isMap } from "../core/counts";
import { game } from "../core/game";
import { saveGame } from "../core/save";
import { render } from "../core/screen";

/** The parts of the character that have a colour, and what they are called. */
export const SS_LOOK_PARTS = { hair: "Hair", skin: "Skin", top: "Top", pants: "Pants", boots: "Boots" } as const;
export type LookPart = keyof typeof SS_LOOK_PARTS;
type Look = { sex: "m" | "f" } & Record<LookPart, string>;

const SS_LOOK: Readonly<Look> = {
  sex: "m",
  hair: "#2a2a32",
  skin: "#f7cfa6",
  top: "#d9703f",
  pants: "#5f6f99",
  boots: "#6b4423",
};

const words = (text: string): readonly string[] => text.split(" ");

/** The colours that are offered; any other can be mixed. */
export const SS_LOOK_SW: Readonly<Record<LookPart, readonly string[]>> = {
  hair: words("#2a2a32 #5a3a22 #9a6334 #d9a441 #efd9a0 #e0e0e8 #b8432f #e07fa8 #4f7fd9 #3f8f5a"),
  skin: words("#fde0c5 #f7cfa6 #e8b48a #c98d62 #9c6440 #6e4429"),
  top: words("#d9703f #c94b4b #e07fa8 #9a6ad6 #4f7fd9 #46b0c8 #3f8f5a #9bc45a #e8c547 #f0ece2 #6b6f7a #2a2a32"),
  pants: words("#5f6f99 #3b4a6b #2a2a32 #6b6f7a #7a5a3a #4f7a4a #8a4a5a #c9b48a #e8e2d6 #9a6ad6"),
  boots: words("#6b4423 #3b2a1e #2a2a32 #7a5a3a #a33a3a #4f6fb0 #3f8f5a #e8e2d6"),
};

const isColour = (value: unknown): value is string => typeof value === "string" && /^#[0-9a-f]{6}$/i.test(value);

/** How the character looks; what the record lacks or has wrong is as on the first day. */
export function _ssLook(): Look {
  const stored: Record<string, unknown> = isMap(game.charLook) ? game.charLook : {};
  const look: Look = { ...SS_LOOK, sex: stored.sex === "f" ? "f" : "m" };
  for (const part of Object.keys(SS_LOOK_PARTS) as LookPart[]) {
    const colour = stored[part];
    if (isColour(colour)) look[part] = colour.toLowerCase();
  }
  return look;
}

/** Changes one part of the look, or puts the first one back. Colours that are none change nothing. */
export function setCharLook(part: LookPart | "sex" | "reset", value = ""): void {
  if (part === "reset") game.charLook = { ...SS_LOOK };
  else if (part === "sex") game.charLook = { ..._ssLook(), sex: value === "f" ? "f" : "m" };
  else if (isColour(value)) game.charLook = { ..._ssLook(), [part]: value.toLowerCase() };
  else return;
  saveGame();
  render();
}
