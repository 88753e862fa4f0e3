/*
 * Draws the weather icons and the emblem as layers on a `Pic`, each layer added over those before
 * it. The four seasons share `tree`, which adds ground and trunk to a drawing it is handed, so
 * summer can put its sun behind the boughs; spring and fall share one crown as well. Where
 * something falls from a cloud, the cloud is added last and hides the upper ends. The emblem is a
 * larger drawing of its own, built from the rim inwards and then from the far hills to the quill
 * in front. `filed` turns the keys of the icons into paths.
 */
import { type Drawings, filed } from "../family";
import { Pic } from "../painter";
import { blob, cut, ell, or, poly, type Shape, tube } from "../shapes";
import { cloud, glow, snowflake, star } from "../templates/effects";
import { glint } from "../templates/weapons";

/** The same old tree through the year: trunk, boughs and the ground it stands on. */
function tree(p: Pic, grass: string): Pic {
  // The tone goes by position: 5 above row 28, and below it 4 on the left and 3 from column 18 on.
  // The trunk follows so that its foot stands on the grass.
  p.add(ell(16, 28.4, 13.6, 2.6), grass, { fn: (x, y) => (y < 28 ? 5 : x < 18 ? 4 : 3) });
  p.add(
    or(
      tube("16,28.6,6 15.6,22,4 16,14,3.6"),
      tube("15.6,20,3 10,15,2.4 7,10,1.8"),
      tube("16,18,3 21.6,14,2.4 25,9,1.8"),
      tube("16,15,2.6 15,9,2 17,4,1.4"),
    ),
    "bark",
    {
      sh: 0,
    },
  );
  return p;
}

/**
 * Spring paints it whole and fall cuts pieces out of it, so a change here shows in both seasons.
 */
const crown: Shape = or(ell(9.4, 12, 7), ell(22.6, 12, 7.2), ell(16, 8.4, 7.4), ell(16, 14.6, 7));

/**
 * Both measures of the star grow with `r` and exceed it, so the rays still show around the disc
 * that is laid on top: for r = 4.6 they are 8.05 and 5.06.
 */
const sun = (p: Pic, x: number, y: number, r: number, rays = 8): Pic => {
  p.add(star(x, y, r * 1.75, r * 1.1, rays), "topaz", { tone: 3 });
  return p.add(ell(x, y, r), "zap", { line: 1, lift: 0.05 });
};

