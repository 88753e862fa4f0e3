import type { Part } from "../../core/text";

/** The particle "to" after a Korean word: 로 after a vowel or ㄹ, 으로 after any other final consonant. */
export function _koRo(word: Part): "로" | "으로" {
  const syllable = String(word).slice(-1).charCodeAt(0) - FIRST_SYLLABLE;
  if (!(syllable >= 0 && syllable < SYLLABLES)) return "로";
  const final = syllable % FINALS;
  return final === 0 || final === FINAL_RIEUL ? "로" : "으로";
}

const FIRST_SYLLABLE = 0xac00;
const SYLLABLES = 11172;
/** Every pair of first consonant and vowel has 28 syllables in a row, one without a final consonant and one for each. */
const FINALS = 28;
const FINAL_RIEUL = 8;
