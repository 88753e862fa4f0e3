/*
 * Checks opening and previewing containers against the real rolls, with a fake device for clock
 * and storage and fake dialogs that keep their text. Each test begins with a fresh game, and
 * `open` stocks a container, lets the double-tap pause pass and returns the latest record from
 * `containersOpened`. The exact loot can be written down because each opening is seeded from the
 * account, the container's name and its counter in `openSeq`. A change in the number or order of
 * draws therefore changes the expected values.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { events, type Opened } from "../core/events";
import { windows } from "../core/fake-dialogs";
import { readable } from "../core/fake-reader";
import { _freshDefaults, game, replaceGame } from "../core/game";
import { toChange } from "../core/kept";
import { getXPFor } from "../core/levels";
import { type FakeDevice, fakeDevice } from "../platform/fake";
import { usePlatform } from "../platform/platform";
import { OPENABLES, openContainer } from "./containers";
import { showContainerPreview } from "./containers.screen";

// The real module stays underneath and the fakes replace the exports of the same name, so that
// `windows` can be read without a page.
vi.mock("../core/dialogs", async (original) => ({
  ...(await original<object>()),
  ...(await import("../core/fake-dialogs")),
}));

let device: FakeDevice;
let shown: Opened[];
/**
 * Not reset between tests: the first moves its new device on by one minute, the second by two.
 * `containers.ts` remembers the last opening of each name from test to test, and a clock starting
 * at the same point again could make an opening look like a double tap.
 */
let minutes = 0;
// Subscribed once for the whole file. The listener reads `shown` when it runs, so the new array of
// each test is the one that gets filled.
events.containersOpened.on((opened) => void shown.push(opened));

beforeEach(() => {
  device = fakeDevice();
  usePlatform(device);
  // The tests follow one another on one clock.
  device.pass(60_000 * ++minutes);
  shown = [];
  // The fixed creation time is the salt of the seeds as long as no account is known. Zero gold
  // lets a test compare `game.gold` with the gold of one opening.
  replaceGame({ ..._freshDefaults(), accountCreated: 1_700_000_000_000, gold: 0, inv: {} });
});

/** Opens containers after the pause between two taps. */
function open(name: string, held = 1, all = false): Opened | undefined {
  // Sets the number held and doesn't add to it. The pause of 400 is just enough, since an opening
  // is refused below 400. After a refusal the previous record, if there is one, would be returned.
  Object.assign(game.inv, { [name]: held });
  device.pass(400);
  openContainer(name, all);
  return shown.at(-1);
}

test("what an account finds is settled by how many it has opened", () => {
  const nests = [
    { "Empty Bird Nest": 1, Bones: 6, Feathers: 4 },
    { "Empty Bird Nest": 1, Bones: 2, Feathers: 9, Sapphire: 1 },
    { "Empty Bird Nest": 1, Bones: 6 },
  ];
  for (const loot of nests) expect(open("Bird Nest")?.loot).toEqual(loot);
  expect(game.openSeq).toEqual({ "Bird Nest": 3 });

  // Setting the counter back repeats the same three seeds, so opening all at once must give the
  // sums: Bones 6 + 2 + 6 = 14 and Feathers 4 + 9 = 13.
  game.openSeq = {};
  expect(open("Bird Nest", 3, true)).toMatchObject({
    count: 3,
    loot: { "Empty Bird Nest": 3, Bones: 14, Feathers: 13, Sapphire: 1 },
  });
  expect(game.inv).not.toHaveProperty("Bird Nest");
});

test("without an account the last one on the device counts, then the day of creation, then nothing", () => {
  delete game.accountCreated;
  expect(open("Gem Bag")?.loot).toEqual({ Diamond: 1, Topaz: 1 });
  expect(open("Gem Bag")?.loot).toEqual({ Ruby: 2, Emerald: 1 });
  device.storage.set("quillfen_last_uid", "somebody");
  // With the counter back at zero only the salt differs from the first bag.
  game.openSeq = {};
  expect(open("Gem Bag")?.loot).not.toEqual({ Diamond: 1, Topaz: 1 });
});

test("the gold of the sea grows with the fisher", () => {
  expect(open("Underwater Chest")).toMatchObject({ gold: 3111, loot: { "Raw Anglerfish": 2, "Molten Core": 2 } });
  // Same seed, higher level: the gold changes and the loot must not.
  game.openSeq = {};
  game.skills.fishing = getXPFor(40);
  expect(open("Underwater Chest")).toMatchObject({ gold: 6072, loot: { "Raw Anglerfish": 2, "Molten Core": 2 } });
});

