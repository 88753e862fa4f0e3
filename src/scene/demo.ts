import "./demo.css";
import { monsterIcon } from "../art/icon";
import { MONSTERS } from "../content/monsters";
import { game } from "../core/game";
import { lookUp } from "../core/lookup";
import { html, type Markup } from "../core/markup";
import { after, cancel, every } from "../core/timers";
import type { CombatStyle } from "../core/types";
import { platform } from "../platform/platform";
import { sfxCombat } from "../sound/sounds";
import { strikeWith } from "./fight-fx";
import { play } from "./film";
import { _fxRgb, _fxSparkCross } from "./fx";
import { _ssPt } from "./particles";
import { _ssImg } from "./pix";

/* The page of a combat skill shows what the skill does: again and again a monster is struck, or its blow is blocked. */

export type DemoKind = CombatStyle | "defense";

type Foe = (typeof MONSTERS)[keyof typeof MONSTERS][number];

/** The monster that is being fought, or else the first one where the player is. */
function _ssDemoMonster(): Foe | undefined {
  const foes = lookUp(MONSTERS, game.zone) ?? MONSTERS.meadow;
  return foes.find(({ id }) => id === game.fightTarget) ?? foes[0];
}

/** What is shown, without which it would be another demonstration. */
export const demoOf = (kind: DemoKind): string => `${kind} ${_ssDemoMonster()?.id}`;

const COLOURS: Readonly<Record<DemoKind, string>> = {
  melee: "#ef4444",
  ranged: "#4ade80",
  magic: "#818cf8",
  defense: "#60a5fa",
};

const PICTURE = 56;

export function renderCombatDemo(kind: DemoKind): Markup {
  const foe = _ssDemoMonster();
  return html`
    <div id="ss-demo" class="ss-stage ss-demo" data-kind="${kind}" style="--ss-rgb:${_fxRgb(COLOURS[kind])}">
      ${foe && html`<div class="ss-target">${monsterIcon(foe, PICTURE)}</div>`}
      ${kind === "defense" && html`<div class="ss-shield">${_ssImg("Assets/Icons/block.png", 30)}</div>`}
      <div class="ss-fx"></div>
    </div>`;
}

// ---- the blows

const BLOCKED_MS = 170;

const LUNGE = [
  { transform: "none" },
  { transform: "translateX(-26px)", offset: 0.35, easing: "ease-in" },
  { transform: "none" },
];

const BRACE = [
  { transform: "none", opacity: 0.75 },
  { transform: "scale(1.35)", opacity: 1, offset: 0.3 },
  { transform: "none", opacity: 0.75 },
];

function block(demo: Element, fx: Element, monster: Element): void {
  play(monster, LUNGE, { duration: 480 });
  const shield = demo.querySelector(".ss-shield");
  after(BLOCKED_MS, () => {
    if (!shield?.isConnected) return;
    const { x, y } = _ssPt(demo, shield);
    play(shield, BRACE, { duration: 420 });
    _fxSparkCross(fx, x + 12, y, COLOURS.defense, 6);
  });
}

function showBlow(demo: HTMLElement): void {
  const [fx, monster] = [demo.querySelector(".ss-fx"), demo.querySelector(".ss-target")];
  if (!fx || !monster || !platform.visible()) return;
  const kind = demo.dataset.kind as DemoKind;
  sfxCombat(kind === "defense" ? "block" : kind, kind === "defense" ? BLOCKED_MS / 1000 : null);
  if (kind === "defense") {
    block(demo, fx, monster);
    return;
  }
  const { x, y } = _ssPt(demo, monster);
  strikeWith(kind, fx, x, y, monster);
}

const FIRST_MS = 60;
const EVERY_MS = 2200;

let beat: number | null = null;

/** Strikes again and again for as long as a demonstration is on the page, also when another one takes its place. */
export function beginDemo(): void {
  const shown = () => document.getElementById("ss-demo");
  if (beat !== null) return;
  after(FIRST_MS, () => {
    const demo = shown();
    if (demo) showBlow(demo);
  });
  beat = every(EVERY_MS, () => {
    const demo = shown();
    if (demo) showBlow(demo);
    else {
      cancel(beat);
      beat = null;
    }
  });
}
