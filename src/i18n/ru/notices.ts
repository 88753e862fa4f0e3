/*
 * Maps the English text of notices to Russian, among them those about signing in, cloud saves,
 * lost connections and weekly attempts. The whole English text is the key, with its punctuation
 * and blanks, so a new wording where a notice is raised needs the same new key here.
 */
import type { Language } from "../../core/text";

/**
 * A key such as "Sign-in failed: " ends in a blank to leave room for a detail behind it, and
 * stands apart from "Sign-in failed" without one. Its translation has to end in a blank too, or
 * texts.test.ts reports "other blanks at the ends". That test also turns down line breaks,
 * no-break spaces and the single ellipsis character, so dots are typed one by one and ordinary
 * spaces are used.
 */
export default {
  notices: {
    "Signed in": "Вход выполнен",
    "Sign-in failed": "Не удалось войти",
    "Sign-in failed: ": "Не удалось войти: ",
    "Signed out": "Вы вышли из аккаунта",
    "Sign-out error: ": "Ошибка при выходе: ",
    "Sign in to save to cloud": "Войдите, чтобы сохранять в облако",
    "Please sign in first": "Сначала войдите",
    "Cloud not ready yet - your progress is saved on this device":
      "Облако ещё не готово - прогресс сохранён на этом устройстве",
    "WARNING: Auto-sync was disabled because your local save had more XP than cloud. Saving now will OVERWRITE your cloud save. Are you sure you want to continue?":
      "ВНИМАНИЕ: автосохранение в облако отключено, потому что на устройстве XP больше, чем в облаке. Если сохранить сейчас, запись в облаке будет ПЕРЕПИСАНА. Вы точно хотите продолжить?",
    "Saved to cloud!": "Сохранено в облако!",
    "Cloud save failed: ": "Не удалось сохранить в облако: ",
    "Cloud save loaded!": "Загружено из облака!",
    "No cloud save found": "В облаке нет сохранения",
    "Error loading cloud save: ": "Не удалось загрузить из облака: ",
    "Cloud auto-sync re-enabled": "Автосохранение в облако снова включено",
    "Could not connect. Offline progress is safe and will arrive once you reconnect":
      "Нет соединения. Прогресс за время без вас цел и придёт, как только вы будете в сети",
    "Still offline - check your connection": "Всё ещё нет сети - проверьте соединение",
    "Could not reach the server. Try again in a moment.": "Сервер не отвечает. Попробуйте чуть позже.",
    "Waiting for the server clock. Try again in a moment.": "Ждём часы сервера. Попробуйте чуть позже.",
    "Game reset": "Игра начата заново",
    "Cloud save failed: permission denied. Check the cloud database's access rules.":
      "Не удалось сохранить в облако: нет доступа. Проверьте правила доступа к облачной базе данных.",
    "Your attempt was reserved after all. Start it when you are ready.":
      "Попытка всё же осталась за вами. Начинайте, когда будете готовы.",
    "No attempts left this week.": "На этой неделе попыток не осталось.",
    "Ashlyn overwhelmed you. Your damage still counts.": "Эшлин одолела вас. Ваш урон засчитан.",
    "Attempt complete.": "Попытка завершена.",
    "Attempt ended.": "Попытка прервана.",
  },
} satisfies Partial<Language>;