test("chests of bosses hold resources, and sometimes a tool of a high tier", () => {
  expect(open("Treant's Minor Chest")).toMatchObject({
    gold: 72_192,
    loot: { "Bird Nest": 11, "Ebony Logs": 520, "Birch Logs": 2930, Logs: 1224, Bones: 40 },
  });
  // Jumps to the eighth chest, whose draws include a tool of tier 8, without opening the seven
  // before it.
  game.openSeq = { "Treant's Minor Chest": 7 };
  expect(open("Treant's Minor Chest")).toMatchObject({ gold: 39_702, tiers: { "Treant Axe": { 8: 1 } } });
  expect(game.itemRarities["Treant Axe"]).toEqual({ 8: 1 });
});

test("a pet that the player has is never found again, and changes nothing else", () => {
  const many = (): Opened | undefined => {
    game.openSeq = {};
    return open("Ashlyn's Chest", 1000, true);
  };
  const { "Vampire Lord Pet": pet, "Castle Key": key, ...loot } = many()?.loot ?? {};
  expect([pet, key]).toEqual([1, 1]);
  delete toChange(game.inv, "Vampire Lord Pet")["Vampire Lord Pet"];
  // The pet is now worn and no longer in the inventory, so this covers the other half of the
  // ownership check. `roll` makes the pet's draw before it looks at ownership, which keeps the
  // draws alike in both runs.
  game.equip.pet = "Vampire Lord Pet";
  expect(many()?.loot).toEqual(loot);
});

test("every container opens, whatever its draws", () => {
  // An opening that throws ends the batch early, so a count of 300 shows that none of them failed.
  for (const name in OPENABLES) expect(open(name, 300, true)).toMatchObject({ name, count: 300 });
});

test("a second tap does nothing, and other containers don't wait", () => {
  game.inv = { "Bird Nest": 5, "Gem Bag": 1 };
  device.pass(400);
  openContainer("Bird Nest");
  // One millisecond short of the pause. The Gem Bag opens at the same moment because the pause is
  // kept per name.
  device.pass(399);
  openContainer("Bird Nest");
  openContainer("Gem Bag");
  expect(game.openSeq).toEqual({ "Bird Nest": 1, "Gem Bag": 1 });
});

test("a failure keeps what was opened before it, gold included", () => {
  // The cast lifts the read-only type so that one entry can be swapped. The table is shared with
  // the other tests, so `finally` has to put the real roll back.
  const table = OPENABLES as Record<string, (() => unknown) | undefined>;
  const real = table["Underwater Chest"];
  const logged = vi.spyOn(console, "error").mockImplementation(() => {});
  let left = 2;
  table["Underwater Chest"] = () => {
    // `left--` yields 2, then 1, then 0, so the third opening throws. Of five chests two are used
    // up and three stay, the failed one among them.
    if (!left--) throw new Error("broken");
    return real?.();
  };
  try {
    const opened = open("Underwater Chest", 5, true);
    expect(opened).toMatchObject({ count: 2, gold: game.gold });
    expect(game.gold).toBeGreaterThan(3000);
    expect([game.inv["Underwater Chest"], game.openSeq["Underwater Chest"]]).toEqual([3, 2]);
  } finally {
    table["Underwater Chest"] = real;
    logged.mockRestore();
  }
});

test("the running session counts what was opened", () => {
  game.skillSession = { skill: "mining", xp: 0, items: {}, count: 0, startTime: 1 };
  open("Gem Bag");
  open("Treant's Minor Chest");
  const { gold, loot } = shown[1] ?? { gold: 0, loot: {} };
  // The two kinds land in different places of the session: the Gem Bag under `treasures`, the boss
  // chest under `swbOpened` with its gold.
  expect(game.skillSession).toMatchObject({
    treasures: { gold: 0, opened: { "Gem Bag": 1 }, items: shown[0]?.loot },
    swbOpened: { gold, opened: { "Treant's Minor Chest": 1 }, items: loot },
  });
  game.fightTarget = "rat";
  open("Ashlyn's Chest");
  expect(game.sessionLoot.wbOpened).toMatchObject({ opened: 1, chests: { "Ashlyn's Chest": 1 } });
});

test("the window on a chest tells how likely each thing is", () => {
  showContainerPreview("Golem's Chest");
  const text = readable([...windows.values()].join());
  // The long parts also pin the order of the rows, from the likeliest down.
  for (const part of [
    "50K-150K Gold , plus:",
    "Gem Bag (20-40) 100% Glyphstone (4500-9000) 100% Coal (2182-4364) 100% Cobalt Ore (1500-3000) 59%",
    "Abyssalite Ore (429-857) 59% Copper Ore (4500-9000) 25% Iron Ore (2400-4800) 25% Gold Nugget (1846-3692) 25%",
    "Greater Golem Pick 8.0%",
    "Jade Gloves 1.0%",
    "Stone Golem Pet 0.4%",
  ])
    expect(text).toContain(part);
  expect(text.match(/ 12%/g)).toHaveLength(5);
  expect(text).not.toContain("Diamond");
});
