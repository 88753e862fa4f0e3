import { monotonicNow } from "../core/clock";
import type { Flying } from "../core/events";
import { run } from "../core/run";
import { after, cancel } from "../core/timers";
import type { SkillId } from "../core/types";
import { beginDemo, type DemoKind, demoOf, renderCombatDemo } from "./demo";
import { atEnding, goOnWith } from "./film";
import { SS_HIT, SS_HIT_MS } from "./hits";
import { _ssSeat, _ssTint } from "./icon-measure";
import { renderSkillScene } from "./stage";

/*
 * Puts a stage on the page, leaves it alone for as long as it shows what is being done, and plays the hits on it.
 */

/** What the stage on the page was drawn from. */
let drawn = "";
let waiting: number | null = null;

const stageNow = (): HTMLElement | null => document.getElementById("ss-stage");

/** When the last hit on a stage ends, by the clock that nothing turns back; 0 before the first one. */
const hitEnd = (stage: HTMLElement): number => Number(stage.dataset.hitEnd ?? 0);
const setHitEnd = (stage: HTMLElement, ms: number): void => {
  stage.dataset.hitEnd = String(ms);
};

/** Whether one must see at once that something else is being done. */
const isOtherWork = (old: HTMLElement, next: HTMLElement): boolean =>
  next.classList.contains("ss-run") && (!old.classList.contains("ss-run") || old.dataset.item !== next.dataset.item);

/** Lets what bubbles and smokes have the colour of the item, once its picture is there. */
function tintStage(stage: HTMLElement): void {
  const tint = stage.dataset.item && _ssTint(stage, stage.dataset.item);
  if (tint) stage.style.setProperty("--ss-tint", tint);
}

function build(markup: string): HTMLElement | null {
  const template = document.createElement("template");
  template.innerHTML = markup;
  const stage = template.content.firstElementChild;
  return stage instanceof HTMLElement ? stage : null;
}

/** Shows a combat skill's demonstration. The one that plays goes on while it would be the same. */
function showDemo(place: HTMLElement): void {
  const kind = place.dataset.host as DemoKind;
  const key = demoOf(kind);
  if (place.dataset.shown !== key) {
    place.dataset.shown = key;
    place.innerHTML = renderCombatDemo(kind).text;
  }
  beginDemo();
}

/** Fills the place for a scene on the page, if there is one. */
export function showScenes(): void {
  leaveProduct();
  const place = document.querySelector<HTMLElement>(".scene");
  if (place?.id === "style-demo") showDemo(place);
  else if (place) showStage(place);
}

/** Shows on the page what its skill is about now. A hit that is being played is not cut short, unless the work is another. */
function showStage(place: HTMLElement): void {
  const old = stageNow();
  const { text } = renderSkillScene(place.dataset.host as SkillId);
  if (old && text === drawn) return;
  const stage = build(text);
  if (!stage) return;
  cancel(waiting);
  const rest = old ? hitEnd(old) - monotonicNow() : 0;
  if (old && rest > 0 && !isOtherWork(old, stage)) {
    waiting = after(rest, showScenes);
    return;
  }
  drawn = text;
  const item = stage.dataset.item ?? "";
  // Every loop begins where it would be had it run since the page started, and so goes on where the old stage was.
  stage.style.setProperty("--ss-now", String(Math.round(monotonicNow())));
  if (old) clear(old);
  place.replaceChildren(stage);
  const picture = stage.querySelector<HTMLImageElement>(".ss-target img");
  picture?.decode().then(
    () => tintStage(stage),
    () => {},
  );
  _ssSeat(item);
  fillProduct(stage);
}

const SHORTEST_MS = 200;
/** A product that is made is seen whole for so long, and gives way to the next one until then. */
const MADE_MS = 870;
const NEXT_MS = 1060;

let growing: Animation | null = null;

/** What goes on to grow keeps the whole page that it was on in memory, though the player has left that. */
function leaveProduct(): void {
  if (!growing || isOnPage(growing)) return;
  growing.cancel();
  growing = null;
}

/** Lets the product of a craft take shape in the time that one piece takes, from where it has got to. */
function fillProduct(stage: HTMLElement, made = false): void {
  const action = run.currentAction;
  const product = stage.querySelector(".ss-make");
  if (!product || !action || !stage.classList.contains("ss-run")) return;
  const duration = Math.max(SHORTEST_MS, action.adjTime ?? action.time);
  const [whole, next] = [Math.min(1, MADE_MS / duration), Math.min(1, NEXT_MS / duration)];
  const before = made
    ? [{ opacity: 1 }, { opacity: 1, offset: whole }, { opacity: next, offset: next }]
    : [{ opacity: 0 }];
  growing = product.animate([...before, { opacity: 1 }], { duration, fill: "forwards" });
  growing.currentTime = (Math.min(99, run.actionProgress) / 100) * duration;
}

const isLoop = (animation: Animation): boolean => animation instanceof CSSAnimation;

/**
 * Loops that wait, and when they began, while the film of a hit shows them too. A browser runs only one animation of an
 * element without the page's help, and once it needs that help for a loop, it goes on to need it.
 */
let waitingLoops = new Map<Animation, number>();

const isOnPage = ({ effect }: Animation): boolean =>
  effect instanceof KeyframeEffect && effect.target?.isConnected === true;

function goOn(loops: typeof waitingLoops): void {
  // On a stage that is gone they would run forever.
  for (const [loop, began] of loops) if (isOnPage(loop)) loop.startTime = began;
  loops.clear();
}

function stopMovedLoops(loops: readonly Animation[], ms: number): void {
  const waiting: typeof waitingLoops = new Map();
  for (const loop of loops) {
    if (!goOnWith(loop)) continue;
    const elapsed = Number(loop.currentTime);
    waiting.set(loop, Number(loop.timeline?.currentTime) - elapsed);
    loop.pause();
    // Without this it would only rest from the next frame on.
    loop.currentTime = elapsed;
  }
  waitingLoops = waiting;
  atEnding(ms, () => goOn(waiting));
}

/** Takes away what an earlier hit has left, so that the next one begins on a clean stage. */
function clear(stage: HTMLElement, animations = stage.getAnimations({ subtree: true })): void {
  for (const animation of animations) if (!isLoop(animation)) animation.cancel();
  goOn(waitingLoops);
  stage.querySelector(".ss-fx")?.replaceChildren();
}

export function playHit(skill: SkillId, ok: boolean, loot: Flying, gold: number): void {
  const stage = stageNow();
  const fx = stage?.querySelector<HTMLElement>(".ss-fx");
  if (!fx || stage?.dataset.skill !== skill) return;
  const animations = stage.getAnimations({ subtree: true });
  if (hitEnd(stage)) clear(stage, animations);
  fillProduct(stage, true);
  tintStage(stage);
  try {
    SS_HIT[skill]?.({ stage, fx, ok, loot, gold });
  } catch (error) {
    console.warn("Could not play a hit", error);
  }
  const ms = SS_HIT_MS[skill] ?? 900;
  stopMovedLoops(animations.filter(isLoop), ms);
  setHitEnd(stage, monotonicNow() + ms);
}
