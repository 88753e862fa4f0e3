import { fight } from "../core/fight";
import { game } from "../core/game";
import { countOf, totalOf } from "../core/holdings";
import { getLevel } from "../core/levels";
import { screen } from "../core/screen";
import type { SkillId, TabId } from "../core/types";
import { gearChoice } from "../gear/best-gear";

export interface TutorialStep {
  /** Holds bold words; the key of its translation. */
  text: string;
  /** The control that the player should use, if it is on the screen. */
  find(): Element | null;
  done(): boolean;
  /** Shown while the step's own action runs; the light is on the status banner then. */
  waitText?: string;
  action?: { skill: SkillId; name: string };
  /** The control inside an open dialog. */
  modalFind?(): Element | null;
  /** The step picks a tile of the skills overview. */
  grid?: boolean;
  scroll?: boolean;
}

const find = (selector: string) => (): Element | null => document.querySelector(selector);
const navButton = (tab: TabId) => find(`.nav-btn[data-tab="${tab}"]`);
const tile = (skill: SkillId) => find(`.skill-tile[data-skill="${skill}"]`);

/** The first row of a list whose tap names this thing. */
const named = (rows: string, name: string) => (): Element | null =>
  [...document.querySelectorAll(rows)].find(
    (row) =>
      row.getAttribute("data-tap")?.includes(`'${name}'`) ?? row.querySelector(`[data-tap*="'${name}'"]`) !== null,
  ) ?? null;
const _tutRecipe = (name: string) => named(".recipe-item", name);
const _tutMonster = (id: string) => named(".monster-item", id);
/** Another recipe would use up what the step needs. */
const craftButton = (name: string) => named('[data-tut="recipe-craft"]', name);

/** Whether an item is held, in any tier, or worn. */
const _tutOwns = (name: string): boolean => totalOf(name) > 0 || Object.values(game.equip).includes(name);

const onOverview = (): boolean => screen.currentTab === "skills" && !screen.currentSkill;
const onSkill = (skill: SkillId) => (): boolean => screen.currentTab === "skills" && screen.currentSkill === skill;
const onTab = (tab: TabId) => (): boolean => screen.currentTab === tab;

export const TUTORIAL_STEPS: readonly TutorialStep[] = [
  {
    text: "Let's learn the basics. Tap <b>Skills</b> to see what you can train.",
    find: navButton("skills"),
    done: onOverview,
  },
  { text: "Open <b>Mining</b>.", find: tile("mining"), grid: true, scroll: true, done: onSkill("mining") },
  {
    text: "Tap <b>Copper Vein</b> to start mining. Grab at least one Copper Ore.",
    waitText: "Mining Copper Ore... just wait a moment.",
    action: { skill: "mining", name: "Copper Vein" },
    find: _tutRecipe("Copper Vein"),
    scroll: true,
    done: () => countOf("Copper Ore") >= 9, // a new player starts with eight
  },
  { text: "Nice! Tap <b>Skills</b> to head back.", find: navButton("skills"), done: onOverview },
  { text: "Open <b>Smithing</b>.", find: tile("smithing"), grid: true, scroll: true, done: onSkill("smithing") },
  {
    text: "Tap <b>Copper Bar</b>, then <b>Craft</b>. Each bar levels up your Smithing.",
    waitText: "Smithing Copper Bars... keep going until Smithing hits level 3.",
    action: { skill: "smithing", name: "Copper Bar" },
    find: _tutRecipe("Copper Bar"),
    modalFind: craftButton("Copper Bar"),
    scroll: true,
    done: () => getLevel(game.skills.smithing) >= 3,
  },
  {
    text: "Level 3! Now tap <b>Copper Blade</b>, then <b>Craft</b>, to forge a weapon.",
    waitText: "Forging your Copper Blade...",
    action: { skill: "smithing", name: "Copper Blade" },
    find: _tutRecipe("Copper Blade"),
    modalFind: craftButton("Copper Blade"),
    scroll: true,
    done: () => _tutOwns("Copper Blade"),
  },
  { text: "Open your <b>Items</b>.", find: navButton("items"), done: onTab("items") },
  {
    text: "Tap <b>Melee</b> to auto-equip your best melee gear.",
    find: find('[data-tut="equip-melee"]'),
    scroll: true,
    done: () => gearChoice._tutMeleePressed,
  },
  { text: "Now some food for battle. Tap <b>Skills</b>.", find: navButton("skills"), done: onOverview },
  { text: "Open <b>Fishing</b>.", find: tile("fishing"), grid: true, scroll: true, done: onSkill("fishing") },
  {
    text: "Tap <b>Minnow</b> to catch a Raw Minnow.",
    waitText: "Fishing... wait for a Raw Minnow.",
    action: { skill: "fishing", name: "Minnow" },
    find: _tutRecipe("Minnow"),
    scroll: true,
    done: () => countOf("Raw Minnow") >= 1,
  },
  { text: "Tap <b>Skills</b> again.", find: navButton("skills"), done: onOverview },
  { text: "Open <b>Cooking</b>.", find: tile("cooking"), grid: true, scroll: true, done: onSkill("cooking") },
  {
    text: "Cook your <b>Minnow</b> into food you can eat in combat.",
    waitText: "Cooking your Minnow...",
    action: { skill: "cooking", name: "Minnow" },
    find: find('[data-cook-id="minnow"]'),
    scroll: true,
    done: () => countOf("Cooked Minnow") >= 1,
  },
  {
    text: "You start in <b>Verdant Meadows</b>. Head to <b>Combat</b> to fight its monsters.",
    find: navButton("combat"),
    done: onTab("combat"),
  },
  {
    text: "Pick the <b>Chicken</b> to face it.",
    find: _tutMonster("chicken"),
    scroll: true,
    done: () => screen.selectedMonster === "chicken",
  },
  {
    text: "Tap <b>Fight</b> and you're on your way. Good luck!",
    find: find('[data-tut="fight-btn"]'),
    scroll: true,
    done: () => fight.currentFight?.id === "chicken" || (game.killLog.Chicken ?? 0) > 0,
  },
];
