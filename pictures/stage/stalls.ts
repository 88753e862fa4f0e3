/*
 * Builds market stalls from a small set of shared pictures in letters, and gives each stall only
 * its colours and its choice of parts. `stalls` hands out the wall, awnings, counters and keepers
 * once, together with the palettes that turn letters into colours. The names come from THIEVING;
 * `stall` looks each one up in STALLS for two colours, an awning, a sign and a hat. Some letters
 * stand for one colour on the keeper and another on the stall, so the palettes must stay apart.
 */
import { THIEVING } from "../../src/content/thieving";
import { _ssMix, _ssShade } from "../../src/scene/colours";
import { outlined, patched, type Rows, typed } from "./layers";

/*
 * A stall is put together from a wall, a keeper who hides behind the counter, an awning and the counter. Stripes and
 * cloth are W w and Y y, the counter's front is C c with a sign in Y, and everything is outlined in o.
 */

const ROOF = [
  "..oooooooooooooooooooooo..",
  ".oWWWYYYYWWWWYYYYWWWWYYYo.",
  "oWWWWYYYYWWWWYYYYWWWWYYYYo",
  "oWWWWYYYYWWWWYYYYWWWWYYYYo",
  "oWWWwYYYyWWWwYYYyWWWwYYYyo",
];
/**
 * Five shared rows and two of `edge` make the seven, so an edge needs exactly two rows of 26
 * letters. The stripes are four wide from column 1 on (W in 1 to 4, Y in 5 to 8), and an edge that
 * keeps this beat, as `round` does, lets them run on.
 */
const roof = (...edge: string[]): Rows => typed(26, 7, [...ROOF, ...edge].join(" "));

/** Awnings by their lower edge: a market's, a pennant's, one that has seen much, one that is frozen, one with tassels. */
const AWNINGS = {
  round: roof("owwwwyyyywwwwyyyywwwwyyyyo", ".owwooyyoowwooyyoowwooyyo."),
  pointed: roof("oowwooyyoowwooyyoowwooyyoo", "..oo..oo..oo..oo..oo..oo.."),
  torn: roof("owwowyyyywoowyyyyowwwyyoyo", ".oo.owoyyo..oowoo.oowoo.o."),
  frozen: roof("oIwIIyIyIIIwIyIyIIwIIyIyIo", ".oIooIoIooIoIoooIooIoIooo."),
  tassels: roof("oggggggggggggggggggggggggo", ".ogo.ogo.ogo..ogo.ogo.ogo."),
};

/**
 * Each row is 4 letters of post, 18 of back wall and 4 of post, which makes 26. The top three rows
 * are k throughout; below them a k ends every sixth column, at 9, 15 and 21.
 */
const WALL = typed(
  26,
  18,
  Array.from({ length: 18 }, (_, y) => `.oVv${y < 3 ? "k".repeat(18) : "KKKKKkKKKKKkKKKKKk"}Vvo.`).join(" "),
);

/** What is painted on the counter, three times, so that one knows from afar what is sold. */
const SIGNS = {
  fish: "Y.YYY. .YYYYY Y.YYY.",
  log: ".YYY. YY.YY .YYY.",
  bone: "Y...Y YYYYY Y...Y",
  pick: ".YYY. Y.Y.Y ..Y..",
  hide: "YY.YY .YYY. YY.YY",
  arrow: "...Y. YYYYY ...Y.",
  gem: "YYYYY .YYY. ..Y..",
  bar: ".YYY. YYYYY .....",
  rune: ".Y.Y. ..Y.. .Y.Y.",
  skull: "YYYYY Y.Y.Y .YYY.",
  flame: "..Y.. .YY.. .YYY.",
  flask: "..Y.. .Y.Y. YYYYY",
  flake: "Y.Y.Y .YYY. Y.Y.Y",
  crown: "Y.Y.Y YYYYY YYYYY",
  eye: ".YYY. YY.YY .YYY.",
  wave: ".YY.. Y..YY ....Y",
  glass: "YYYYY ..Y.. YYYYY",
};
type Sign = keyof typeof SIGNS;

