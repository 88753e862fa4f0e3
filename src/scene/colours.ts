/** The three channels of a colour; what follows them, as an opacity, is left aside. */
export const _ssHex = (colour: string): [number, number, number] => {
  const value = Number.parseInt(colour.slice(1, 7), 16);
  return [value >> 16, (value >> 8) & 255, value & 255];
};

const channel = (value: number): string =>
  Math.max(0, Math.min(255, Math.round(value)))
    .toString(16)
    .padStart(2, "0");
const _ssHexOf = (channels: readonly number[]): string => `#${channels.map(channel).join("")}`;

/** The way from one colour to another: 0 is the first, 1 the second. */
export function _ssMix(from: string, to: string, way: number): string {
  const end = _ssHex(to);
  return _ssHexOf(_ssHex(from).map((value, i) => value + ((end[i] ?? 0) - value) * way));
}
export const _ssShade = (colour: string, part: number): string => _ssHexOf(_ssHex(colour).map((value) => value * part));

/** Shadows lean to violet, lights to the sun, and skin to blood. */
export const _sfDk = (colour: string, part: number): string => _ssMix(_ssShade(colour, part), "#24183c", 0.18);
export const _sfLt = (colour: string, way: number): string => _ssMix(colour, "#ffe8c0", way);
export const _sfSkin = (skin: string, part: number, deep = false): string =>
  deep ? _ssMix(_ssShade(skin, part), "#6a1e36", 0.2) : _ssMix(_ssShade(skin, part), "#8a2a3a", 0.12);

/** Takes strength from a colour that was chosen freely, so that it sits well beside the others. */
export function _sfMute(colour: string, way: number): string {
  const [r, g, b] = _ssHex(colour);
  const grey = 0.3 * r + 0.59 * g + 0.11 * b;
  return _ssMix(colour, _ssHexOf([0.8 * grey, 0.78 * grey, 0.86 * grey]), way);
}

/** Which colour stands for which letter of a drawing. */
export type Palette = Readonly<Record<string, string>>;

/*
 * People are outlined when they are drawn, but get their colours on the page. So each line has a letter of its own,
 * which follows from the letter of what it surrounds.
 */
const shifted = (letter: string, by: number): string => String.fromCharCode(letter.charCodeAt(0) + by);
/** The dark line around a shape. */
export const outlineOf = (letter: string): string => shifted(letter, 0x100);
/** The softer line that a shape throws on what lies under it. */
export const innerLineOf = (letter: string): string => shifted(letter, 0x180);

/** A palette with the colours of its lines; `inner` is how much light the inner ones keep. */
export function withLines(palette: Palette, inner: number): Palette {
  const all: Record<string, string> = { ...palette };
  for (const [letter, colour] of Object.entries(palette)) {
    all[outlineOf(letter)] = _ssMix(colour, "#0c0910", 0.72);
    all[innerLineOf(letter)] = _sfDk(colour, inner);
  }
  return all;
}
