import { VERSION } from "./version";

export interface Release {
  /** Whole numbers below 10,000, joined by dots. */
  version: string;
  date: string;
  /** What players notice, one to a few sentences each. */
  changes: readonly string[];
}

/** All releases, newest first. They are long and seldom read, so only what shows them may import this file, and late. */
export const CHANGELOGS: readonly Release[] = [
  {
    version: VERSION,
    date: "March 2, 2026",
    changes: [
      "Quillfen opens its gates. Sign in, choose your language and take your first steps in the meadows.",
      "Your progress is saved on this device and with your account.",
    ],
  },
];
