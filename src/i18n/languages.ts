import { events } from "../core/events";
import { SAVE_KEY, saveState } from "../core/save";
import { render } from "../core/screen";
import { storedText } from "../core/storage";
import { curLang, isLang, type Lang, type Language, useLanguage } from "../core/text";
import { after, cancel } from "../core/timers";

type Translated = Exclude<Lang, "en">;

/** Every language has a folder, which is fetched when the language is first needed: nobody carries the nine others. */
export const LANGUAGES: Readonly<Record<Translated, () => Promise<{ default: Partial<Language> }>>> = {
  fr: () => import("./fr"),
  de: () => import("./de"),
  pt: () => import("./pt"),
  es: () => import("./es"),
  it: () => import("./it"),
  pl: () => import("./pl"),
  ko: () => import("./ko"),
  id: () => import("./id"),
  ru: () => import("./ru"),
  zh: () => import("./zh"),
};

const ASK_AGAIN_MS = 10_000;

const loading = new Map<Lang, Promise<void>>();
let askAgain: number | null = null;

async function fetchLanguage(code: Translated): Promise<void> {
  try {
    useLanguage(code, (await LANGUAGES[code]()).default);
  } catch (error) {
    // The game goes on in English meanwhile.
    console.warn("Could not load the language", code, error);
    loading.delete(code);
    cancel(askAgain);
    askAgain = after(ASK_AGAIN_MS, loadLanguage);
    return;
  }
  if (code !== curLang()) return;
  events.languageChanged.emit();
  if (saveState.startupDone) render();
}

/** Has the texts of a language in place when it is done. */
export async function loadLanguage(code: Lang = curLang()): Promise<void> {
  if (code === "en") return;
  if (!loading.has(code)) loading.set(code, fetchLanguage(code));
  await loading.get(code);
}

/** The language of the record on this device, while nobody has read it yet. */
export function storedLang(): Lang {
  const code = /"lang":"(\w+)"/.exec(storedText(SAVE_KEY) ?? "")?.[1] ?? "en";
  return isLang(code) ? code : "en";
}
