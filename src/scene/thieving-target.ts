import "./thieving-target.css";
import { itemIcon } from "../art/item-icon";
import { THIEVING } from "../content/thieving";
import { game } from "../core/game";
import { lookUp, remembered } from "../core/lookup";
import { html, type Markup, raw } from "../core/markup";
import { run } from "../core/run";
import npcs from "./art/npcs.json";
import art from "./art/stalls.json";
import { type Palette, withLines } from "./colours";
import { SF_K } from "./doll";
import { _ssPix } from "./pix";
import { SS_ART } from "./props";

type Target = { type: "pickpocket" | "stall"; name: string } | { type: "heist" };

/** Who or what is robbed, or was last. The chest stands for everything else. */
export function _ssThiefTgt(): Target {
  const { currentAction } = run;
  const last = game.lastActivity?.kind === "skill" ? game.lastActivity.action : null;
  const before = last?.type === "thieving" ? { type: last.thievingType, name: last.name } : null;
  const { type, name } = (currentAction?.skill === "thieving" ? currentAction : before) ?? {};
  const known = type === "pickpocket" ? THIEVING.pickpocket : type === "stall" ? THIEVING.stalls : [];
  const found = known.find((target) => target.name === name);
  return found && (type === "pickpocket" || type === "stall") ? { type, name: found.name } : { type: "heist" };
}

interface Person {
  pal: Palette;
  rows: readonly string[];
}
const PEOPLE: Readonly<Record<string, Person>> = npcs;
/** How much light the lines inside them keep: less than the player's. */
const INNER_LIGHT = 0.45;
const FRAME = 14;

/** Somebody standing, breathing, and turned around: three frames side by side. */
export const _ssNpcSvg = remembered((name): string => {
  const { pal, rows } = lookUp(PEOPLE, name) ?? npcs.Peasant;
  const turned = rows.map((row) => row + [...row.slice(0, FRAME)].reverse().join(""));
  return _ssPix({ pal: withLines(pal, INNER_LIGHT), rows: turned }, SF_K);
});

/** `ss-src` is the purse. */
export const _ssNpcHtml = (name: string): Markup =>
  html`<div class="ss-target ss-npc" data-tk="pickpocket"><i class="ss-who">${raw(_ssNpcSvg(name))}</i><i class="ss-src"></i></div>
    <div class="ss-alert">${raw(SS_ART.alert)}</div>`;

interface Stall {
  cloth: Palette;
  hat: Palette;
  parts: { awning: string; sign: string; hat: string };
}
const STALLS: Readonly<Record<string, Stall>> = art.stalls;

const rowsIn = (table: Readonly<Record<string, readonly string[]>>, key: string): readonly string[] => table[key] ?? [];

const stallParts = remembered((name) => {
  const { cloth, hat, parts } = lookUp(STALLS, name) ?? art.stalls["Village Market"];
  const pal = { ...art.base, ...cloth };
  return {
    wall: raw(_ssPix({ pal: art.base, rows: art.wall })),
    keeper: raw(_ssPix({ pal: { ...art.keeper, ...hat }, rows: rowsIn(art.keepers, parts.hat) })),
    awning: raw(_ssPix({ pal, rows: rowsIn(art.awnings, parts.awning) })),
    counter: raw(_ssPix({ pal, rows: rowsIn(art.counters, parts.sign) })),
  };
});

const SLOTS = 3;

/** What lies on a stall's counter: the three things that are stolen most, again from the first where there are fewer. */
const goodsOf = remembered((name): readonly string[] => {
  const drops = THIEVING.stalls.find((stall) => stall.name === name)?.drops ?? [];
  const likely = drops.filter(({ c }) => c > 0).sort((a, b) => b.c - a.c);
  const goods = [...new Set(likely.map(({ item }) => item))].slice(0, SLOTS);
  return goods.length ? Array.from({ length: SLOTS }, (_, i) => goods[i % goods.length] ?? "") : [];
});

/** `ss-src` is what the thief takes first. */
export function _ssStallHtml(name: string): Markup {
  const { wall, keeper, awning, counter } = stallParts(name);
  return html`<div class="ss-target ss-stall" data-tk="stall">
    <i class="ss-stw">${wall}</i>
    <i class="ss-keep"><i>${keeper}</i></i>
    ${goodsOf(name).map((item, i) => html`<i class="ss-good ${i === 0 && "ss-src"}">${itemIcon(item, 18)}</i>`)}
    <i class="ss-awn">${awning}</i>
    <i class="ss-ctr">${counter}</i>
  </div>`;
}
