/*
 * Paints the pictures of the town, a look into each building and one long strip of street, and
 * offers them as files by path. Each room is a function that lays the wall or curtain first, then
 * the floor, then the lamplight, and then furniture and goods; all of them write to one pixel
 * buffer, so a later step covers an earlier one. The goods are drawings from the sibling modules,
 * merged into one table and looked up by key. Importing the module paints nothing: the functions
 * run when a file is asked for.
 */
import type { Drawings } from "../family";
import { chance, type Landscape, painted, rgb } from "../landscape";
import type { Pic } from "../painter";
import { pictures as aeon } from "./armour-aeon";
import { pictures as metal } from "./armour-metal";
import { pictures as finds } from "./finds";
import { icons as drops } from "./icons-drops";
import { icons as materials } from "./icons-materials";
import { icons as potions } from "./icons-potions";
import { pictures as forestMonsters } from "./monsters-forest";
import { pictures as meadowMonsters } from "./monsters-verdantmeadows";
import { pictures as farmPets } from "./pets-farm";
import { pictures as wildPets } from "./pets-wild";
import { pictures as ranks } from "./ranks";
import { pictures as swords } from "./swords";
import { pictures as tools } from "./tools";
import { pictures as signs } from "./town";

/** A look into each building of the town. Goods stand at the right; the name of the place covers the left. */
const WIDTH = 192;
const HEIGHT = 48;
const FLOOR = 39;

/**
 * The spreads run in order, so when two modules share a key the later one wins without a warning.
 */
const stock: Drawings = {
  ...metal,
  ...aeon,
  ...finds,
  ...drops,
  ...materials,
  ...potions,
  ...forestMonsters,
  ...meadowMonsters,
  ...farmPets,
  ...wildPets,
  ...ranks,
  ...swords,
  ...tools,
  ...signs,
};

function take(key: string): Pic {
  // The lookup happens while a room is being painted, so a mistyped key in `rooms` throws only
  // once that file is asked for, not at import.
  const draw = stock[key];
  if (!draw) throw new Error(`There is no drawing ${key} to put into a building`);
  return draw();
}

type Tones = readonly [light: string, base: string, joint: string];

/** A wall of upright planks, or of stones in rows. */
function wall(scene: Landscape, kind: "planks" | "stones" | "logs", [light, base, joint]: Tones): void {
  // `chance` gets the number of the plank, so a whole plank keeps one tone. Stones are 16 by 7
  // pixels and every odd row is shifted by 8: at y = 8 the row is 1, so x = 8 gives (8 + 8) % 16 =
  // 0 and lands on a joint.
  scene.each(0, 0, WIDTH, FLOOR, (x, y) => {
    if (kind === "planks") return rgb(x % 11 === 0 ? joint : chance(Math.floor(x / 11), 3) > 0.6 ? light : base);
    if (kind === "logs") return rgb(y % 8 === 7 ? joint : y % 8 < 2 ? light : base);
    const row = Math.floor(y / 7);
    const column = Math.floor((x + (row % 2) * 8) / 16);
    if (y % 7 === 0 || (x + (row % 2) * 8) % 16 === 0) return rgb(joint);
    return rgb(chance(column, row) > 0.65 ? light : base);
  });
}

function floor(scene: Landscape, [light, base, joint]: Tones): void {
  // Joints run along rows 43 and 47, and single dark specks are strewn between them: at y = 40, x
  // = 23 gives 23 + 680 = 703 = 19 * 37.
  scene.each(0, FLOOR, WIDTH, HEIGHT, (x, y) =>
    rgb(y === FLOOR ? light : (y - FLOOR) % 4 === 0 || (x + y * 17) % 37 === 0 ? joint : base),
  );
}

const shelf = (scene: Landscape, left: number, right: number, y: number): void =>
  scene.each(left, y, right, y + 3, (_, at) => rgb(at === y ? "c08a54" : at === y + 1 ? "8a5a34" : "4a2e20"));

/** Things side by side, each at the same height. */
function row(
  scene: Landscape,
  keys: readonly string[],
  left: number,
  step: number,
  top: number,
  standing = false,
): void {
  // Only the left edge moves, by `step`, so a step smaller than the width of a drawing makes
  // neighbours overlap, the later one in front.
  for (const [i, key] of keys.entries()) scene.put(take(key), left + i * step, top, standing);
}

/**
 * The glow blends with the pixels already there. It has to follow wall and floor, and goods set
 * after it keep their own colours.
 */
const lamp = (scene: Landscape, x: number, y: number, colour = "ffc870", radius = 52): void =>
  scene.glow(x, y, radius, colour, 0.5);

