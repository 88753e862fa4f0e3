/*
 * Checks sound effects on a fake audio context and a fake device clock: when voices start, at what
 * pitch and how loud. Tests call an effect, let device time pass where needed, and read the nodes
 * through heard, which hands over only what came since the last reading. The device, the context
 * and the effects' own memory of recent sounds outlive a test, so each has to leave them usable
 * for the next.
 */
import { beforeEach, expect, test } from "vitest";
import type { CombatSound } from "../core/events";
import { newPlayer, wear } from "../core/fake-player";
import { getRarityByTier } from "../core/rarity";
import { SKILL_IDS, type SkillId } from "../core/types";
import { sfxCombat } from "./combat-sounds";
import { useFakeAudio } from "./fake-audio";
import { _rareGearSfx, sfxRareDrop } from "./jingles";
import { sfxSkill, sfxTreasure } from "./skill-sounds";

const device = newPlayer();
const { context } = useFakeAudio();

beforeEach(() => {
  // Longer than the 300 ms in which a second blow of a group is swallowed, so the last test's
  // blows can't silence this one's; the reading then discards what is left over.
  device.pass(500);
  context.heard();
});

const round = (x: number): number => Math.round(x * 1e4) / 1e4;
/** What is heard: when it starts, what it starts at, and how loud it gets. */
const heard = () =>
  context
    .heard()
    .map((node) => ({ at: round(node.startsAt), hz: node.frequency.steps[0]?.[1], peak: round(node.peak) }));
const starts = (): number[] => [...new Set(heard().map(({ at }) => at))].sort((a, b) => a - b);

test("a pick is heard when it hits, whatever the device's latency", () => {
  Object.assign(context, { baseLatency: 0.01, outputLatency: 0.05 });
  sfxSkill("mining", true, 0.26);
  Object.assign(context, { baseLatency: 0, outputLatency: 0 });
  expect(heard()[0]).toEqual({ at: 10.24, hz: 2350, peak: 0.1024 });
});

test("every skill but those of fights sounds, and its voices all end", () => {
  const fights: readonly SkillId[] = ["attack", "strength", "defense", "ranged", "magic"];
  for (const skill of SKILL_IDS) {
    sfxSkill(skill);
    const sources = context.heard();
    expect([skill, sources.length > 0]).toEqual([skill, !fights.includes(skill)]);
    for (const { startsAt, stopsAt } of sources) expect(stopsAt).toBeGreaterThan(startsAt);
    device.pass(500);
  }
});

test("a caught thief hears a blow, a little quieter than it is written", () => {
  sfxSkill("thieving", false);
  expect(heard()[0]).toMatchObject({ hz: 500, peak: round(0.17 * 1.5 * 0.8) });
  sfxSkill("mining");
  expect(heard()[0]).toMatchObject({ peak: 0.1024 });
});

test("a blow winds up and lands, the kill follows it, and no second hit comes at once", () => {
  sfxCombat("melee");
  // Melee has a flight of 0.12 s: the swing starts at 10.01 and the blow lands at 10.13. The kill
  // then waits until 0.07 s after the blow, which is 10.2.
  expect(starts()).toEqual([10.01, 10.13]);
  sfxCombat("kill");
  expect(starts()).toEqual([10.2]);
  device.pass(250);
  sfxCombat("melee");
  expect(heard()).toEqual([]);
  // Ranged shares a group with melee, so it is heard only now that the full 300 ms are over.
  device.pass(50);
  sfxCombat("ranged");
  expect(heard()).not.toEqual([]);
});

test.each<[CombatSound, number, number]>([
  ["hurt", 0.1, 0.1794],
  ["hurt", 0.9, 0.2028],
  ["shield", 0.1, 0.1458],
])("%s that takes %s of the hit points gets as loud as %s", (kind, share, peak) => {
  sfxCombat(kind, null, share);
  expect(heard()[0]?.peak).toBe(peak);
});

test("a spell sounds of its element", () => {
  wear({ ammo: "Frost Nova" });
  sfxCombat("magic");
  expect(heard().map(({ hz }) => hz)).toContain(147);
});

test("while nothing can be heard, one stroke of work waits, and fights have no arrears", () => {
  context.resume = () => Promise.reject(new Error("not yet"));
  context.state = "suspended";
  sfxCombat("melee");
  sfxTreasure();
  expect(heard()).toEqual([]);
  sfxSkill("mining");
  expect(heard()).not.toEqual([]);
  for (let i = 0; i < 100; i++) sfxSkill("mining");
  expect(heard()).toEqual([]);
  context.state = "running";
  // No time has passed since the first melee, yet this one is heard: a blow refused by a suspended
  // context isn't noted as its group's last.
  sfxCombat("melee");
  expect(heard()).not.toEqual([]);
});

test("of several rare finds only the best is heard, and the work that brought them isn't", () => {
  sfxRareDrop(16);
  device.pass(60);
  sfxRareDrop(15);
  sfxRareDrop(25);
  sfxSkill("smithing");
  expect(heard()).toEqual([]);
  device.pass(60);
  expect(heard()[0]).toMatchObject({ at: 10.02, hz: 98 });
  device.pass(2000);
  expect(heard()).toEqual([]);
  sfxSkill("smithing");
  expect(heard()).not.toEqual([]);
});

test("every tier that has a jingle has its own", () => {
  const jingles = [15, 16, 17, 18, 19, 20, 21].map((tier) => {
    sfxRareDrop(tier);
    device.pass(120);
    const notes = heard().map(({ hz }) => hz);
    device.pass(5000);
    return notes.join(" ");
  });
  // Two tiers with equal notes would shrink the set; a single silent tier would not, so the empty
  // string is checked apart.
  expect(new Set(jingles).size).toBe(jingles.length);
  expect(jingles).not.toContain("");
});

// The 15 between lower tiers shows that one due tier in a batch is enough. Plain objects inherit
// the name "constructor", so a bare lookup by name would find something there.
test.each<[string, number[], boolean]>([
  ["Copper Sword", [1, 15, 3], true],
  ["Copper Axe", [15], true],
  ["Copper Sword", [14], false],
  ["Copper Sword", [], false],
  ["Copper Arrows", [18], false],
  ["Spark", [20], false],
  ["constructor", [20], false],
])("%s of the tiers %j: a jingle is due is %s", (name, tiers, due) => {
  _rareGearSfx(name, tiers.map(getRarityByTier));
  device.pass(120);
  expect(heard().length > 0).toBe(due);
});

test("a jingle whose moment has passed is dropped", () => {
  sfxRareDrop(17);
  // The page is hidden just while the jingle falls due, and shown again before the check, so
  // silence means dropped and not put off.
  device.shown = false;
  device.pass(120);
  device.shown = true;
  expect(heard()).toEqual([]);
});