const COUNTER = typed(
  26,
  6,
  `hhhhhhhhhhhhhhhhhhhhhhhhhh
   oooooooooooooooooooooooooo
   .oCCCCCCCCCCCCCCCCCCCCCco.
   .oCCCCCCCCCCCCCCCCCCCCCco.
   .occcccccccccccccccccccco.
   .obbbbbbbbbbbbbbbbbbbbbbo.`,
);
/**
 * A sign is five wide and three high, so the copies fill columns 4 to 8, 11 to 15 and 18 to 22
 * with two free columns between them, and rows 2 to 4, the C and c rows of the front. A larger
 * sign would run into its neighbour or the bottom row.
 */
const counter = (sign: Sign): Rows =>
  patched(
    COUNTER,
    [4, 11, 18].map((x) => [x, 2, SIGNS[sign]] as const),
  );

/**
 * The raised hand lies in columns 15 to 17. Hats are patched in from the top left corner and are
 * at most 14 wide and nine rows high, so they never reach it; a wider hat would paint over the
 * hand.
 */
const KEEPER = typed(
  19,
  14,
  `.....TTTTTTT.......
   ....TTTTTTTTt......
   ....TTTTTTTTt..SS..
   ..TTTTTTTTTTTTtSSS.
   ...thShSSShShttSSs.
   ....HSehSheSH..Rr..
   ....HkSSSSSkH..Rr..
   ....hSHHHHHSh..Rr..
   .....SHxxxHS..RRr..
   ......SHHHS..RRRr..
   ...RRRRcccRRRRRr...
   ..RRRRRcccRRRRr....
   ..RRRRRRcRRRRr.....
   ..RRRRRRcRRRRr.....`,
);
/** The keepers are alike but for what they wear on the head. */
const HATS = {
  brim: "",
  hood: "______________ ___.TTTTTTTt__ ___TTTTTTTTTt_ __TTTtttttTTt_ __TTtSSSSStTTt ..TTSehSheStTt ..TTkSSSSSkTTt ...TTHHHHHTTt. ....TTxxxTTt..",
  scarf: "______________ ______________ ____.TTTTTTt__ ___TTTtTTTTTt_ ..TtttttttttTT ..TT",
  fur: "______________ ___.TtTTTtT.__ ___TTTTtTTTTt_ ___TtTTTTtTTt_ ___tTttTttTtt_ ...TT.......TT ...Tt.......Tt",
};
type Hat = keyof typeof HATS;

/**
 * The awning, sign and hat are keys of their tables, so a misspelt one does not compile. Stall
 * names are plain strings and are checked only when `stall` runs.
 */
type Stall = readonly [main: string, second: string, awning: keyof typeof AWNINGS, sign: Sign, hat: Hat];

// biome-ignore format: one row a line
const STALLS: Readonly<Record<string, Stall>> = {
  "Village Market": ["#c94b4b", "#efe6d0", "round", "fish", "brim"],
  "Lumber Yard": ["#4f8a4a", "#f0dca0", "round", "log", "brim"],
  "Burial Grounds": ["#6a6a78", "#d8d0b8", "torn", "bone", "hood"],
  Quarry: ["#8a7a68", "#e0b070", "pointed", "pick", "scarf"],
  "Tanner's Stall": ["#9a5a34", "#e8c898", "round", "hide", "scarf"],
  "Fletcher's Stall": ["#3f7a5a", "#e8e0c0", "pointed", "arrow", "brim"],
  "Jeweller's Stall": ["#7a3a8a", "#f4d070", "tassels", "gem", "brim"],
  "Riverside Market": ["#3a7ab0", "#e8f0e8", "round", "fish", "scarf"],
  "Smithy Stall": ["#4a5060", "#e89040", "pointed", "bar", "scarf"],
  "Mystic Bazaar": ["#5a3a9a", "#70d8d0", "tassels", "rune", "hood"],
  Graveyard: ["#3f4a50", "#a8b8a0", "torn", "skull", "hood"],
  "Dungeon Forge": ["#4a5a8a", "#e0904a", "pointed", "pick", "fur"],
  "Dungeon Apothecary": ["#3a6a5a", "#b8d860", "torn", "flask", "hood"],
  "Furrier's Den": ["#7a4a30", "#d8b890", "torn", "hide", "fur"],
  "Wood Smugglers": ["#3a4a34", "#a88a5a", "torn", "log", "hood"],
  "Shadowlands Catacombs": ["#3a2f56", "#b0a0c8", "torn", "bone", "hood"],
  "Shadow Market": ["#2f2548", "#a060d8", "pointed", "eye", "hood"],
  "Arcane Emporium": ["#3450a8", "#f0c860", "tassels", "rune", "brim"],
  "Magma Foundry": ["#8a2a20", "#f8a030", "pointed", "bar", "scarf"],
  "Infernal Ossuary": ["#5a1c24", "#f0c8a0", "torn", "skull", "hood"],
  "Molten Apothecary": ["#b84420", "#ffd860", "tassels", "flask", "scarf"],
  "Frozen Quarry": ["#4a7aa8", "#d8ecf4", "frozen", "pick", "fur"],
  "Frost Market Stall": ["#3a90b8", "#f0f8fc", "frozen", "fish", "fur"],
  "Frost Lumber Cache": ["#3f6a78", "#c8dce0", "frozen", "log", "fur"],
  "Emperor's Market": ["#a8283c", "#ffd048", "tassels", "crown", "brim"],
  "Abyssal Black Market": ["#14344a", "#40c0a8", "torn", "eye", "hood"],
  "Abyssal Relic Bazaar": ["#1c5a64", "#f0c060", "tassels", "glass", "hood"],
  "Drowned Market": ["#2a6a6a", "#a8d8b0", "torn", "wave", "scarf"],
  "Sunken Reliquary": ["#2c4878", "#f0a080", "pointed", "glass", "fur"],
};