const skies: Drawings = {
  winter: () => {
    const p = tree(new Pic(), "white");
    const twigs = or(
      tube("10,15,1.6 5,14,1.2", false),
      tube("22,13.6,1.6 28,13,1.2", false),
      tube("8.6,12,1.6 11,7,1", false),
      tube("24,10.6,1.6 21,6,1", false),
    );
    // The bare twigs go on before the snow, which then lies on top of them.
    p.add(twigs, "bark", { tone: 3, sh: 0 });
    p.add(
      or(
        tube("5,12.6,2 9,14,2.4 13,17.6,2"),
        tube("19,16,2 23,11.6,2.4 28,11.6,1.8"),
        ell(7, 8.6, 2.2, 1.5),
        ell(25, 7.6, 2.2, 1.5),
        ell(17, 3.6, 2, 1.5),
        ell(16, 25, 3, 1),
      ),
      "white",
      {
        tone: 4,
        sh: 1,
      },
    );
    return p.px("frost", 5, "4,4 12,3 21,3 28,4 3,19 8,21 24,20 29,17 12,11 20,9 27,24 5,24");
  },
  spring: () => {
    const p = tree(new Pic(), "green");
    p.add(crown, "pink", { k: 0.7, lift: -0.05 });
    p.px("white", 5, "7,9 8,9 7,10 14,6 15,6 14,7 21,9 22,9 21,10 12,13 13,13 24,14 18,13").px(
      "pink",
      2,
      "10,11 17,9 24,11 15,15 20,16",
    );
    return p.px("pink", 4, "4,22 8,24 25,23 28,20 22,26").px("topaz", 4, "7,28 24,28 11,29");
  },
  summer: () => {
    // The sun is drawn first and `tree` adds to the same drawing, so boughs and leaves can cover
    // part of it.
    const p = sun(new Pic(), 23.6, 8.4, 4.6);
    tree(p, "moss");
    p.add(or(ell(8, 16.6, 5.8), ell(18.6, 17, 5.6), ell(13, 12, 6.6), ell(13, 18, 5.6)), "green", { k: 0.75, line: 1 });
    // Each fruit is a block of two by two pixels; the second call repaints its upper left pixel,
    // such as 8,15, in a lighter tone.
    return p
      .px("red", 3, "8,15 9,15 8,16 9,16 14,11 15,11 14,12 15,12 18,17 19,17 18,18 19,18")
      .px("red", 5, "8,15 14,11 18,17");
  },
  fall: () => {
    const p = tree(new Pic(), "belly");
    // Two ovals are taken out of the crown, one at each side, so that it looks thinner than in
    // spring.
    p.add(cut(crown, ell(27, 17, 4), ell(4, 17, 3)), "lava", { k: 0.75, hi: 4, lift: -0.15 });
    p.px("topaz", 4, "8,9 9,9 8,10 16,5 17,5 22,10 23,10 22,11 13,14 14,14");
    return p.add(
      or(ell(5, 22, 1.7, 1.2, 30), ell(27, 20, 1.7, 1.2, -30), ell(24, 26, 1.8, 1.1, 20), ell(8, 27, 1.8, 1.1)),
      "orange",
      { tone: 3, line: 1 },
    );
  },
  sunny: () => {
    const p = new Pic();
    // 32 is x + y at the middle, 16,16, so the rays are lighter up and left of the diagonal
    // through it.
    p.add(star(16, 16, 14.8, 8.6, 8), "topaz", { fn: (x, y) => (x + y < 32 ? 4 : 3) });
    return p.add(ell(16, 16, 8), "zap", { line: 1, lift: 0.05 });
  },
  galewinds: () => {
    const p = new Pic();
    p.add(tube("2,11,1.6 14,11,3.2 22,10.6,3.6 26,7,3.2 22.6,3.4,2.8 19,5.6,1.6"), "mythril", { lift: 0.1 });
    p.add(tube("4,17,1.6 16,16.4,3.2 25,16.4,3.8 29,20,3.4 26,24.4,2.8 22,22.4,1.6"), "mythril", { lift: 0.1 });
    p.add(tube("2,22.6,1.4 10,22,3 15,23,3 16,27,2.6 12,28,1.4"), "mythril", { lift: 0.1 });
    return p.add(or(poly("6,4 11,2.4 13,6.4 8,7.4"), poly("19,27 24,26 27,29 21,30")), "green", { bevel: 4, line: 1 });
  },
  cloudy: () => {
    const p = new Pic().add(cloud(20.5, 15, 10), "storm", { lift: -0.05 });
    return p.add(cloud(14, 27, 12.6), "white", { line: 1, lift: -0.1 });
  },
  foggy: () => {
    const p = new Pic();
    p.add(poly("9,20 9,14 5,14 10,8 7.4,8 12,2 16.6,8 14,8 19,14 15,14 15,20"), "dark", {
      fn: (x) => (x < 12 ? 3 : 2),
    });
    p.add(poly("22,20 22,15 18.6,15 23,9 27.4,15 25,15 25,20"), "dark", { tone: 2, line: 1 });
    // Each bank is a level bar with the given tone above its middle line and one tone less below
    // it.
    const bank = (x: number, y: number, length: number, tone: number) =>
      p.add(
        tube(
          [
            [x, y, 3.4],
            [x + length, y, 3.4],
          ],
          false,
        ),
        "storm",
        { fn: (_, py) => (py < y ? tone : tone - 1), line: 0, sh: 0 },
      );
    // The banks lie 4.4 rows apart, and each is added over the one before. They come after the two
    // trees, so the fog hides the trunks.
    bank(12, 13, 15, 4);
    bank(4, 17.4, 18, 5);
    bank(10, 21.8, 18, 5);
    bank(3.6, 26.2, 20, 5);
    return p;
  },
  thunder: () => {
    const p = new Pic();
    // The bolt starts at row 13, inside the cloud that is added next, so it seems to come out of
    // it.
    p.add(poly("18,13 9,22.6 15,22.6 11,30.6 24,19.6 18.4,19.6 23,13"), "zap", { bevel: 4 });
    return p.add(cloud(16, 15.4, 13.4), "shadowsteel", { line: 2 });
  },
  rain: () => {
    const p = new Pic();
    for (const [x, y] of [
      [7, 19],
      [14, 21],
      [21, 19],
      [10, 26],
      [18, 27],
      [25, 25],
    ] as const) {
      // A drop is thin at its upper right and thick at its foot: the one at 7,19 runs from
      // 8.4,17.6 to 7,20, with a light pixel at 6,19 on its left.
      p.add(
        tube(
          [
            [x + 1.4, y - 1.4, 1],
            [x, y + 1, 3],
          ],
          false,
        ),
        "tidal",
        { tone: 4 },
      ).px("tidal", 5, [[x - 1, y]]);
    }
    return p.add(cloud(16, 15, 13.4), "storm", { line: 2, lift: 0.05 });
  },
  snow: () => {
    const p = new Pic();
    p.add(snowflake(7.5, 22, 4, 1.2, false), "frost", { tone: 5 }).add(snowflake(16.5, 26, 4, 1.2, false), "frost", {
      tone: 5,
    });
    p.add(snowflake(25.5, 21.5, 4, 1.2, false), "frost", { tone: 5 });
    return p.add(cloud(16, 15, 13.4), "glacial", { line: 2, lift: -0.1 });
  },
  heatwave: () => {
    const p = new Pic();
    p.add(star(20, 11, 11, 6.6, 9), "lava", { tone: 3 });
    glow(p, ell(20, 11, 6.4), 20, 11, "lava", [2, 4, 5]);
    for (const x of [4, 10, 16]) {
      p.add(
        tube([
          [x + 1, 29, 2.6],
          [x + 3, 25.4, 2.8],
          [x + 0.6, 21.6, 2.8],
          [x + 3, 17, 1.4],
        ]),
        "red",
        { lift: 0.1, line: 2 },
      );
    }
    // The glass is laid first and the narrower red column, with a smaller bulb, inside it; the
    // other order would hide the red.
    p.add(or(tube("26,29,5 26,19.6,3", false), ell(26, 27.4, 3.6)), "glass", { lift: 0.05, line: 2 });
    return p
      .add(or(tube("26,27,1.6 26,20,1.6", false), ell(26, 27.4, 2.2)), "red", { tone: 3, sh: 0 })
      .px("red", 5, "25,26");
  },
};