const rooms: Record<string, (scene: Landscape) => void> = {
  guild: (scene) => {
    wall(scene, "stones", ["5c6484", "4a5070", "343a54"]);
    floor(scene, ["a08058", "6c4c38", "4c3428"]);
    lamp(scene, 132, 14);
    // The null cuts a notch into the lower end of each banner. It widens with every row: three
    // pixels at y = 25, and at y = 29 only the two outer columns of the 13 are left.
    for (const [x, colour, shade] of [
      [84, "c84848", "8c2c38"],
      [176, "4c74c8", "344c90"],
    ] as const)
      scene.each(x, 0, x + 13, 30, (px, y) =>
        y > 24 && Math.abs(px - x - 6) < y - 23 ? null : rgb(px < x + 8 ? colour : shade),
      );
    // the board with the wanted posters
    scene.each(102, 3, 171, 36, (x, y) => rgb(x < 104 || x > 168 || y < 5 || y > 33 ? "6c4630" : "a87c50"));
    row(scene, ["Ranks/e.png", "Ranks/c.png"], 105, 32, 3);
  },
  supply_shop: (scene) => {
    wall(scene, "planks", ["7c5840", "6c4a36", "4c3428"]);
    floor(scene, ["b08c60", "7c5a40", "583e30"]);
    lamp(scene, 140, 10);
    // The shelf boards start right under the goods: an icon 16 pixels high with its top at 2 ends
    // at row 17, and one at 21 ends at row 36. The lower board comes after the floor because it
    // covers the floor's first row, 39.
    for (const y of [18, 37]) shelf(scene, 84, WIDTH, y);
    row(scene, ["logs", "iron_ore", "attack_potion", "cloth", "copper_bar"], 90, 20, 2);
    row(scene, ["bones", "empty_vial", "coal", "feathers", "redwood_logs"], 90, 20, 21);
  },
  pet_shop: (scene) => {
    wall(scene, "planks", ["6c5490", "5c467e", "44345f"]);
    floor(scene, ["ecd080", "c09850", "987438"]);
    lamp(scene, 140, 12, "ffe0a0");
    row(scene, ["Pets/bear.png", "Pets/bunny.png", "Pets/turtle.png"], 90, 33, 13, true);
  },
  artificer: (scene) => {
    scene.each(0, 0, WIDTH, FLOOR, (x, y) => {
      // The inner sine shifts the folds sideways as y grows, so the curtain hangs in curves
      // instead of straight stripes.
      const fold = Math.sin(x / 4.2 + Math.sin(y / 22));
      return rgb(fold > 0.5 ? "6c3478" : fold > -0.4 ? "50245c" : "381840");
    });
    floor(scene, ["d8a850", "5c3048", "402034"]);
    lamp(scene, 140, 18, "ffb8f0", 60);
    row(scene, ["Items/Misc/firework.png", "Items/Misc/goldfirework.png", "Items/Misc/rainbowfirework.png"], 90, 33, 5);
    // Painted last, so sparks may fall on the fireworks too; the limit of 36 keeps them on the
    // curtain, above the floor.
    scene.stars(24, 36, "ffe8b0", 4);
  },
  communitycenter: (scene) => {
    wall(scene, "planks", ["4c7cac", "406c9c", "2c4c74"]);
    floor(scene, ["d0b080", "94704c", "6c5038"]);
    lamp(scene, 140, 12, "ffe8b0", 60);
    scene.each(76, 0, WIDTH, 12, (x, y) => {
      const flag = (x - 76) % 12;
      // The string sags from row 2 at both ends to row 5 in the middle; 116 is the distance from
      // 76 to the right edge.
      const line = 2 + Math.round(Math.sin(((x - 76) / 116) * Math.PI) * 3);
      if (y === line) return rgb("e8e0d0");
      // A flag is longest at its column 5, six rows under the string, and loses a row with each
      // step to the side. At the deepest sag it ends at row 5 + 6 = 11, the last row of this box.
      return y > line && y < line + 7 - Math.abs(flag - 5)
        ? rgb(["f0b840", "e05858", "68c070"][Math.floor((x - 76) / 12) % 3] ?? "")
        : null;
    });
    row(scene, ["Monsters/verdantmeadows/guard.png", "Icons/gold.png", "Icons/resources.png"], 92, 32, 13, true);
  },
  tool_shop: (scene) => {
    wall(scene, "stones", ["6c5c58", "5a4c4a", "3c3234"]);
    floor(scene, ["a07450", "6c4a38", "4c3228"]);
    lamp(scene, 178, 34, "ff8c3c", 70);
    scene.each(84, 4, WIDTH, 7, (_, y) => rgb(y === 4 ? "b08050" : "704828"));
    row(scene, ["Items/Tools/steel_axe.png", "Items/Tools/mythril_pick.png", "Items/Tools/iron_rod.png"], 88, 34, 5);
  },
  hunterslodge: (scene) => {
    wall(scene, "logs", ["8c6440", "704c32", "44301f"]);
    floor(scene, ["94704c", "5c4230", "402e24"]);
    lamp(scene, 140, 20, "ffb060", 60);
    // The plaques share the step of 34 with the row of heads below. A head 32 pixels wide at 89
    // has its middle at 105, which is also 90 + 15, so move both together.
    for (const x of [90, 124, 158])
      scene.each(x, 2, x + 30, 36, (px, y) => {
        // Distance from the middle of the oval, 1 at its edge; the outer 14 percent become the
        // rim.
        const reach = Math.hypot((px - x - 15) / 15, (y - 18) / 17);
        return reach > 1 ? null : rgb(reach > 0.86 ? "c89050" : "4c3020");
      });
    row(
      scene,
      ["Monsters/forest/wolf.png", "Monsters/verdantmeadows/boss_meadow.png", "Monsters/forest/spider.png"],
      89,
      34,
      2,
    );
  },
  museum: (scene) => {
    wall(scene, "stones", ["5c8c8c", "4c7878", "40686a"]);
    floor(scene, ["e8e0d0", "a8a090", "888070"]);
    lamp(scene, 140, 8, "fff0c0", 62);
    // Plinths 28 wide at 92 and exhibits 32 wide at 90 share the middle 106, and both go on in
    // steps of 34.
    for (const x of [92, 126, 160]) {
      scene.each(x, 34, x + 28, HEIGHT, (px, y) =>
        rgb(y < 36 ? "f8f0e0" : px < x + 5 ? "d8d0c0" : px > x + 22 ? "908878" : "b8b0a0"),
      );
    }
    row(
      scene,
      ["Items/Armor/helmet_mythril.png", "Items/Weapons/sword_titanium.png", "Items/Armor/shield_aeonsteel.png"],
      90,
      34,
      4,
    );
  },
};

