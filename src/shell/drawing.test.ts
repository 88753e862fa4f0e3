import { expect, test, vi } from "vitest";
import { lateGame } from "../../test/late-game";
import { enterWeek, WEEK } from "../bosses/fake-week";
import { swbState } from "../bosses/skill-boss";
import { MINUTE_MS, WEEK_MS } from "../core/clock";
import { windows } from "../core/fake-dialogs";
import { _freshDefaults, type Game, game, replaceGame } from "../core/game";
import { enterTab, screen } from "../core/screen";
import { runCall } from "../core/taps";
import type { TabId } from "../core/types";
import { showOfflineModal } from "../offline/report.screen";
import { newOfflineResults } from "../offline/results";
import { goToTown, town } from "../town/view";
import { updateStatusBanner } from "./banner";
import { updateHeader } from "./header";
import { startMainTimers } from "./main-timers";
import { settleTab, tabScreens } from "./tabs";

vi.mock("../core/dialogs", async (original) => ({
  ...(await original<object>()),
  ...(await import("../core/fake-dialogs")),
}));
vi.stubGlobal("document", {
  // The bag draws its rows once it is on the page.
  getElementById: (id: string) => (id === "inventory" ? {} : null),
  querySelector: () => null,
  querySelectorAll: () => [],
  addEventListener() {},
  removeEventListener() {},
  body: { classList: { toggle() {} } },
});
vi.stubGlobal("HTMLInputElement", class {});

/** What was written to since somebody last asked. */
let written: string[] = [];

function watched<T extends object>(record: T, path = ""): T {
  const known = new Map<string | symbol, { part: object; watching: object }>();
  return new Proxy(record, {
    get(target, key) {
      const part: unknown = Reflect.get(target, key);
      if (typeof part !== "object" || part === null) return part;
      if (known.get(key)?.part !== part) known.set(key, { part, watching: watched(part, `${path}${String(key)}.`) });
      return known.get(key)?.watching;
    },
    set(target, key, value) {
      written.push(path + String(key));
      return Reflect.set(target, key, value);
    },
    deleteProperty(target, key) {
      written.push(path + String(key));
      return Reflect.deleteProperty(target, key);
    },
  });
}

const plain = (text: string): string =>
  text.replaceAll("&#39;", "'").replaceAll("&quot;", '"').replaceAll("&amp;", "&");

/** Buttons of one kind that are tried: a list holds hundreds. Of those that change the record, fewer show anything new. */
const ALIKE = 15;
const ALIKE_CHANGES = 2;
const SHOWS_MORE = "toggleInvSection";

const kindOf = (call: string): string => call.slice(0, call.indexOf("("));

test.each<[string, () => Game]>([
  ["a new player", _freshDefaults],
  ["somebody who has played for a year", lateGame],
])("whatever %s opens, drawing it changes nothing in the record", async (_, make) => {
  await enterWeek();
  const record = make();
  replaceGame(watched(structuredClone(record)));
  const wrong: string[] = [];
  const found = new Map<string, Set<string>>();
  const buttons: { tab: TabId; call: string }[] = [];

  const findButtons = (tab: TabId, page: string): void => {
    for (const [, text = ""] of page.matchAll(/data-tap="([^"]*)"/g)) {
      const call = plain(text);
      const kind = kindOf(call);
      const alike = found.get(kind) ?? new Set();
      found.set(kind, alike);
      if (alike.has(call) || alike.size >= ALIKE) continue;
      alike.add(call);
      buttons.push({ tab, call });
    }
  };
  /** Opens a tab, does something there, and draws what there is to see. */
  const look = (tab: TabId, what: string, act: () => void): void => {
    if (written.length) replaceGame(watched(structuredClone(record)));
    enterTab(tab);
    written = [];
    windows.clear();
    act();
    // What the tap itself was for is saved.
    if (windows.size && written.length && !written.includes("lastSave"))
      wrong.push(`the window of ${what}: ${written}`);
    const byTap = written.length;
    const page = tabScreens[screen.currentTab].draw();
    updateHeader();
    updateStatusBanner();
    if (written.length > byTap) wrong.push(`${screen.currentTab} after ${what}: ${written.slice(byTap)}`);
    for (const drawn of [page.text, ...windows.values()]) findButtons(screen.currentTab, drawn);
  };

  for (const tab of Object.keys(tabScreens) as TabId[]) look(tab, "opening it", () => {});
  look("combat", "the report", () => showOfflineModal(newOfflineResults(1000)));
  const changes = new Map<string, number>();
  for (const { tab, call } of buttons) {
    const kind = kindOf(call);
    const known = changes.get(kind) ?? 0;
    if (known >= ALIKE_CHANGES && kind !== SHOWS_MORE) continue;
    look(tab, call, () => runCall(call));
    if (written.length) changes.set(kind, known + 1);
  }
  expect(wrong).toEqual([]);
  expect(found.size).toBeGreaterThan(80);
});

test("what a tab shows is up to date when it opens, and while it is looked at", async () => {
  const { device } = await enterWeek();
  Object.assign(swbState(), { dmg: 500, att: 1 });
  expect(game.quests.daily).toEqual([]);
  town.vaelSubView = "guild";
  enterTab("vael");
  settleTab();
  expect(game.quests.daily.length).toBeGreaterThan(0);
  device.pass(WEEK_MS);
  enterTab("skillboss");
  settleTab();
  expect(game.skillBoss).toMatchObject({ week: WEEK + 1, dmg: 0, pendingDmg: 500 });
  goToTown("supplies");
  settleTab();
  game.shopStock.Bones = 0;
  vi.stubGlobal("addEventListener", () => {});
  startMainTimers();
  device.pass(MINUTE_MS);
  expect(game.shopStock.Bones).toBe(3);
});
