import { readFileSync } from "node:fs";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { SEASONS, WEATHERS } from "../content/weather";
import { wxLayers } from "./weather";

const setProperty = vi.fn();
beforeEach(() => vi.stubGlobal("document", { documentElement: { style: { setProperty } } }));
afterEach(() => vi.unstubAllGlobals());

/** The layers of a wrapper, each with the number of its children. */
const read = (markup: string): string =>
  [...markup.matchAll(/<i class="wx-([^"]+)">((?:<i><\/i>)*)<\/i>/g)]
    .map(([, name = "", children = ""]) => name.replace(" wx-pc", "") + children.length / "<i></i>".length)
    .join(" ");

test("a rainy autumn around a craft, and its pictures are made once", () => {
  const { back, front } = wxLayers("fall", "rain", "crafting");
  expect(back).toMatch(/^<div class="wx-back wx-fall wx-w-rain wx-k-crafting wx-r wx-calm">/);
  expect(read(back)).toBe("cl2 far0 br2 pl0 pr0 gr1 rf2");
  expect(read(front)).toBe("lf wx-lf11 lf wx-lf21");
  const made = setProperty.mock.calls.length;
  expect(made).toBeGreaterThan(0);
  wxLayers("fall", "rain", "crafting");
  expect(setProperty).toHaveBeenCalledTimes(made);
});

test.each([
  ["summer none woodcutting", "far0 br0 pl0 pr0 gr0", ""],
  ["nowhen hail woodcutting", "far0 br0 pl0 pr0 gr0", ""],
  ["winter snow fishing", "cl2 far0 jet0 br0 sf1", "ice0 sn1"],
  ["winter sunny mining", "sun0 birds2 far0 br0 pl0 pr0 gr0", ""],
  ["summer heatwave cooking", "hot0 far1 br0 pl0 pr0 gr0", ""],
  ["fall heatwave cooking", "hot0 far0 br0 pl0 pr0 gr0", "lf wx-lf11 lf wx-lf21"],
  ["spring galewinds thieving", "far0 br1 pl1 pr1 gr1 gust1", "deb1"],
  ["spring galewinds divinity", "far0 br1 pl1 pr1 gr1 gust2", ""],
  ["summer thunder fishing", "storm3 far0 br2 rf1", "lily0 dim1 rn1"],
  ["spring foggy smithing", "far0 br0 pl0 pr0 gr0 fogb1 fogn1", "fog1 lf wx-lf11 lf wx-lf21"],
])("%s", (scene, behind, before) => {
  const [season = "", weather = "", skill = ""] = scene.split(" ");
  const { back, front } = wxLayers(season, weather, skill);
  expect([read(back), read(front)]).toEqual([behind, before]);
});

test.each([
  ["fall rain", "kl1 kr1 silt0 surf1 sleaf1 sdim1"],
  ["winter rain", "kl1 kr1 silt0 surf1"],
  ["summer thunder", "uflash0 kl1 kr1 silt0 surf1 sdim1"],
])("under water: %s", (scene, behind) => {
  const [season = "", weather = ""] = scene.split(" ");
  const { back, front } = wxLayers(season, weather, "mining", { underwater: true });
  expect([read(back), front]).toEqual([behind, ""]);
});

test("the scenes bring every picture that their styles show", () => {
  for (const season of Object.keys(SEASONS))
    for (const weather of Object.keys(WEATHERS))
      for (const skill of ["fishing", "mining", "alchemy"])
        for (const underwater of [false, true]) wxLayers(season, weather, skill, { underwater });
  const brought = new Set(setProperty.mock.calls.map(([name]) => name));
  const shown = ["weather", "backdrops"].flatMap((name) =>
    [...readFileSync(`src/scene/${name}.css`, "utf8").matchAll(/var\((--wx-[\w-]+)/g)].map(([, picture]) => picture),
  );
  expect(shown.filter((picture) => !brought.has(picture))).toEqual([]);
});
