import type { MaterialName } from "./materials";

/** Cooks one "Raw" item of the name into one "Cooked" item of the name. */
export interface Cookable {
  /** What cooking is started and saved by; two ids are older than the names of their fish. */
  id: string;
  name: string;
  level: number;
  xp: number;
  /** Milliseconds, before any speed. */
  time: number;
  heal: number;
  /** The raw item, where its name is not "Raw" and the name. */
  rawName?: MaterialName;
}

/** The raw item that a dish is cooked from. */
export const rawOf = ({ rawName, name }: { rawName?: string; name: string }): string => rawName ?? `Raw ${name}`;

// biome-ignore format: one row a line
export const COOKABLE: readonly Cookable[] = [
  { id: "minnow", name: "Minnow", level: 1, xp: 3.5, time: 400, heal: 5 },
  { id: "chicken", name: "Chicken", level: 1, xp: 3.5, time: 450, heal: 8 },
  { id: "perch", name: "Perch", level: 5, xp: 4.2, time: 470, heal: 8 },
  { id: "salmon", name: "Salmon", level: 10, xp: 5.2, time: 480, heal: 11 },
  { id: "carp", name: "Carp", level: 15, xp: 6.5, time: 500, heal: 14 },
  { id: "scorpion_meat", name: "Scorpion Meat", level: 20, xp: 8.1, time: 530, heal: 18 },
  { id: "pike", name: "Pike", level: 25, xp: 11.6, time: 550, heal: 22 },
  { id: "young_dragon_meat", name: "Young Dragon Meat", level: 35, xp: 14.5, time: 630, heal: 24 },
  { id: "eel", name: "Eel", level: 40, xp: 18.9, time: 680, heal: 30 },
  { id: "barracuda", name: "Barracuda", level: 55, xp: 26.5, time: 670, heal: 40 },
  { id: "small_dragon_meat", name: "Small Dragon Meat", level: 55, xp: 28.8, time: 720, heal: 36 },
  { id: "leviathan", name: "Sea Snake", level: 70, xp: 39.2, time: 550, heal: 55 },
  { id: "dragon_meat", name: "Dragon Meat", level: 75, xp: 48.8, time: 580, heal: 48 },
  { id: "anglerfish", name: "Anglerfish", level: 82, xp: 64.2, time: 550, heal: 70 },
  { id: "kraken", name: "Octopus", level: 92, xp: 97.8, time: 660, heal: 90 },
  { id: "frost_dragon_meat", name: "Frost Dragon Meat", level: 100, xp: 142.5, time: 850, heal: 115 },
  { id: "frozen_tuna", name: "Frozen Tuna", level: 102, xp: 195, time: 900, heal: 125 },
  { id: "deepfin", name: "Deepfin", level: 112, xp: 260, time: 1050, heal: 145, rawName: "Raw Deepfin Meat" },
  { id: "razorjaw", name: "Razorjaw", level: 115, xp: 295, time: 1150, heal: 160, rawName: "Raw Razorjaw Meat" },
  { id: "abyssal_angler", name: "Abyssal Angler", level: 118, xp: 340, time: 1300, heal: 180 },
  { id: "relicfin", name: "Relicfin", level: 124, xp: 420, time: 1450, heal: 250 },
  { id: "gravemaw", name: "Gravemaw", level: 128, xp: 490, time: 1600, heal: 280 },
];

const heals = {
  "Cooked Minnow": 5,
  "Cooked Chicken": 8,
  "Cooked Perch": 8,
  "Cooked Salmon": 11,
  "Cooked Carp": 14,
  "Cooked Scorpion Meat": 18,
  "Cooked Pike": 22,
  "Cooked Young Dragon Meat": 24,
  "Cooked Eel": 30,
  "Cooked Barracuda": 40,
  "Cooked Small Dragon Meat": 36,
  "Cooked Sea Snake": 55,
  "Cooked Dragon Meat": 48,
  "Cooked Anglerfish": 70,
  "Cooked Octopus": 90,
  "Cooked Frost Dragon Meat": 115,
  "Cooked Frozen Tuna": 125,
  "Cooked Deepfin": 145,
  "Cooked Razorjaw": 160,
  "Cooked Abyssal Angler": 180,
  "Cooked Relicfin": 250,
  "Cooked Gravemaw": 280,
  "Chocolate Chunks": 40,
  "Heart Slime Jelly": 20,
  "Easter Chocolate Egg": 100,
  Fries: 30,
  Hotdog: 60,
  Hamburger: 100,
  "Maple Syrup": 45,
  "Nanaimo Bar": 80,
  Poutine: 140,
  "Candy Apple": 40,
  "Pumpkin Pie": 90,
  "Ghost Cake": 140,
};

export type FoodName = keyof typeof heals;

/** Hit points that one of a food restores. Whatever stands here is food. */
export const FOOD_HEALS: Readonly<Record<string, number>> = heals;
