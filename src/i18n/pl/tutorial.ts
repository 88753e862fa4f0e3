/*
 * Supplies the Polish text for the guided first session, which leads the player from mining to
 * smithing, gear, food and a first fight. The table is plain data with no logic: the full English
 * sentence is the key and the Polish sentence is the value. A lookup by English text therefore
 * succeeds only if the wording, punctuation and <b> tags match the key exactly. The type import is
 * erased on compilation, so the module has no runtime dependencies.
 */
import type { Language } from "../../core/text";

/**
 * Bold words name what the player has to tap, so each should read the same as the label on screen.
 * Polish nouns change with case, and some sentences avoid this by putting a common noun first: in
 * "przeciwnika <b>Kurczak</b>" and "zakładki <b>Walka</b>" the first word takes the ending and the
 * label keeps its basic form. Copper Vein, Copper Ore and Minnow stay in English inside Polish
 * sentences, while skills, tabs and the first zone are translated. The level 3 target is written
 * into two entries and has to change in both keys and both values.
 */
export default {
  tutorial: {
    "Let's learn the basics. Tap <b>Skills</b> to see what you can train.":
      "Zacznijmy od podstaw. Dotknij <b>Zdolności</b>, by zobaczyć, co możesz ćwiczyć.",
    "Open <b>Mining</b>.": "Otwórz <b>Górnictwo</b>.",
    "Tap <b>Copper Vein</b> to start mining. Grab at least one Copper Ore.":
      "Dotknij <b>Copper Vein</b>, by zacząć kopać. Zdobądź co najmniej jedną Copper Ore.",
    "Mining Copper Ore... just wait a moment.": "Wydobywasz Copper Ore... chwilę poczekaj.",
    "Nice! Tap <b>Skills</b> to head back.": "Dobrze! Dotknij <b>Zdolności</b>, by wrócić.",
    "Open <b>Smithing</b>.": "Otwórz <b>Kowalstwo</b>.",
    "Tap <b>Copper Bar</b>, then <b>Craft</b>. Each bar levels up your Smithing.":
      "Dotknij <b>Copper Bar</b>, a potem <b>Wytwórz</b>. Każda sztaba rozwija twoje Kowalstwo.",
    "Smithing Copper Bars... keep going until Smithing hits level 3.":
      "Wykuwasz Copper Bars... nie przerywaj, aż Kowalstwo osiągnie poziom 3.",
    "Level 3! Now tap <b>Copper Blade</b>, then <b>Craft</b>, to forge a weapon.":
      "Poziom 3! Teraz dotknij <b>Copper Blade</b>, a potem <b>Wytwórz</b>, by wykuć broń.",
    "Forging your Copper Blade...": "Wykuwasz Copper Blade...",
    "Open your <b>Items</b>.": "Otwórz <b>Ekwipunek</b>.",
    "Tap <b>Melee</b> to auto-equip your best melee gear.":
      "Dotknij <b>Wręcz</b>, by założyć najlepszy ekwipunek do walki wręcz.",
    "Now some food for battle. Tap <b>Skills</b>.": "Teraz prowiant na drogę. Dotknij <b>Zdolności</b>.",
    "Open <b>Fishing</b>.": "Otwórz <b>Wędkarstwo</b>.",
    "Tap <b>Minnow</b> to catch a Raw Minnow.": "Dotknij <b>Minnow</b>, by złowić Raw Minnow.",
    "Fishing... wait for a Raw Minnow.": "Łowisz... poczekaj na Raw Minnow.",
    "Tap <b>Skills</b> again.": "Dotknij jeszcze raz <b>Zdolności</b>.",
    "Open <b>Cooking</b>.": "Otwórz <b>Gotowanie</b>.",
    "Cook your <b>Minnow</b> into food you can eat in combat.": "Upiecz <b>Minnow</b>, by mieć co jeść w walce.",
    "Cooking your Minnow...": "Pieczesz Minnow...",
    "You start in <b>Verdant Meadows</b>. Head to <b>Combat</b> to fight its monsters.":
      "Zaczynasz w strefie <b>Zielone Łąki</b>. Przejdź do zakładki <b>Walka</b>, by zmierzyć się z tamtejszymi potworami.",
    "Pick the <b>Chicken</b> to face it.": "Wybierz przeciwnika <b>Kurczak</b>, by z nim zawalczyć.",
    "Tap <b>Fight</b> and you're on your way. Good luck!": "Dotknij <b>Walcz</b> i ruszasz. Powodzenia!",
  },
} satisfies Partial<Language>;
