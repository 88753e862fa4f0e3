import "./tutorial.css";
import { closeLayer, cover, modalOpen } from "../core/dialogs";
import { game, hasGame } from "../core/game";
import { html, type Markup, raw } from "../core/markup";
import { run } from "../core/run";
import { saveGame } from "../core/save";
import { screen } from "../core/screen";
import { show } from "../core/show";
import { tap } from "../core/taps";
import { _fill, tMisc, tN, tTut } from "../core/text";
import { notify } from "../core/toasts";
import { gearChoice } from "../gear/best-gear";
import { platform } from "../platform/platform";
import { type Box, bubblePlace, grow, masksAround } from "./tutorial-layout";
import { TUTORIAL_STEPS, type TutorialStep } from "./tutorial-steps";

/** Whether the frame loop runs. */
let running = false;

/** Starts the tutorial, or goes on where it was left. */
export function startTutorial(): void {
  if (!hasGame() || game.tutorialDone) return;
  game.tutorialActive = true;
  gearChoice._tutMeleePressed = false;
  game.tutorialStep ??= 0;
  saveGame();
  if (running) return;
  running = true;
  platform.timers.frame(_tutLoop);
}

export function skipTutorial(): void {
  if (!hasGame()) return;
  endTutorial();
}

function endTutorial(): void {
  game.tutorialActive = false;
  game.tutorialDone = true;
  saveGame();
  _tutTeardown();
}

function _tutTeardown(): void {
  running = false;
  closeLayer("tut-overlay");
}

/** One display frame: what the player did moves the tutorial on, whatever screen it happened on. */
function _tutLoop(): void {
  if (!running) return;
  // Asked for first, so that one frame that fails doesn't end the tutorial.
  platform.timers.frame(_tutLoop);
  if (!hasGame() || !game.tutorialActive || game.tutorialDone) {
    _tutTeardown();
    return;
  }
  const step = TUTORIAL_STEPS[game.tutorialStep ?? 0];
  if (!step) {
    endTutorial();
    notify(tN("Tutorial complete. Have fun in Quillfen!"), "legendary");
    return;
  }
  if (step.done()) {
    game.tutorialStep = (game.tutorialStep ?? 0) + 1;
    saveGame();
  } else _tutRenderSpotlight(step);
}

const _tutModalOpen = (): boolean =>
  modalOpen() || document.querySelector(".modal-overlay, .pet-pick-overlay, .cosmetic-pick-overlay") !== null;

const actionRuns = ({ action }: TutorialStep): boolean =>
  action !== undefined && run.currentAction?.skill === action.skill && run.currentAction.name === action.name;

interface Light {
  target: Element | null;
  text: string;
  scroll?: boolean | undefined;
}

/** The control to light up and what the bubble says. */
function lightOf(step: TutorialStep): Light {
  if (actionRuns(step)) {
    const banner = document.querySelector("#status-banner-container > *");
    if (banner) return { target: banner, text: step.waitText ?? step.text };
  }
  const target = step.find();
  if (target) return { target, text: step.text, scroll: step.scroll };
  if (step.grid && screen.currentTab === "skills" && screen.currentSkill) {
    return { target: document.querySelector('.nav-btn[data-tab="skills"]'), text: "Tap <b>Skills</b> again." };
  }
  return wayTo(step) ?? { target, text: step.text };
}

/** After a restart the player may be far from the step's control; earlier steps have led there and do so again. */
function wayTo(step: TutorialStep): Light | null {
  for (let i = TUTORIAL_STEPS.indexOf(step) - 1; i >= 0; i--) {
    const earlier = TUTORIAL_STEPS[i];
    const target = earlier?.done() ? null : earlier?.find();
    if (earlier && target) return { target, text: earlier.text, scroll: earlier.scroll };
  }
  return null;
}

function _tutRenderSpotlight(step: TutorialStep): void {
  const overlay = document.getElementById("tut-overlay") ?? newOverlay();
  const size = [innerWidth, innerHeight] as const;
  if (_tutModalOpen()) {
    const inside = step.modalFind?.() ?? null;
    overlay.hidden = inside === null;
    if (inside) {
      // Held sideways, a phone has no room for a whole window.
      const room = inside.closest(".modal")?.getBoundingClientRect();
      if (room && inside.getBoundingClientRect().bottom > room.bottom) inside.scrollIntoView({ block: "nearest" });
      const seen = inside.getBoundingClientRect();
      draw(overlay, { masks: [], ring: grow(seen, 5), text: step.text, hole: grow(seen), over: "a dialog" });
    }
    return;
  }
  overlay.hidden = false;
  const { target, text, scroll } = lightOf(step);
  if (!target) {
    const whole: Box = { left: 0, top: 0, width: size[0], height: size[1] };
    draw(overlay, { masks: [whole], ring: null, text, hole: null, over: "the page" });
    return;
  }
  const { top, bottom } = target.getBoundingClientRect();
  // At once: a tap on a page that moves hits the row beside, and a browser that is asked again may begin its way anew.
  if (scroll && (top < 64 || bottom > size[1] - 96)) target.scrollIntoView({ block: "center" });
  const hole = grow(target.getBoundingClientRect());
  draw(overlay, { masks: masksAround(hole, ...size), ring: hole, text, hole, over: "the page" });
}

const MASKS = ["tut-top", "tut-bottom", "tut-left", "tut-right"];

const newOverlay = (): HTMLElement =>
  cover(
    "tut-overlay",
    "",
    html`${MASKS.map((mask) => html`<div class="tut-mask ${mask}"></div>`)}
      <div class="tut-ring"></div><div class="tut-bubble"></div>`,
  );

function place(element: HTMLElement | null, box: Box | null | undefined): void {
  if (!element) return;
  element.hidden = !box;
  if (!box) return;
  for (const side of ["left", "top", "width", "height"] as const) element.style[side] = `${box[side]}px`;
}

interface Spotlight {
  /** What is darkened around the control. */
  masks: readonly Box[];
  ring: Box | null;
  text: string;
  /** What the bubble stands beside; without a control it is in the middle. */
  hole: Box | null;
  over: "the page" | "a dialog";
}

function draw(overlay: HTMLElement, { masks, ring, text, hole, over }: Spotlight): void {
  MASKS.forEach((name, i) => {
    place(overlay.querySelector<HTMLElement>(`.${name}`), masks[i]);
  });
  const ringElement = overlay.querySelector<HTMLElement>(".tut-ring");
  place(ringElement, ring);
  ringElement?.classList.toggle("in-dialog", over === "a dialog");
  const bubble = overlay.querySelector<HTMLElement>(".tut-bubble");
  if (!bubble) return;
  bubble.classList.toggle("centred", hole === null);
  show(bubble, _tutBubbleHtml(text));
  const at = hole && bubblePlace(hole, innerWidth, innerHeight, bubble.offsetHeight);
  bubble.style.left = at ? `${at.left}px` : "";
  bubble.style.top = at ? `${at.top}px` : "";
}

const _tutBubbleHtml = (text: string): Markup => html`
  <div>${raw(tTut(text))}</div>
  <div class="tut-foot">
    <span>${_fill(tMisc("Step {0} of {1}"), (game.tutorialStep ?? 0) + 1, TUTORIAL_STEPS.length)}</span>
    <button class="btn btn-sm" ${tap(skipTutorial)}>${tMisc("Skip")}</button>
  </div>`;
