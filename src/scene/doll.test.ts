/*
 * Checks how a blow is aimed and how the character is drawn from look, tool and angle, comparing
 * drawings as markup text. Each test starts with a new player, because look and tool are read from
 * shared state. Finished drawings are kept across tests, so a change shows only through their key.
 */
import { beforeEach, expect, test } from "vitest";
import { newPlayer } from "../core/fake-player";
import { game } from "../core/game";
import { _sfGeo, _ssCharAim } from "./aim";
import { _sfPal, _ssCharHtml } from "./doll";
import { _ssLook, setCharLook } from "./look";

beforeEach(() => void newPlayer());

const drawn = (skill: string, degrees = 0): string => _ssCharHtml(skill, "", degrees).text;

test("the blow meets its mark: where the character stands, and how far the tool is turned", () => {
  expect(_ssCharAim("smithing", 11.5 / 3, 25 / 3, 0)).toEqual({ x: -17, deg: 3.66 });
  expect(_ssCharAim("woodcutting", 14.5, 6.5, 0)).toEqual({ x: -8, deg: -9.06 });
  expect(_ssCharAim("mining", -5, 7, 0)).toEqual({ x: -24, deg: -9.79 });
  expect(_ssCharAim("mining", -17.5, 6.5, -19)).toEqual({ x: -36, deg: -7.21 });
  const { tip, grip } = _sfGeo();
  expect([tip.x, tip.y, grip.x, grip.y].map((n) => n.toFixed(3))).toEqual(["15.833", "-2.167", "3.667", "3.000"]);
});

test("a mark out of reach is struck at straight up or down", () => {
  expect(_ssCharAim("mining", 0, 100, 0).deg).toBeCloseTo(-90 - 35.18, 1);
});

test("colours that the player chose are softened, and shades follow from them", () => {
  const { H, R, q, s, U } = _sfPal(_ssLook());
  expect({ H, R, q, s, U }).toEqual({ H: "#292930", R: "#b96f50", q: "#c88a69", s: "#bf977c", U: "#b96f50" });
});

test("a new look, tool or angle is a new drawing, the same ones are not", () => {
  const first = drawn("woodcutting");
  expect(drawn("woodcutting")).toBe(first);
  // The angle is no part of the kept drawing: it enters through data-deg and the trail.
  expect(drawn("woodcutting", 4)).not.toBe(first);
  game.tools.woodcutting = "Aeon Axe";
  const aeon = drawn("woodcutting");
  // Both arms of a swung tool carry the glow, the resting one and the striking one.
  expect(aeon.match(/ss-glow" style="[^"]*--ss-glow:90,184,240/g)).toHaveLength(2);
  setCharLook("hair", "#12ab56");
  expect(drawn("woodcutting")).not.toBe(aeon);
  // A tool without colours of its own falls back to the plain ones, which begin with #dfe3ea.
  game.tools.woodcutting = "no such axe";
  expect(drawn("woodcutting")).toContain("#dfe3ea");
});

test.each([
  ["woodcutting", "ss-ar ss-as ss-ax0 ss-ax1 ss-arc"],
  ["thieving", "ss-ar ss-as"],
  ["fishing", "ss-ar"],
  ["cooking", "ss-ar"],
  ["alchemy", ""],
])("the character at %s has the parts that its motion moves", (skill, parts) => {
  // Takes just the first class of an i element, so ss-glow and the classless body don't appear.
  expect([...drawn(skill).matchAll(/<i class="(ss-\w+)/g)].map(([, name]) => name).join(" ")).toBe(parts);
});
