import type { Translations } from "../core/text";

/** The tabs, and the texts of the fight button and of a skill that can rise no further. */
export const labels = {
  nav: {
    fr: { Skills: "Talents", Combat: "Combat", Items: "Objets", Map: "Carte", Tools: "Outils", Account: "Compte" },
    de: { Skills: "Skills", Combat: "Kampf", Items: "Inventar", Map: "Karte", Tools: "Extras", Account: "Konto" },
    pt: { Skills: "Perícias", Combat: "Combate", Items: "Itens", Map: "Mapa", Tools: "Extras", Account: "Conta" },
    es: { Skills: "Destrezas", Combat: "Combate", Items: "Objetos", Map: "Mapa", Tools: "Extras", Account: "Cuenta" },
    it: { Skills: "Abilità", Combat: "Combatti", Items: "Oggetti", Map: "Mappa", Tools: "Utilità", Account: "Account" },
    pl: { Skills: "Zdolności", Combat: "Walka", Items: "Ekwipunek", Map: "Mapa", Tools: "Dodatki", Account: "Konto" },
    ko: { Skills: "스킬", Combat: "전투", Items: "아이템", Map: "지도", Tools: "도구", Account: "계정" },
    id: { Skills: "Skill", Combat: "Tempur", Items: "Item", Map: "Peta", Tools: "Alat", Account: "Akun" },
    ru: { Skills: "Навыки", Combat: "Бой", Items: "Предметы", Map: "Карта", Tools: "Справка", Account: "Аккаунт" },
    zh: { Skills: "技能", Combat: "战斗", Items: "物品", Map: "地图", Tools: "工具", Account: "账号" },
  },
  ui: {
    fr: { Fight: "Combattre", "Fighting...": "En combat...", "Max Level": "Niveau max" },
    de: { Fight: "Kämpfen", "Fighting...": "Im Kampf...", "Max Level": "Max. Stufe" },
    pt: { Fight: "Lutar", "Fighting...": "Lutando...", "Max Level": "Nível máximo" },
    es: { Fight: "Luchar", "Fighting...": "Luchando...", "Max Level": "Nivel máx." },
    it: { Fight: "Combatti", "Fighting...": "In combattimento...", "Max Level": "Livello Massimo" },
    pl: { Fight: "Walcz", "Fighting...": "Walka...", "Max Level": "Maks. poziom" },
    ko: { Fight: "싸우기", "Fighting...": "전투 중...", "Max Level": "최대 레벨" },
    id: { Fight: "Bertarung", "Fighting...": "Bertarung...", "Max Level": "Level Maks" },
    ru: { Fight: "В бой", "Fighting...": "Бой идёт...", "Max Level": "Макс. уровень" },
    zh: { Fight: "开战", "Fighting...": "战斗中...", "Max Level": "满级" },
  },
} satisfies Partial<Translations>;
