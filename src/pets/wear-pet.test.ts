/*
 * Tests wearing pets, grouping them into families and starring them, against the shared `game`
 * object. Each test fills the bag by hand and compares the state or the order of rows that
 * results.
 */
import { beforeEach, expect, test } from "vitest";
import { newPlayer } from "../core/fake-player";
import { game } from "../core/game";
import { equipPet, petFamilies, toggleFavoriteFamily, unequipPet } from "./wear-pet";

beforeEach(() => {
  newPlayer();
});

/** The names that stand for the families, as the player sees them. */
const rows = (...args: Parameters<typeof petFamilies>): string[] => petFamilies(...args).map(({ shown }) => shown.name);

test("a pet moves between the bag and the slot and is never made from nothing", () => {
  game.inv = { Bear: 1, Lamb: 2 };
  equipPet("Bear");
  equipPet("Lamb");
  expect([game.equip.pet, game.inv]).toEqual(["Lamb", { Bear: 1, Lamb: 1 }]);
  // Neither call may change anything: Lamb is already worn, though another is in the bag, and
  // there is no Horse to take.
  equipPet("Lamb");
  equipPet("Horse");
  expect([game.equip.pet, game.inv]).toEqual(["Lamb", { Bear: 1, Lamb: 1 }]);
  unequipPet();
  unequipPet();
  expect([game.equip.pet, game.inv]).toEqual([null, { Bear: 1, Lamb: 2 }]);
});

test("pets that differ in looks form one family, which the worn one stands for", () => {
  game.inv = { Bear: 1, "Chocolate Bear": 1, Lamb: 1, "Moss Giant Pet": 1, "Mutated Moss Giant Pet": 1, Bones: 3 };
  // Worn but not in the bag; it joins its family because other bears are there. Bones are no pet
  // and form no row.
  game.equip.pet = "White Bear";
  expect(petFamilies(null).map(({ members }) => members.map((pet) => pet.name))).toEqual([
    ["Lamb"],
    ["Moss Giant Pet", "Mutated Moss Giant Pet"],
    ["Bear", "Chocolate Bear", "White Bear"],
  ]);
  expect(rows(null)).toEqual(["Lamb", "Moss Giant Pet", "White Bear"]);
  // A worn pet alone makes no family, as the groups start from the bag.
  game.inv = {};
  expect(rows(null)).toEqual([]);
});

test("the pets of the current skill come first, the others by name", () => {
  game.inv = { Bear: 1, Cole: 1, "Stone Golem Pet": 1, Lamb: 1 };
  expect(rows("mining")).toEqual(["Cole", "Stone Golem Pet", "Bear", "Lamb"]);
  expect(rows(null)).toEqual(["Bear", "Cole", "Lamb", "Stone Golem Pet"]);
});

test("a star clears the favourites of a family, then marks the one that is shown", () => {
  game.inv = { Chick: 1, "Easter Chick": 1, "Green Chick": 1, Bear: 1 };
  game.favoritePets = ["Bear", "Green Chick"];
  // Looks the family up anew each time, since a `PetFamily` keeps the `shown` and `favorite` of
  // the moment it was built.
  const star = (): void => {
    const chicks = petFamilies(null).find(({ members }) => members.length === 3);
    if (chicks) toggleFavoriteFamily(chicks);
  };
  expect(rows(null)).toEqual(["Bear", "Green Chick"]);
  star();
  // Without its star Green Chick no longer stands for the family, so Chick, the first by name,
  // does, and the next tap marks that one.
  expect([rows(null), game.favoritePets]).toEqual([["Bear", "Chick"], ["Bear"]]);
  star();
  expect(game.favoritePets).toEqual(["Bear", "Chick"]);
});
