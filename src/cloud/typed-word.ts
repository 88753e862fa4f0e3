import "./typed-word.css";
import { html, type Markup } from "../core/markup";
import { typed } from "../core/taps";

/** Lets a button be tapped only while a field holds exactly this word. */
function checkWord(buttonId: string, word: string, text: string): void {
  const button = document.getElementById(buttonId) as HTMLButtonElement | null;
  if (button) button.disabled = text !== word;
}

/** What a field holds; null where there is none. */
export const fieldText = (id: string): string | null => {
  const field = document.getElementById(id);
  return field instanceof HTMLInputElement ? field.value : null;
};

/** A field for a word that has to be typed before something can't be undone. */
export const wordField = (id: string, buttonId: string, word: string): Markup => html`
  <input class="typed-word" id="${id}" type="text" placeholder="${`Type "${word}" to confirm`}" autocomplete="off"
    autocapitalize="characters" autocorrect="off" spellcheck="false" ${typed(checkWord, buttonId, word)}>`;
