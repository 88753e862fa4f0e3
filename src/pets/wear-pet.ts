import type { PetDef } from "../content/pets";
import { events } from "../core/events";
import { game } from "../core/game";
import { addItem, countOf, takeItem } from "../core/holdings";
import { saveGame } from "../core/save";
import { render } from "../core/screen";
import type { SkillId } from "../core/types";
import { getPetDef } from "./pets";
import { wornPet } from "./worn-pet";

/** Puts the worn pet, if any, back into the bag and another one, or none, in its place. */
function change(name: string | null): void {
  if (game.equip.pet) addItem(game.equip.pet);
  if (name) takeItem(name);
  game.equip.pet = name;
  events.productionBonusChanged.emit();
  saveGame();
  render();
}

export function equipPet(name: string): void {
  if (game.equip.pet !== name && countOf(name) > 0) change(name);
}

export function unequipPet(): void {
  if (game.equip.pet) change(null);
}

const byName = (a: PetDef, b: PetDef): number => a.name.localeCompare(b.name, "en");

/** The pets in the bag. */
export const _getOwnedPets = (): PetDef[] =>
  Object.keys(game.inv)
    .filter((name) => countOf(name) > 0)
    .flatMap((name) => getPetDef(name) ?? [])
    .sort(byName);

// ---- families: pets that differ in looks only

export interface PetFamily {
  members: PetDef[];
  /** The member that stands for all: the worn one, else a favourite. */
  shown: PetDef;
  favorite: boolean;
}

const _petFamilyKey = ({ bonus, skill }: PetDef): string =>
  `${JSON.stringify(Object.entries(bonus).sort())}|${skill ?? ""}`;

const isFavorite = ({ name }: PetDef): boolean => (game.favoritePets ?? []).includes(name);

/** The families with a pet in the bag. Those that serve the skill come first. */
export function petFamilies(skill: SkillId | null): PetFamily[] {
  const groups = new Map<string, PetDef[]>();
  for (const pet of _getOwnedPets()) {
    const key = _petFamilyKey(pet);
    groups.set(key, [...(groups.get(key) ?? []), pet]);
  }
  const worn = wornPet();
  const wornWith = worn && groups.get(_petFamilyKey(worn));
  if (wornWith && !wornWith.includes(worn)) wornWith.push(worn);
  const serves = ({ members }: PetFamily): boolean => skill !== null && members.some((pet) => pet.skill === skill);
  return [...groups.values()]
    .flatMap((members): PetFamily[] => {
      const [first] = members.sort(byName);
      const shown = members.find((pet) => pet === worn) ?? members.find(isFavorite) ?? first;
      return shown ? [{ members, shown, favorite: members.some(isFavorite) }] : [];
    })
    .sort((a, b) => Number(serves(b)) - Number(serves(a)) || byName(a.shown, b.shown));
}

/** Takes every member off the favourites, or puts the shown one there. */
export function toggleFavoriteFamily({ members, shown, favorite }: PetFamily): void {
  const others = (game.favoritePets ?? []).filter((name) => !members.some((pet) => pet.name === name));
  game.favoritePets = favorite ? others : [...others, shown.name];
  saveGame();
}
