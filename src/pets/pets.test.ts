/*
 * Checks that looking up a mutated variant gives its own icon with the boss pet's bonus, and a
 * description that continues the boss pet's text.
 */
import { expect, test } from "vitest";
import { getPetDef } from "./pets";

test("a mutated variant keeps the bonus of its boss pet and says what became of it", () => {
  const lich = getPetDef("Mutated Lich King Pet");
  expect(lich).toMatchObject({ icon: "lich_king_pet_1", bonus: { atk_pct: 0.1, str_pct: 0.1 }, isRecolor: true });
  expect(lich?.desc).toMatch(/^\+10% ATK & STR<br>.*Affected by Renaru's curse/);
  expect(getPetDef("Mutated Moss Giant Pet")?.desc).toContain("Something altered it along the way...");
  expect(getPetDef("Lich King Pet")).not.toHaveProperty("isRecolor");
  // An item that is no pet has no definition.
  expect(getPetDef("Copper Sword")).toBeUndefined();
});
