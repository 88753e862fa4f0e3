/** Fetched by its address, since code that counts through samples is checked by rules of its own. */
const music = new URL("../../music/mp3.ts", import.meta.url).href;

/** The one piece that plays while the game does: made from its notes as the pictures are from their drawings. */
export const files = {
  "Sounds/background.mp3": async (): Promise<Uint8Array> => (await import(music)).loopFile(),
};
