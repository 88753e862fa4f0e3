import "./worn.css";
import { itemIcon } from "../art/item-icon";
import { EQUIPMENT, type Equipment } from "../content/equipment";
import { fmt, STAT_COLOR } from "../core/format";
import { game } from "../core/game";
import { type Hole, html, inColour, type Markup, NOTHING } from "../core/markup";
import { getRarityByTier, grown } from "../core/rarity";
import { show } from "../core/show";
import { cellText } from "../core/syllables";
import { tap } from "../core/taps";
import { _fill, getItemDisplay, tMisc, tRarity, tSkill, tSlot } from "../core/text";
import { inTier, tierName } from "../core/tier-look";
import type { SlotId, Tier } from "../core/types";
import { openEquipSlot, showEquipDetails } from "./gear.screen";
import { treasureChipLabel } from "./stat-texts";
import { wornTier } from "./worn";

/* The twelve slots, four to a row. */

/** Gloves stand before boots here. */
const GRID: readonly SlotId[] = [
  "weapon",
  "shield",
  "helm",
  "body",
  "legs",
  "gloves",
  "boots",
  "ring1",
  "ring2",
  "cape",
  "ammo",
  "amulet",
];

const GATHER = STAT_COLOR.gather;
const PRODUCTION = "#fbbf24";

const stat = (colour: string, text: string): Markup => html`${inColour(colour, cellText(text))} `;
const percent = (share: number): string => (share * 100).toFixed(1);

/** What a worn item adds at its tier, in few signs. */
function statLine(gear: Equipment, tier: Tier): Markup {
  const m = getRarityByTier(tier).mult;
  const points = (value: number | undefined): number => Math.floor((value ?? 0) * m);
  const skill = gear.skillOf;
  const parts: Hole[] = [
    gear.atk && stat(STAT_COLOR.atk, `A+${points(gear.atk)}`),
    gear.str && stat(STAT_COLOR.str, `S+${points(gear.str)}`),
    gear.def && stat(STAT_COLOR.def, `D+${points(gear.def)}`),
    (gear.rng || gear.rngBonus) && stat(STAT_COLOR.rng, `R+${points((gear.rng ?? 0) + (gear.rngBonus ?? 0))}`),
    gear.magic && stat(STAT_COLOR.mag, `M+${points(gear.magic)}`),
    gear.magicMult && stat(STAT_COLOR.mag, `${grown(gear.magicMult, gear.magicScale, m).toFixed(2)}x`),
    gear.rangedMult && stat(STAT_COLOR.rng, `${grown(gear.rangedMult, gear.rangedScale, m).toFixed(2)}x`),
    gear.meleeMult && stat(STAT_COLOR.atk, `${grown(gear.meleeMult, gear.meleeScale, m).toFixed(2)}x`),
    gear.minHit && stat(STAT_COLOR.atk, `+${Math.round(gear.minHit * 100)}% min`),
    gear.drPenalty && stat(STAT_COLOR.str, `-${Number(percent(gear.drPenalty))}%DR`),
    gear.gathSpeed && stat(GATHER, `+${percent(grown(gear.gathSpeed, gear.gathScale, m))}% ${tMisc("Gather")}`),
    skill &&
      gear.skillSpeed &&
      stat(GATHER, `+${percent(grown(gear.skillSpeed, gear.skillScale, m))}% ${tSkill(skill)}`),
    skill &&
      gear.treasureFind &&
      stat(GATHER, `+${percent(grown(gear.treasureFind, gear.treasureScale, m))}% ${treasureChipLabel(skill)}`),
    gear.prodSpeed && stat(PRODUCTION, `+${percent(grown(gear.prodSpeed, gear.prodScale, m))}% ${tMisc("Prod")}`),
    gear.skillXp &&
      stat(STAT_COLOR.skillxp, _fill(tMisc("+{0}% Skill XP"), percent(grown(gear.skillXp, gear.skillXpScale, m)))),
    gear.lifesteal && stat(STAT_COLOR.lifesteal, `${percent(gear.lifesteal)}%LS`),
    gear.twoHand && "2H",
  ];
  return html`${parts}`;
}

/** Everything that the worn ammunition's style can shoot; a sigil is no ammunition. */
function ammoLeft(worn: Equipment): string | null {
  if (worn.sigil) return null;
  if (worn.magicMult && worn.infinite) return "∞";
  let left = 0;
  if (worn.rngBonus) {
    for (const name in game.itemRarities) {
      if (!EQUIPMENT[name]?.rngBonus) continue;
      for (const count of Object.values(game.itemRarities[name] ?? {})) left += count;
    }
  } else if (worn.magicMult) {
    for (const name in game.inv) {
      const gear = EQUIPMENT[name];
      if (gear?.magicMult && !gear.infinite) left += game.inv[name] ?? 0;
    }
  }
  return `x${fmt(left)}`;
}

function slotCell(slot: SlotId): Markup {
  const name = game.equip[slot];
  if (!name) return html`<button class="slot-cell" ${tap(openEquipSlot, slot)}>${tSlot(slot)}</button>`;
  const tier = wornTier(slot);
  const rarity = getRarityByTier(tier);
  const gear = EQUIPMENT[name];
  const left = slot === "ammo" && gear ? ammoLeft(gear) : null;
  return html`
    <button class="slot-cell filled" style="--tier:${rarity.color}" ${tap(showEquipDetails, slot)}>
      ${itemIcon(name, 64)}
      <span class="slot-name" title="${tierName(tier, name)}">${inTier(tier, cellText(`[${tRarity(rarity.name).slice(0, 4)}] ${getItemDisplay(name)}`))}</span>
      <span class="slot-stats">${gear ? statLine(gear, tier) : NOTHING}</span>
      ${left && html`<span class="slot-ammo">${left}</span>`}
    </button>`;
}

const slots = (): Markup => html`${GRID.map(slotCell)}`;

export const wornGrid = (): Markup => html`<div class="slot-grid">${slots()}</div>`;

/** Brings the slots on the screen up to date. */
export const updateSlots = (): void => void show(document.querySelector(".slot-grid"), slots());
