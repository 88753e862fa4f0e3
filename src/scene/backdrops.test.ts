/*
 * Checks which classes and layers the backdrops come out with for given places, seasons and
 * weathers, and that the pictures of the styles exist. The document is a stub that records
 * `setProperty`, and the markup is read back with two small regular expressions. Two tables hold
 * expected layers, while the last test walks through zones, seasons and weathers and holds what
 * was handed to the page against the names in the stylesheet.
 */
import { readFileSync } from "node:fs";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { SEASONS, WEATHERS } from "../content/weather";
import { WEEK_MS } from "../core/clock";
import { newPlayer } from "../core/fake-player";
import { game } from "../core/game";
import { czCard, czLayers, czSkillLayers, czZoneOf } from "./backdrops";
import { czNodeZone } from "./nodes";

/**
 * Shared by all tests and not cleared between them here. A backdrop's picture is published only
 * once, so the last test needs the calls that earlier ones recorded.
 */
const setProperty = vi.fn();
beforeEach(() => {
  // Any id is found, so `_czStyle` returns at once and needs no head to add to.
  const page = { documentElement: { style: { setProperty } }, getElementById: () => ({}) };
  vi.stubGlobal("document", page);
});
afterEach(() => vi.unstubAllGlobals());

/** The layers of a wrapper, each with the number of its children. */
const read = (markup: string): string =>
  [...markup.matchAll(/<i class="cz-([^"]+)">((?:<i><\/i>)*)<\/i>/g)]
    .map(([, name = "", children = ""]) => name.replace(" cz-pc", "") + children.length / "<i></i>".length)
    .join(" ");

const classes = (markup: string): string => /class="([^"]+)"/.exec(markup)?.[1] ?? "";

// Each row gives zone, season and weather, then the part of the class list that depends on them,
// then the layers with their number of children: `cl2` is the layer `cz-cl` with two. The castle
// in rain has `cz-w-none`, as only thunder is seen there.
test.each([
  ["sea fall cloudy", "cz-w-none", "far0 swf1 swn1 gnd0"],
  ["sea fall sunny", "cz-w-sunny", "ssun0 birds2 far0 swf1 swn1 gnd0"],
  ["castle fall rain", "cz-w-none", "cwall0 wv0 wf0 pil cz-pil10 pil cz-pil20 ban0 cdl cz-cdl11 cdl cz-cdl21 gnd0"],
  [
    "castle fall thunder",
    "cz-w-thunder",
    "cwall0 wv2 wf0 pil cz-pil10 pil cz-pil20 ban0 cdl cz-cdl11 cdl cz-cdl21 gnd0",
  ],
  ["mountain winter snow", "cz-s-winter cz-w-snow cz-deep", "cl2 far0 cliff0 qry0 gnd0 sf1 sn1"],
  ["grove summer heatwave", "cz-s-summer cz-w-heatwave cz-heat", "far1 gtl0 gtr0 mossh0 gfern0 gnd0 can0"],
  ["grove spring thunder", "cz-s-spring cz-w-thunder", "storm1 far0 gtl0 gtr0 mossh0 gfern0 gnd0 can0 rf1 rn1"],
  ["meadow summer sunny", "cz-s-summer cz-w-sunny", "sun0 birds2 far0 fence0 pl0 pr0 gnd0"],
  ["frostlands spring sunny", "cz-w-none", "far0 icel0 icer0 gnd0 sf1"],
  ["haunted fall foggy", "cz-w-foggy", "far0 tree0 grr0 gnd0 mist1 pump1 fogb1 fogn1 fog1"],
])("%s", (place, look, layers) => {
  const [zone = "", season = "", weather = ""] = place.split(" ");
  const card = czLayers(zone, season, weather, { card: "boss" });
  expect(classes(card)).toBe(`cz-back cz-boss cz-z-${zone} ${look} cz-run`);
  expect(read(card)).toBe(layers);
});

test("on a still card nothing is in the air but fog", () => {
  const still = { card: "boss", still: true };
  expect(read(czLayers("sea", "fall", "galewinds", still))).toBe("far0 swf1 swn1 gnd0");
  expect(read(czLayers("sea", "fall", "foggy", still))).toBe("far0 swf1 swn1 gnd0 fogb1 fogn1 fog1");
  expect(classes(czLayers("sea", "fall", "sunny", still))).not.toContain("cz-run");
});

test("bosses show where they live, ordinary fights nothing", () => {
  newPlayer(200 * WEEK_MS);
  const treant = { id: "skill_boss_treant" };
  expect(classes(czCard(treant, "boss"))).toMatch(/cz-z-grove .*cz-run$/);
  // Without the effects the card is drawn still, which takes `cz-run` away.
  game.combatEffects = false;
  expect(classes(czCard(treant, "boss"))).not.toContain("cz-run");
  expect(czCard(treant, "fight")).toBe("");
  // The name of an inherited property must not pass for a boss or a zone.
  expect(czCard({ id: "constructor" }, "boss")).toBe("");
  expect([czZoneOf({ id: "x", _worldBoss: true }), czZoneOf({ id: "chicken" }), czZoneOf(null)]).toEqual([
    "castle",
    "meadow",
    undefined,
  ]);
});

test.each([
  ["fishing Frozen Tuna winter snow", "tint0 cl2 far0 shore0 sf1", "ice0 floes0 sn1"],
  ["fishing Frozen Tuna spring sunny", "tint0 far0 shore0 sf1", "ice0 floes0"],
  ["fishing Abyssal Angler fall rain", "tint0 far0", "wtint0"],
  ["mining Glacial Vein winter galewinds", "tint0 far0 skl0 skr0 gnd0 sf1 gust1", "deb1"],
  ["woodcutting Sunken Grove fall rain", "tint0 far0 coll0 colr0 wkl1 wkr1 gnd0 silt1", ""],
])("%s", (scene, behind, before) => {
  // The node's name has two words in these rows, so a row splits into five parts.
  const [skill = "", first, second, season = "", weather = ""] = scene.split(" ");
  const zone = czNodeZone(skill, `${first} ${second}`) ?? "";
  const { back, front } = czSkillLayers(zone, season, weather, skill);
  expect([read(back), read(front)]).toEqual([behind, before]);
});

test("every picture that the styles name has been drawn and is handed to them", () => {
  const zones = ["meadow", "forest", "dungeon", "shadowlands", "volcano", "frostlands", "abyssal", "ruins", "haunted"];
  for (const season of Object.keys(SEASONS))
    for (const weather of Object.keys(WEATHERS)) {
      for (const zone of [...zones, "castle", "grove", "sea", "mountain"]) czLayers(zone, season, weather);
      // The compositions only ask whether the skill is fishing, so mining stands for the others
      // with nodes.
      for (const zone of zones) for (const skill of ["mining", "fishing"]) czSkillLayers(zone, season, weather, skill);
    }
  const drawn = new Set(setProperty.mock.calls.map(([name]) => name));
  const styles = readFileSync("src/scene/backdrops.css", "utf8");
  const named = [...styles.matchAll(/var\((--[cw][zx]-[\w-]+)\)/g)].map(([, name = ""]) => name);
  // Guards the next check, which an expression that matches nothing would pass as well.
  expect(named.length).toBeGreaterThan(100);
  expect(named.filter((name) => !drawn.has(name))).toEqual([]);
});
