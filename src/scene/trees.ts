import type { SeasonId } from "../content/weather";
import { lookUp } from "../core/lookup";
import art from "./art/trees.json";
import { _ssPix, SCENE_SCALE, type Sprite } from "./pix";
import { inAutumn, inWinter, type Tree } from "./seasons";

type Variant = "_ssWinter" | "_ssFall";
/** A tree keeps its drawing and its looks in other seasons once they have been asked for. */
type Planted = Tree & { svg?: string } & { [kind in Variant]?: Planted };

// The drawings check themselves when they are painted.
const planted = art as unknown as {
  trees: Record<string, Planted> & { Tree: Planted };
  autumn: Record<string, Sprite["pal"]>;
};

/** The trees by their places. */
export const SS_TREES = planted.trees;
/** The crowns that turn in autumn. */
const SS_TREE_FALL = planted.autumn;
/** The trees on which snow lies in winter alone. */
const SS_TREE_SNOW: ReadonlySet<string> = new Set([
  "Tree",
  "Birch Tree",
  "Aspen Tree",
  "Redwood Tree",
  "Ebony Tree",
  "Elder Tree",
]);

/** The tree of a place as it stands in a season. */
export function _ssTreeFor(name: string, season: SeasonId): Planted {
  const tree = lookUp(SS_TREES, name);
  if (!tree) return SS_TREES.Tree;
  const autumn = lookUp(SS_TREE_FALL, name);
  if (season === "winter" && SS_TREE_SNOW.has(name)) tree._ssWinter ??= inWinter(bare(tree));
  else if (season === "fall" && autumn) tree._ssFall ??= inAutumn(bare(tree), autumn);
  else return tree;
  return (season === "winter" ? tree._ssWinter : tree._ssFall) ?? tree;
}

/** Without what it keeps: a variant has a drawing of its own. */
function bare({ svg, _ssWinter, _ssFall, ...tree }: Planted): Tree {
  return tree;
}

/**
 * The drawing of a tree, in layers for a box of its size. Its crown consists of four bands: a blow jolts each of them
 * (`ss-sb1` to `ss-sb4`, from the lowest up), and a gale rocks them in pairs (`ss-sw1`, `ss-sw2`).
 */
export function _ssTreeSvg(tree: Planted): string {
  if (tree.svg) return tree.svg;
  const { pal, rows } = tree;
  const [from, to] = tree.sway;
  const [high, low] = [Math.floor(from / 2), from + Math.floor((to - from) / 2)];
  const band = (name: string, top: number, end?: number): string =>
    `<i class="${name}" style="top:${top * SCENE_SCALE}px">${_ssPix({ pal, rows: rows.slice(top, end) })}</i>`;
  tree.svg =
    band("ss-trunk", to) +
    `<i class="ss-sw1">${band("ss-sb1", low, to)}${band("ss-sb2", from, low)}</i>` +
    `<i class="ss-sw2">${band("ss-sb3", high, from)}${band("ss-sb4", 0, high)}</i>`;
  return tree.svg;
}
