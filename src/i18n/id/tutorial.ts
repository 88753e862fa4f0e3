/*
 * Provides the Indonesian text of the guided introduction, keyed by the English instruction. The
 * entries follow the player from mining copper through smithing a blade and equipping it, then
 * fishing and cooking, to the first fight. Instructions to tap something alternate with waiting
 * messages for the action in progress. Bold tags inside the strings mark the names the player has
 * to find on screen.
 */
import type { Language } from "../../core/text";

/**
 * The bold words name things on screen, so they should agree with the labels used elsewhere:
 * <b>Ayam</b> matches the Indonesian name of Chicken in the monster table, and a label that drifts
 * apart leaves the player looking for a word that is not there. Item and node names such as Copper
 * Vein, Copper Bar and Minnow stay in English, while skills are translated, for example Mining as
 * Menambang. Keep the tags paired in each value, since they are part of the string. The smithing
 * step states level 3 in two consecutive entries, in key and value alike, so a different threshold
 * touches both.
 */
export default {
  tutorial: {
    "Let's learn the basics. Tap <b>Skills</b> to see what you can train.":
      "Kita mulai dari dasar. Ketuk <b>Skill</b> untuk melihat apa saja yang bisa kamu latih.",
    "Open <b>Mining</b>.": "Buka <b>Menambang</b>.",
    "Tap <b>Copper Vein</b> to start mining. Grab at least one Copper Ore.":
      "Ketuk <b>Copper Vein</b> untuk mulai menambang. Ambil setidaknya satu Copper Ore.",
    "Mining Copper Ore... just wait a moment.": "Menambang Copper Ore... tunggu sebentar.",
    "Nice! Tap <b>Skills</b> to head back.": "Bagus! Ketuk <b>Skill</b> untuk kembali.",
    "Open <b>Smithing</b>.": "Buka <b>Menempa</b>.",
    "Tap <b>Copper Bar</b>, then <b>Craft</b>. Each bar levels up your Smithing.":
      "Ketuk <b>Copper Bar</b>, lalu <b>Buat</b>. Setiap batangan menaikkan level Menempa-mu.",
    "Smithing Copper Bars... keep going until Smithing hits level 3.":
      "Menempa Copper Bar... teruskan sampai Menempa mencapai level 3.",
    "Level 3! Now tap <b>Copper Blade</b>, then <b>Craft</b>, to forge a weapon.":
      "Level 3! Sekarang ketuk <b>Copper Blade</b>, lalu <b>Buat</b>, untuk menempa senjata.",
    "Forging your Copper Blade...": "Menempa Copper Blade-mu...",
    "Open your <b>Items</b>.": "Buka <b>Item</b>-mu.",
    "Tap <b>Melee</b> to auto-equip your best melee gear.":
      "Ketuk <b>Melee</b> untuk otomatis memakai perlengkapan melee terbaikmu.",
    "Now some food for battle. Tap <b>Skills</b>.": "Sekarang bekal untuk bertarung. Ketuk <b>Skill</b>.",
    "Open <b>Fishing</b>.": "Buka <b>Memancing</b>.",
    "Tap <b>Minnow</b> to catch a Raw Minnow.": "Ketuk <b>Minnow</b> untuk menangkap Raw Minnow.",
    "Fishing... wait for a Raw Minnow.": "Memancing... tunggu Raw Minnow.",
    "Tap <b>Skills</b> again.": "Ketuk <b>Skill</b> lagi.",
    "Open <b>Cooking</b>.": "Buka <b>Memasak</b>.",
    "Cook your <b>Minnow</b> into food you can eat in combat.":
      "Masak <b>Minnow</b>-mu jadi makanan yang bisa dimakan saat bertempur.",
    "Cooking your Minnow...": "Memasak Minnow-mu...",
    "You start in <b>Verdant Meadows</b>. Head to <b>Combat</b> to fight its monsters.":
      "Kamu mulai di <b>Padang Hijau</b>. Buka <b>Tempur</b> untuk melawan monsternya.",
    "Pick the <b>Chicken</b> to face it.": "Pilih <b>Ayam</b> untuk melawannya.",
    "Tap <b>Fight</b> and you're on your way. Good luck!":
      "Ketuk <b>Bertarung</b> dan kamu siap jalan. Semoga berhasil!",
  },
} satisfies Partial<Language>;
