import { type Body, typed } from "./layers";

/*
 * The player's character, looking to the right. Hair is H h G, skin S s x n with the eye e and the mouth m, the top
 * R r q, the pants P p, and boots and belt B b W: the colour itself, its shade and its light.
 */
const WAIST = 12;
const KNEE = 18;

export const BODIES: Readonly<Record<"m" | "f", Body>> = {
  m: {
    waist: WAIST,
    knee: KNEE,
    rows: typed(
      12,
      26,
      `.....GGHHH..
       ..GGHHHhHHH.
       .GHHHHhHHHH.
       .HHHHHhhSSS.
       .hHHxHSSeSS.
       ..hhSsSSeSS.
       ...hsSSSmS..
       ...qRsxRRr..
       .qqRRRRRRRr.
       .qRRRRRRRRr.
       .RRRRRRRRrr.
       ..RRRRRRRr..
       ..rRRRRRrr..
       ..bBBBBWBb..
       ..RRRRrRRr..
       ..PPPPPpPp..
       ..PPPPPppp..
       ..PPPPpppp..
       .PPPPp.ppp..
       .PPPp..ppp..
       .PPPp..pppp.
       .PPPp...ppp.
       .WWBb...Bbb.
       .BBBb...bbb.
       .BBBBb..bbbb
       .bbbbb..bbbb`,
    ),
  },
  f: {
    waist: WAIST,
    knee: KNEE,
    rows: typed(
      12,
      26,
      `....GGHHh...
       ..GGHHHHHHh.
       .GHHHHHHHHH.
       .HHHHHhSeSS.
       HHHHhHSSeSS.
       HGHhxsSSSSS.
       HGHhsSSSmS..
       HGHhqRsSx...
       HHHhRRRRRRr.
       hHHhRRRRRRr.
       Hhh.RRRRRRr.
       ....rRRRRr..
       ...bBBBWb...
       ...qRRRRRr..
       ..qRRrRRrRr.
       .qRRRrRRrRRr
       ...PPPpppp..
       ...PPPp.pp..
       ..PPPp..pp..
       ..PPPp..pp..
       ..PPp...ppp.
       ..WBb...Bbb.
       ..BBb...bbb.
       ..BBb...bbb.
       ..BBBb..bbbb
       ..bbbb..bbbb`,
    ),
  },
};

/** Arms from the shoulder, which is the first U in the eighth column: sleeve U u, hand K k. */
export const ARMS = {
  /** Straight forward, for axe, pick and hammer. */
  harm2: typed(
    22,
    4,
    `........UUU...........
     ........UUUUUUU.......
     ........uUUUUUUKK.....
     ..........uuuuKKk.....`,
  ),
  /** Low in front, for the rod. */
  ready: typed(
    22,
    8,
    `........UUU...........
     ........UUU...........
     ........UUUU..........
     ........uUUUU.........
     .........uUUUU........
     ..........uuUUU.......
     ............uKK.......
     ............KKk.......`,
  ),
  /** At the height of the waist, for the pan. */
  hold: typed(
    22,
    6,
    `........UUU...........
     ........UUUU..........
     ........UUUUU.........
     ........uUUUUUU.......
     .........uuuUKK.......
     .............Kk.......`,
  ),
  hang: typed(
    22,
    9,
    `........UUU...........
     ........UUU...........
     ........UUU...........
     ........UUU...........
     ........UUU...........
     ........UUu...........
     ........uuu...........
     ........KK............
     ........Kk............`,
  ),
  /** Towards somebody's pocket. */
  reach: typed(
    22,
    7,
    `........UUU...........
     ........UUUU..........
     ........uUUUU.........
     .........uUUUU........
     ...........uUUU.......
     .............uKK......
     ..............Kk......`,
  ),
} as const;
export type Arm = keyof typeof ARMS;
