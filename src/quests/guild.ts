import type { CombatStyle } from "../core/types";

/** What the guild's board shows; never saved. */
export const guild = {
  guildSubTab: "daily" as "daily" | "weekly" | "questlines",
  /** The questlines are sorted by what they train. */
  _qlTab: "general" as "general" | CombatStyle,
};