const STREET_WIDTH = 288;
const STREET_HEIGHT = 40;

/** What stands behind the buildings of the town: roofs in the evening sun, and the pavement. */
function street(scene: Landscape): void {
  scene.sky([0, "38406c"], [14, "8c6484"], [30, "f0b484"]);
  scene.clouds(7, 4, "6c5478", "e8a890", 5, 0.45);
  // Houses stand 13.5 pixels apart and are at least 13 wide; the first starts left of the picture
  // and the last runs past its right edge, so the row has no open ends.
  for (let i = 0; i < 22; i++) {
    const left = i * 13.5 - 4;
    const top = 17 + Math.floor(chance(i, 4) * 8);
    const width = 13 + Math.floor(chance(i, 5) * 4);
    scene.each(left, top, left + width, 32, (x) => rgb(x < left + 4 ? "6c5470" : "584460"));
    // Each roof row is two pixels narrower than the one below; the lowest juts out one pixel on
    // both sides as eaves.
    for (let up = 0; up < 7; up++)
      scene.each(left + up - 1, top - up, left + width - up + 1, top - up + 1, (x) =>
        rgb(x < left + width / 2 ? "7c4c60" : "5c384c"),
      );
    if (chance(i, 6) > 0.35) scene.each(left + 5, top + 3, left + 7, top + 6, () => rgb("ffd27a"));
  }
  // The pavement comes last and covers the feet of the houses at row 31. Its slabs are 9 wide, and
  // each course is shifted by 5 against the one above.
  scene.each(0, 31, STREET_WIDTH, STREET_HEIGHT, (x, y) => {
    const line = Math.floor((y - 31) / 3);
    if (y === 31) return rgb("b89888");
    return rgb(
      (y - 31) % 3 === 0 || (x + line * 5) % 9 === 0
        ? "44384c"
        : chance(Math.floor((x + line * 5) / 9), line) > 0.6
          ? "7c6c78"
          : "6a5a68",
    );
  });
}

/**
 * The room's key becomes part of the path: `guild` is filed as Places/vael_guild.png.
 */
export const files: Record<string, () => Uint8Array> = {
  "Places/vael_street.png": painted(STREET_WIDTH, STREET_HEIGHT, street),
  ...Object.fromEntries(
    Object.entries(rooms).map(([name, paint]) => [`Places/vael_${name}.png`, painted(WIDTH, HEIGHT, paint)]),
  ),
};
