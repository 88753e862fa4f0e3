import { TOOLS } from "../../src/content/tools";
import { ramp } from "../ramps";
import { type Rows, typed } from "./layers";

/** A tool as it is held. Its head is A a z, its handle W w v, and the fingers S s are where the hand closes around it. */
interface Frame {
  rows: Rows;
  /** The pixel that strikes. */
  hit?: readonly [x: number, y: number];
  /** The pixel from which the line hangs. */
  tip?: readonly [x: number, y: number];
  /** So thin that a line around it would be most of it: it only has a shade of its own below. */
  thin?: true;
}

export const HELD: Readonly<Record<string, { rest: Frame; swing?: Frame }>> = {
  woodcutting: {
    rest: {
      rows: typed(
        20,
        13,
        `....................
         ..........W...AA....
         .........zwaaaaAA...
         .........zWaaaaaA...
         .........zwaaaaaAA..
         ..........w.zaaaAA..
         ..........W..zaaA...
         ..........W...zA....
         .........W..........
         .........W..........
         ........S...........
         .......s............
         .......v............`,
      ),
    },
    swing: {
      rows: typed(
        17,
        12,
        `.................
         .................
         .................
         ....S........z...
         .....sWWWWwwwwWv.
         ............za...
         ...........zaaa..
         ..........zaaaaa.
         .........zaaaaaA.
         .......AAAaaaaAA.
         .........AAAAAAA.
         .................`,
      ),
      hit: [14, 10],
    },
  },
  mining: {
    rest: {
      rows: typed(
        19,
        13,
        `...................
         ..........AAAAA....
         ........AAaaaaaAA..
         .......Aaz.wzzz.aA.
         ...........w....zA.
         ...........W.....z.
         ..........W........
         ..........W........
         .........W.........
         .........W.........
         ........S..........
         .......s...........
         .......v...........`,
      ),
    },
    swing: {
      rows: typed(
        17,
        15,
        `.................
         ..........A......
         ..........Aa.....
         ...........Aa....
         ...........Aaz...
         ............Aaz..
         ............zaaz.
         .....sWWWWWwwaaz.
         ....S.......zaaz.
         ............aaz..
         ...........Aaz...
         ...........Aaz...
         ..........Aaz....
         ..........Az.....
         .................`,
      ),
      hit: [10, 13],
    },
  },
  fishing: {
    rest: {
      rows: typed(
        21,
        11,
        `...................AA
         .................Aa..
         ...............Aa....
         .............Aa......
         ...........Aa........
         ..........W.AA.......
         ........SWwzaA.......
         .......s...zz........
         ......w..............
         .....w...............
         ....v................`,
      ),
      tip: [20, 0],
      thin: true,
    },
  },
  smithing: {
    rest: {
      rows: typed(
        16,
        12,
        `................
         .......AAAAAa...
         .......Aaaaaz...
         .......azzzzz...
         ..........W.....
         ..........W.....
         .........W......
         .........W......
         .........W......
         ........S.......
         .......s........
         .......v........`,
      ),
    },
    swing: {
      rows: typed(
        16,
        7,
        `................
         ............Aaz.
         ............Aaz.
         ....SWWWWWWwAaz.
         .....s......Aaz.
         ............aaz.
         ................`,
      ),
      hit: [13, 5],
    },
  },
};

/** What each tool is made of: the materials of its icon for head and handle, and that of its glow. */
const MATERIALS: Readonly<Record<string, string>> = {
  "Iron Axe": "iron wood",
  "Steel Axe": "steel wood",
  "Cobalt Axe": "cobalt wood",
  "Titanium Axe": "titanium dark",
  "Mythril Axe": "mythril wood",
  "Shadowsteel Axe": "shadowsteel dark void",
  "Glacial Axe": "glacial cobalt frost",
  "Abyssalite Axe": "abyssalite void",
  "Tidal Axe": "tidal abyssalite sapphire",
  "Treant Axe": "wood bark",
  "Greater Treant Axe": "emerald bark",
  "Ancient Treant Axe": "slime bark green",
  "Copper Pick": "copper wood",
  "Iron Pick": "iron wood",
  "Steel Pick": "steel wood",
  "Cobalt Pick": "cobalt wood",
  "Titanium Pick": "titanium dark",
  "Mythril Pick": "mythril wood",
  "Shadowsteel Pick": "shadowsteel dark void",
  "Glacial Pick": "glacial cobalt frost",
  "Abyssalite Pick": "abyssalite void",
  "Tidal Pick": "tidal abyssalite sapphire",
  "Aeon Pick": "aeon white aeon",
  "Golem Pick": "stone wood",
  "Greater Golem Pick": "emerald bark",
  "Ancient Golem Pick": "topaz dark red",
  "Basic Rod": "wood wood",
  "Iron Rod": "iron bark",
  "Steel Rod": "steel wood",
  "Cobalt Rod": "cobalt dark",
  "Titanium Rod": "titanium red",
  "Mythril Rod": "mythril moss",
  "Shadowsteel Rod": "shadowsteel purple void",
  "Glacial Rod": "glacial cobalt frost",
  "Abyssalite Rod": "abyssalite void",
  "Tidal Rod": "tidal blue sapphire",
  "Aeon Rod": "aeon gold aeon",
  "Kraken Rod": "pink purple",
  "Greater Kraken Rod": "krakenskin purple",
  "Ancient Kraken Rod": "krakenskin gold void",
};

/** Two that have colours of their own, from the head's light to the handle's shade. */
const OWN: Readonly<Record<string, string>> = {
  "Copper Axe": "#d6b2a8 #6e4c48 #46313a #d8703f #b1512f #74301f",
  "Aeon Axe": "#cef0fa #40709a #22385c #4e90c4 #2a4c7c #1a2640 #5ab8f0",
};

const tone = (material: string | undefined, light: number): string =>
  `#${Buffer.from(ramp(material ?? "")[light] ?? []).toString("hex")}`;

function coloursOf(name: string): string[] {
  const own = OWN[name];
  if (own) return own.split(" ");
  const [head, handle, glow] = MATERIALS[name]?.split(" ") ?? [];
  if (!head) throw new Error(`nobody knows what a ${name} is made of`);
  const part = (material: string | undefined): string[] => [4, 3, 1].map((light) => tone(material, light));
  return [...part(head), ...part(handle), ...(glow ? [tone(glow, 4)] : [])];
}

/** The colours of every tool: A a z of the head, W w v of the handle, and perhaps that of its glow. */
export const toolColours = (): Record<string, string[]> =>
  Object.fromEntries(
    Object.values(TOOLS)
      .flat()
      .map(({ name }) => [name, coloursOf(name)]),
  );
