import { beforeEach, expect, test } from "vitest";
import { newPlayer } from "../core/fake-player";
import { type Game, game } from "../core/game";
import { screen } from "../core/screen";
import { wayTo } from "./remedies";

beforeEach(() => newPlayer());

test.each<[lack: string, label: string, change: Partial<Game>]>([
  ["food", "Cook Chicken", { inv: { "Raw Chicken": 87, "Raw Anglerfish": 3 } }],
  ["food", "Go to Fishing", { inv: {} }],
  ["food", "Go to Items", { inv: { "Raw Chicken": 87, "Cooked Minnow": 2 }, keptFoods: ["Cooked Minnow"] }],
  ["spells", "Go to Arcane Arts", {}],
  ["spells", "Equip Ammo", { inv: { Spark: 5 } }],
  ["arrows", "Go to Crafting", {}],
  ["gear", "Go to Items", { inv: {}, itemRarities: { "Iron Sword": { 1: 1 } } }],
  ["gear", "Go to Smithing", { inv: {}, itemRarities: {} }],
  ["gear", "Choose Pet", { inv: { "Orange Turtle": 1 }, itemRarities: { "Iron Sword": { 1: 1 } } }],
  ["gear", "Go to Smithing", { inv: { "Brown Bunny": 1 }, itemRarities: {} }],
  ["Coal", "Go to Mining", {}],
  ["Copper Bar", "Go to Smithing", {}],
  ["Raw Chicken", "Go to Combat", {}],
  ["Empty Vial", "Go to Supply Shop", {}],
])("who lacks %s is led by %j", (lack, label, change) => {
  Object.assign(game, change);
  expect(wayTo(lack)?.label).toBe(label);
});

test("a way opens the page that it names, and nothing leads to what nobody can get", () => {
  game.inv = {};
  wayTo("food")?.go();
  expect([screen.currentTab, screen.currentSkill]).toEqual(["skills", "fishing"]);
  wayTo("Raw Chicken")?.go();
  expect([screen.currentTab, screen.selectedMonster]).toEqual(["combat", "chicken"]);
  expect(wayTo("constructor")).toBeUndefined();
});
