import { expect, test } from "vitest";
import { LORE } from "../content/lore";
import { MONSTERS } from "../content/monsters";
import { BOSS_PETS, EVENT_PETS, MONSTER_PETS } from "../content/pets";
import { PRAYERS, TOME_UNLOCKED_PRAYERS } from "../content/prayers";
import { SEASONS, WEATHERS } from "../content/weather";
import { SKILL_BOSSES, WORLD_BOSS } from "../content/weekly-bosses";
import { RARITIES } from "../core/rarity";
import type { Language } from "../core/text";
import { LANGUAGES } from "./languages";

const sources = Object.entries(
  import.meta.glob<string>(["../**/*.ts", "!../**/*.test.ts"], { query: "?raw", import: "default", eager: true }),
);
const code = sources.flatMap(([file, text]) => (file.startsWith("./") ? [] : text)).join("\n");
const keysOf = (table: string): string[] =>
  [...(sources.find(([file]) => file === `./keys/${table}.ts`)?.[1] ?? "").matchAll(/^ +\| (["'])(.*)\1;?$/gm)].map(
    ([, , key]) => key ?? "",
  );

/** The texts that stand in the code as the argument of a lookup. */
const givenTo = (lookup: string): string[] =>
  [...code.matchAll(new RegExp(`\\b${lookup}\\(\\s*"((?:[^"\\\\]|\\\\.)+)"`, "g"))].map(([, text]) => text ?? "");

const names = (rows: readonly { name: string }[]): string[] => rows.map(({ name }) => name);
const skies = [...Object.values(SEASONS), ...Object.values(WEATHERS)];
const pets = [...EVENT_PETS, ...BOSS_PETS, ...MONSTER_PETS];

/** What the screens ask for, table by table. */
const ASKED: Partial<Record<keyof Language, readonly string[]>> = {
  interface: keysOf("interface"),
  notices: keysOf("notices"),
  quests: keysOf("quests"),
  places: keysOf("places"),
  monsters: names([...Object.values(MONSTERS).flat(), ...SKILL_BOSSES, WORLD_BOSS]),
  rarities: names(RARITIES),
  prayers: names([...PRAYERS, ...TOME_UNLOCKED_PRAYERS]),
  weather: skies.flatMap(({ name, desc }) => [name, desc]),
  bonusLines: [...PRAYERS, ...TOME_UNLOCKED_PRAYERS, ...pets].map(({ desc }) => desc),
  petTexts: [...givenTo("tPet"), ...[...BOSS_PETS, ...MONSTER_PETS].map(({ lore }) => lore)],
  offline: givenTo("tOff"),
  hud: givenTo("tHud"),
  styles: givenTo("tStyle"),
};

/** The three bosses of skills have pets whose lines stay English in every language. */
const ENGLISH = new Set(
  names(SKILL_BOSSES).flatMap((boss) => BOSS_PETS.filter((pet) => pet.name === `${boss} Pet`).map((pet) => pet.desc)),
);

test.each(Object.entries(LANGUAGES))("%s has every text that a screen asks for", async (_, load) => {
  const texts = (await load()).default;
  const missing = Object.entries(ASKED).flatMap(([table, keys]) => {
    const own = (texts[table as keyof Language] ?? {}) as Readonly<Record<string, string>>;
    return keys.filter((key) => !own[key] && !ENGLISH.has(key)).map((key) => `${table}: ${key}`);
  });
  for (const { id, paras } of LORE)
    for (const i of paras.keys()) if (!texts.lore?.[id]?.paras?.[i]) missing.push(`lore: ${id}, paragraph ${i + 1}`);
  expect(missing).toEqual([]);
});

test("all languages have the same texts in the tables that only some screens know", async () => {
  const all = await Promise.all(Object.values(LANGUAGES).map(async (load) => (await load()).default));
  const differ = (
    ["skills", "tags", "slots", "stats", "styles", "hud", "offline", "tutorial", "petNames", "petTexts"] as const
  ).filter(
    (table) =>
      new Set(
        all.map((texts) =>
          Object.keys(texts[table] ?? {})
            .sort()
            .join("\n"),
        ),
      ).size > 1,
  );
  expect(differ).toEqual([]);
});