/** The emblem of the game: a quill that writes on fen water under the moon, between reeds. */
function emblem(): Pic {
  const p = new Pic(64);
  // The edge of the view inside the rim. It is 1.4 less than the dark oval of 28 below, which
  // leaves a dark line between gold and sky.
  const inner = ell(32, 32, 26.6);
  p.add(ell(32, 32, 30.4), "gold", { bevel: 3 }).add(ell(32, 32, 28), "gold", { tone: 1, sh: 0 });
  p.add(inner, "hair", { fn: (_x, y) => (y < 20 ? 1 : y < 30 ? 2 : 3), sh: 0 });
  p.add(ell(21, 19, 7.4), "topaz", { lift: 0.1, sh: 0 }).px("topaz", 3, "19,16 20,16 23,21 24,21 23,22 18,22");
  // Cuts a shape off at the inner edge, so hills, water and rings can be drawn wider than the view
  // without spilling over the rim.
  const within =
    (shape: Shape): Shape =>
    (x, y) =>
      shape(x, y) && inner(x, y);
  p.px("white", 5, "38,10 14,28 47,17 33,15 11,24 50,26");
  p.add(within(blob("2,38 10,33 18,36 26,33 36,36 46,32 56,35 62,38 62,44 2,44")), "shadowsteel", {
    fn: (_, y) => (y < 36 ? 2 : 1),
    sh: 0,
  });
  // The glitter comes in dashes of four pixels, since `x >> 2` is the same for four columns. At y
  // = 44 the sum 132 + 11 is divisible by 11, so columns 44 to 47 light up; one row lower the dash
  // sits at 32 to 35.
  p.add(
    within((_, y) => y > 40),
    "abyssalite",
    { fn: (x, y) => (y === 40 ? 4 : (y * 3 + (x >> 2)) % 11 === 0 ? 4 : y < 46 ? 3 : y < 52 ? 2 : 1), sh: 0 },
  );
  // the moon's path on the water
  for (const [y, x, w] of [
    [42, 17, 9],
    [44, 18, 6],
    [46, 16, 9],
    [49, 18, 6],
  ] as const)
    p.ln(x, y, x + w, y, "topaz", y < 45 ? 5 : 4);
  // rings where the nib touches
  p.add(within(cut(ell(30, 49, 13, 4), ell(30, 49, 11.4, 2.8))), "cyan", { tone: 4, sh: 0 });
  p.add(within(cut(ell(30, 49, 7, 2.2), ell(30, 49, 5.4, 1.1))), "cyan", { tone: 5, sh: 0 });
  // The stem bends because its middle has moved by only 0.4 of `lean`. The head follows the upper
  // part: for the call 10, 54, 27, -1 the stem ends at 9,27 and the head runs from 9.14,36 to
  // 9,29.
  const reed = (x: number, foot: number, top: number, lean: number) => {
    p.add(
      tube([
        [x, foot, 2],
        [x + lean * 0.4, (foot + top) / 2, 1.8],
        [x + lean, top, 1.4],
      ]),
      "moss",
      { line: 1 },
    );
    p.add(
      tube(
        [
          [x + lean * 0.86, top + 9, 4],
          [x + lean, top + 2, 4],
        ],
        false,
      ),
      "leather",
      { line: 1 },
    );
  };
  const leaf = (points: string) => p.add(tube(points), "moss", { line: 1 });
  leaf("9,50,3 7,42,2.6 5.4,34,0.8");
  leaf("12,54,3 14,44,2.8 19,37,0.8");
  leaf("54,51,3 57,43,2.6 59,35,0.8");
  leaf("50,55,3 47,46,2.6 44,41,0.8");
  reed(10, 54, 27, -1);
  reed(15, 56, 34, 1);
  reed(53, 55, 30, 1);
  reed(48, 57, 37, -1);
  // the quill
  const vane = blob("31,43 29,35 31,26 36,17 43,9 53,3.4 55,10 52,18 48,24 50,25 44,31 46,32 39,38 34,43");
  p.add(vane, "white", {
    // The weighted sum splits the feather along its length. The upper left side is plain and
    // light; dark barbs appear only beyond 56, on every sixth diagonal, because the test for 56
    // comes first.
    fn: (x, y) => (x * 0.98 + y * 0.72 < 56 ? 5 : (x - y + 64) % 6 === 0 ? 2 : x * 0.98 + y * 0.72 < 59 ? 4 : 3),
    line: 2,
  });
  p.add(tube("30,49,1.6 33,39,2 40,25,1.8 52,7,1"), "gold", { tone: 3, line: 1 });
  p.add(poly("29,50 29.6,42 33.6,43 31,50"), "gold", { fn: (x) => (x < 31 ? 5 : 3), line: 2 });
  // The glint sits on the tip of the nib, close to the middle of the rings at 30,49; move them
  // together.
  return glint(p, 30, 50, "cyan", 2);
}

export const pictures: Drawings = {
  "quillfen.png": emblem,
  ...filed("Weather/*.png", skies),
};
