import { expect, test, vi } from "vitest";
import { windows } from "../core/fake-dialogs";
import { level, newPlayer } from "../core/fake-player";
import { readable } from "../core/fake-reader";
import { game } from "../core/game";
import { showOfflineModal } from "./report.screen";
import { newOfflineResults } from "./results";

vi.mock("../core/dialogs", async (original) => ({
  ...(await original<object>()),
  ...(await import("../core/fake-dialogs")),
}));

test.each([
  ["cow", 3, {}, /No food left/],
  ["meadow_boss", 3, { "Cooked Chicken": 9 }, /Goblin Chieftain is too strong for you/],
  ["meadow_boss", 3, { "Cooked Chicken": 9 }, /A new zone awaits!/, ["meadow_boss"]],
  ["meadow_boss", 0, { "Cooked Chicken": 9 }, /Goblin Chieftain is too strong for you/, ["meadow_boss"]],
])("who fell to %s after %i kills reads what helps", (foe, kills, inv, cause, fallen: string[] = []) => {
  newPlayer();
  level({ attack: 5, defense: 5 });
  Object.assign(game, { inv, bossesKilled: fallen });
  game.lastActivity = { kind: "combat", fightTarget: foe, zone: "meadow" };
  showOfflineModal({ ...newOfflineResults(1000), died: true, activeDeath: true, kills });
  expect(readable([...windows.values()].join())).toMatch(cause);
});
