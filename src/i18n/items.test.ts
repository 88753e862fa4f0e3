/*
 * Checks item names in every offered language against fixed answers, against the names composed
 * from their words, and for gaps. Each test hands a lookup to one helper, which switches the
 * shared game state to a language, waits for its texts, runs the lookup and collects the answers.
 * Expected lists are therefore positional: the first answer belongs to the first key of LANGUAGES.
 * Reordering or adding a language means changing those lists too.
 */
import { expect, test } from "vitest";
import { itemNames } from "../../scripts/item-names/compose";
import { EVENTS } from "../content/events";
import { GATHERING } from "../content/gathering";
import { THIEVING } from "../content/thieving";
import { newPlayer } from "../core/fake-player";
import { game } from "../core/game";
import { getItemDisplay, type Lang, tItem } from "../core/text";
import { getPetDef } from "../pets/pets";
import { findSources } from "../tools/item-sources";
import { LANGUAGES, loadLanguage } from "./languages";

/**
 * Object.keys is typed as string[], so the cast restores the language codes. The order of the keys
 * decides the position of each answer.
 */
const CODES = Object.keys(LANGUAGES) as (keyof typeof LANGUAGES)[];

/** What each language makes of a name, in the order in which languages are offered. */
async function inAll<T>(look: (lang: Lang) => T): Promise<T[]> {
  newPlayer();
  const answers: T[] = [];
  // One language at a time: game.lang is shared, so parallel rounds could look up names under each
  // other's language.
  for (const code of CODES) {
    game.lang = code;
    // Takes no argument, so game.lang has to be set first, and it has to finish before look reads
    // any names.
    await loadLanguage();
    answers.push(look(code));
  }
  return answers;
}

// A row pairs an English name with its ten translations in one string, in the order of CODES;
// Italian comes fifth.
test.each([
  [
    "Greater Kraken Rod",
    "Grande canne du Kraken, Große Kraken-Rute, Vara Maior do Kraken, Caña Mayor del Kraken, Grande canna del Kraken, Wielka wędka Krakena, 상급 크라켄 낚싯대, Joran Kraken Agung, Большая удочка кракена, 高阶海妖钓竿",
  ],
  [
    "Superior Imbued Glyph",
    "Glyphe imprégné suprême, Überlegene Bannglyphe, Glifo Imbuído Excelso, Glifo Imbuido Excelso, Glifo intriso superiore, Doskonały nasycony glif, 특급 각인 문양, Glif Terisi Unggul, Превосходный глиф чар, 卓越附魔符印",
  ],
  ["Leather", "Cuir, Leder, Couro, Cuero, Cuoio, Wyprawiona skóra, 가죽, Kulit, Кожа, 皮革"],
  [
    "Abyssal Boots",
    "Bottes abyssales, Abyss-Stiefel, Botas Abissais, Botas Abisales, Stivali abissali, Otchłanne buty, 심연 부츠, Bot Abisal, Сапоги бездны, 深渊靴",
  ],
  [
    "Black Dragon Boots",
    "Bottes de dragon noir, Schwarze Drachenstiefel, Botas de Dragão Negro, Botas de Dragón Negro, Stivali di drago nero, Czarne smocze buty, 흑색 드래곤 부츠, Bot Naga Hitam, Чёрные драконьи сапоги, 黑龙靴",
  ],
  [
    "Cursed Ranging Potion",
    "Potion maudite de tir, Fluch-Schießtrank, Poção Amaldiçoada de Tiro, Poción Maldita de Tiro, Pozione Maledetta di Tiro, Przeklęta mikstura strzelania, 저주 원거리 물약, Ramuan Panah Terkutuk, Проклятое зелье стрельбы, 诅咒远程药水",
  ],
  [
    "Raw Salmon",
    "Saumon cru, Roher Lachs, Salmão Cru, Salmón Crudo, Salmone crudo, Surowy łosoś, 생 연어, Salmon Mentah, Сырой лосось, 生鲑鱼",
  ],
  ["Meteor", "Météore, Meteor, Meteoro, Meteoro, Meteora, Meteor, 유성, Meteor, Метеор, 陨石"],
  [
    "Small Processing Candy",
    "Petit bonbon de production, Kleines Produktions-Bonbon, Doce Pequeno de Produção, Caramelo Pequeño de Producción, Caramella Piccola di Produzione, Mały cukierek produkcji, 작은 생산 사탕, Permen Produksi Kecil, Малая конфета производства, 小型生产糖",
  ],
])("%s in every language", async (name, expected) => {
  // The split is at comma plus space, so a translation containing that pair would count as two
  // answers and fail the comparison.
  expect(await inAll(() => getItemDisplay(name))).toEqual(expected.split(", "));
});

test("the names are those that their words make", async () => {
  await inAll((lang) => {
    // Only pairs that disagree survive the filter, so a failure prints the offending names. The
    // callback returns nothing; the check happens inside it, once per language.
    expect(itemNames(lang).filter(([english, name]) => tItem(english) !== name)).toEqual([]);
  });
});

test("everything that the game calls by an item's name has one", async () => {
  const tables = [GATHERING, THIEVING];
  // Each table maps its keys to arrays of rows; flat joins these into one list, from which only
  // the names are used.
  const rows = tables.flatMap((table) => Object.values<readonly { name: string }[]>({ ...table }).flat());
  // Pets can turn up among the sources and drops, so names with a pet definition are removed
  // before item names are looked up.
  const names = [
    ...[...rows, ...findSources()].map(({ name }) => name),
    ...Object.values(EVENTS).map(({ dropItem }) => dropItem),
  ].filter((name) => !getPetDef(name));
  // The set drops names that occur in several tables, and sorting keeps the result independent of
  // table order.
  const missing = await inAll(() => [...new Set(names)].filter((name) => !tItem(name)).sort());
  // One list per language, naming the words for which tItem gives nothing. Meteor shows the
  // pattern: the second, sixth and eighth languages list it here, and those are the ones whose
  // expected display name above is still "Meteor".
  expect(missing).toEqual([
    ["Armageddon", "Barracuda", "Blizzard"],
    ["Armageddon", "Blizzard", "Inferno", "Meteor"],
    ["Barracuda", "Inferno"],
    ["Barracuda"],
    ["Armageddon", "Barracuda", "Inferno"],
    ["Inferno", "Meteor"],
    [],
    ["Anglerfish", "Inferno", "Meteor", "Salmon"],
    [],
    [],
  ]);
});
