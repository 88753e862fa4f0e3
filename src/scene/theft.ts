/*
 * Animates a theft on a stage that is already drawn. theftHit finds the thief and the target and
 * lets the thief reach; a failure then raises the alarm, while a success opens the chest if there
 * is one, shows the gold and throws the loot to the thief. The target's data-tk tells a person, a
 * stall and a chest apart. Coins, loot and the gold's text are added to the effects layer, whereas
 * the alarm and the chest move what the stage already contains.
 */
import { fmt } from "../core/format";
import { getRarityByTier } from "../core/rarity";
import { play, playOnce, SUDDENLY } from "./film";
import { _fxEl, _fxKnock, moved } from "./fx";
import { _ssCharReach } from "./motions";
import { _ssPt, _ssStolen, type Hit, iconPiece, part, poses, type Spot } from "./particles";

/* A theft that succeeds, and one that doesn't. */

function raiseAlarm(stage: Element, target: HTMLElement): void {
  const box = part(stage, ".ss-thief");
  const start = [
    { transform: "none" },
    { transform: "translateX(14px)", offset: 0.3 },
    { transform: "translateX(-10px)", offset: 0.6 },
    { transform: "none" },
  ];
  play(box, start, { duration: 520 });

  if (target.dataset.tk === "pickpocket") {
    // The shift is two widths of the target, measured now because its size comes from the page:
    // 120 pixels for a target 60 wide.
    const turned = { transform: `translateX(${-2 * target.offsetWidth}px)`, easing: SUDDENLY };
    play(part(target, ".ss-who"), [turned, { transform: "none" }], { duration: 560 });
  } else if (target.dataset.tk === "stall") {
    // Up by 42 pixels within about 98 of the 650 ms, still there until 520 ms, then down again.
    const [hidden, up] = [{ transform: "none" }, { transform: "translateY(-42px)" }];
    const rise = [
      { ...hidden, easing: "ease-out" },
      { ...up, offset: 0.15 },
      { ...up, offset: 0.8, easing: "ease-in" },
      hidden,
    ];
    play(part(target, ".ss-keep > i"), rise, { duration: 650 });
  } else _fxKnock(target, 5);

  const mark = [
    { transform: "translateY(6px) scale(.6)", opacity: 0 },
    { transform: "scale(1.15)", opacity: 1, offset: 0.25 },
    { transform: "none", opacity: 1, offset: 0.8 },
    { transform: "none", opacity: 0 },
  ];
  play(part(stage, ".ss-alert"), mark, { duration: 650 });
}

function openChest(target: Element): void {
  // Both pictures run on the same offsets with opposite opacities, 0 1 1 0 0 and 1 0 0 1 1. They
  // add up to one throughout, so the chest doesn't vanish during the change.
  const seen = (open: 0 | 1): Keyframe[] => [
    { opacity: 1 - open },
    { opacity: open, offset: 0.06 },
    { opacity: open, offset: 0.86 },
    { opacity: 1 - open, offset: 0.92 },
    { opacity: 1 - open },
  ];
  play(part(target, ".ss-chest-o"), seen(1), { duration: 650 });
  play(part(target, ".ss-chest-c"), seen(0), { duration: 650 });
}

function showGold(fx: Element, x: number, base: number, gold: number): void {
  const text = fx.appendChild(document.createElement("div"));
  text.className = "ss-goldtxt";
  text.textContent = `+${fmt(gold)}`;
  // The second translate counts in the text's own size, which keeps a long number centred over x.
  const at = (up: number): string => `${moved(x, base - up)} translate(-50%,-100%)`;
  const rise = [
    { transform: at(14), opacity: 0 },
    { transform: at(18), opacity: 1, offset: 0.12 },
    { transform: at(36), opacity: 1, offset: 0.75 },
    { transform: at(42), opacity: 0 },
  ];
  playOnce(text, rise, { duration: 600, delay: 40, easing: "ease-out" });
}

/** Seen until shortly before it is in the thief's hands. */
const untilCaught = (u: number): number => Math.min(1, (1 - u) * 5);

function throwLoot(fx: Element, from: Spot, to: Spot, { loot }: Hit): void {
  const x = (u: number): number => from.x + (to.x - from.x) * u;
  const y = (u: number): number => from.y + (to.y - from.y) * u;
  for (let i = 0; i < 3; i++) {
    // Unseen at first, because the coins wait 60, 110 and 160 ms before they fly.
    const look = "border-radius:50%;box-shadow:0 0 3px #facc15;opacity:0";
    const coin = _fxEl(fx, 0, 0, 6, 6, i === 1 ? "#fde047" : "#fbbf24", look);
    // The term with u * (1 - u) is the arc: nothing at both ends and 34 pixels at u = 0.5. A coin
    // is fully opaque up to u = 0.8 and gone at 1.
    const flight = poses(8, (u) => ({
      transform: moved(x(u), y(u) - 6 - 136 * u * (1 - u) - 3 * i),
      opacity: untilCaught(u),
    }));
    playOnce(coin, flight, { duration: 380 + 40 * i, delay: 60 + 50 * i });
  }
  for (const [j, { name, tier }] of _ssStolen(loot).entries()) {
    // The d9 adds an opacity of about 85 % to the colour, which therefore has to be a hex colour
    // of six digits.
    const glow = tier > 1 ? `filter:drop-shadow(0 0 2px ${getRarityByTier(tier).color}d9)` : "";
    const piece = iconPiece(fx, name, 24, glow);
    // The piece grows from 0.6 to full size by u = 0.25, where the two formulas meet, and shrinks
    // to 0.8 on arrival.
    const flight = poses(8, (u) => ({
      transform: `${moved(x(u), y(u) - 4 - 96 * u * (1 - u) + 4 * j)} scale(${u < 0.25 ? 0.6 + 1.6 * u : 1.07 - 0.27 * u})`,
      opacity: Math.min(6 * u, untilCaught(u)),
    }));
    playOnce(piece, flight, { duration: 400, delay: 180 + 60 * j });
  }
}

export function theftHit(hit: Hit): void {
  const { stage, fx, ok, gold } = hit;
  const [box, target] = [part(stage, ".ss-thief"), part(stage, ".ss-target")];
  if (!box || !target) return;
  const thief = part(box, ".ss-char");
  if (thief) _ssCharReach(thief, !ok);
  if (!ok) {
    raiseAlarm(stage, target);
    return;
  }
  const whole = _ssPt(stage, target);
  const source = part(target, ".ss-src");
  const from = source ? _ssPt(stage, source) : whole;
  const heist = target.dataset.tk === "heist";
  if (heist) openChest(target);
  if (gold > 0) showGold(fx, from.x, heist ? from.y : whole.y - whole.h / 2 + 10, gold);
  // The thief's place is taken before the lunge below begins to move him.
  throwLoot(fx, from, _ssPt(stage, box), hit);
  const lunge = [
    { transform: "none" },
    { transform: "translateX(22px)", offset: 0.35, easing: "ease-in" },
    { transform: "none" },
  ];
  play(box, lunge, { duration: 420 });
}
