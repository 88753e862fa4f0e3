/** Typed rows of a picture's left half, completed by their mirror image: faces, masks, crowns. */
export const mirrored = (rows: string): string =>
  rows
    .trim()
    .split(/\s+/)
    .map((row) => row + [...row].reverse().join(""))
    .join("\n");