/**
 * The colours that are the same at all stalls. W, w, Y, y, C and c are left out because each stall
 * brings its own in `cloth`.
 */
const BASE = {
  ...{ o: "#1f1714", V: "#9a6a3a", v: "#6e4826", K: "#3a2618", k: "#24170e", h: "#c08a52", b: "#5c3519" },
  ...{ I: "#e4f6ff", g: "#f0c050" },
};
const [HAIR, SKIN, CLOTHES] = ["#3b2a1e", "#f2c9a0", "#a08a5c"];
/**
 * Here h is hair, k a flushed cheek and c the front of the shirt, while the stall's palettes use
 * the same letters for wood, darkness and the counter. T and t are missing, since the hat takes
 * its colours from the stall.
 */
const KEEPER_COLOURS = {
  ...{
    o: BASE.o,
    e: "#2a1c1c",
    c: "#f3ead8",
    H: HAIR,
    h: _ssShade(HAIR, 0.72),
    R: CLOTHES,
    r: _ssShade(CLOTHES, 0.74),
  },
  ...{ S: SKIN, s: _ssShade(SKIN, 0.9), x: _ssShade(SKIN, 0.5), k: _ssMix(SKIN, "#e2475a", 0.42) },
};

/**
 * Draws one picture for each key of a table. The casts are needed because Object.keys and
 * Object.fromEntries both lose the exact key type.
 */
const drawnFrom = <K extends string, T>(table: Record<K, T>, draw: (key: K) => Rows): Record<K, Rows> =>
  Object.fromEntries((Object.keys(table) as K[]).map((key) => [key, draw(key)])) as Record<K, Rows>;

/**
 * Throws on a name without a row in STALLS, so a stall added to THIEVING needs one here too. A row
 * that THIEVING does not name is simply not used.
 */
function stall(name: string) {
  const found = STALLS[name];
  if (!found) throw new Error(`nobody has drawn ${name}`);
  const [main, second, awning, sign, hat] = found;
  const cloth = {
    W: main,
    w: _ssShade(main, 0.72),
    Y: second,
    y: _ssShade(second, 0.72),
    C: main,
    c: _ssShade(main, 0.78),
  };
  return { cloth, hat: { T: main, t: _ssShade(main, 0.72) }, parts: { awning, sign, hat } };
}

/**
 * The outline comes after the hat is patched in, so that it follows the finished shape and not the
 * bare keeper.
 */
export const stalls = () => ({
  base: BASE,
  keeper: KEEPER_COLOURS,
  wall: WALL,
  awnings: AWNINGS,
  counters: drawnFrom(SIGNS, counter),
  keepers: drawnFrom(HATS, (hat) => outlined(patched(KEEPER, [[0, 0, HATS[hat]]]), "o")),
  stalls: Object.fromEntries(THIEVING.stalls.map(({ name }) => [name, stall(name)])),
});
