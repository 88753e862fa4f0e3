import type { Language } from "../../core/text";

export default {
  tutorial: {
    "Open <b>Mining</b>.": "Buka <b>Menambang</b>.",
    "Mining Copper Ore... just wait a moment.": "Menambang Copper Ore... tunggu sebentar.",
    "Tap <b>Minnow</b> to catch a Raw Minnow.": "Ketuk <b>Minnow</b> untuk menangkap Raw Minnow.",
    "Pick the <b>Chicken</b> to face it.": "Pilih <b>Ayam</b> untuk melawannya.",
    "Tap <b>Fight</b> and you're on your way. Good luck!":
      "Ketuk <b>Bertarung</b> dan kamu siap jalan. Semoga berhasil!",
  },
} satisfies Partial<Language>;
