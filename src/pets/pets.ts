import { BOSS_PETS, EVENT_PETS, MONSTER_PETS, type PetDef, SKILL_PETS } from "../content/pets";
import type { SkillId } from "../core/types";

const MUTATION = "Something altered it along the way...";

const pets = new Map<string, PetDef>();
for (const pet of BOSS_PETS) {
  if (!pet.recolor) continue;
  const { name, icon, desc = MUTATION } = pet.recolor;
  const second = `<br><i style="color:#a855f7">${desc}</i>`;
  pets.set(name, { ...pet, name, icon, desc: pet.desc + second, isRecolor: true });
}
for (const pet of [...EVENT_PETS, ...BOSS_PETS, ...SKILL_PETS, ...MONSTER_PETS]) pets.set(pet.name, pet);

/** A pet by its name, mutated variants of boss pets included. */
export const getPetDef = (name: string): PetDef | undefined => pets.get(name);

/** The pet that training a skill may find; combat skills have none. */
export const SKILL_PET_BY_SKILL: Readonly<Partial<Record<SkillId, string>>> = Object.fromEntries(
  SKILL_PETS.map((pet) => [pet.skill, pet.name]),
);
