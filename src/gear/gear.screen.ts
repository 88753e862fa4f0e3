import "./gear.css";
import { skillIcon } from "../art/icon";
import { itemIcon } from "../art/item-icon";
import { EQUIPMENT } from "../content/equipment";
import { closeLayer, closeModal, layerOpen, modal, showLayer, showModal } from "../core/dialogs";
import { game } from "../core/game";
import { html, type Markup } from "../core/markup";
import { getRarityByTier } from "../core/rarity";
import { show } from "../core/show";
import { cellText } from "../core/syllables";
import { tap } from "../core/taps";
import { getItemDisplay, tEquipSlot, tMisc, tN, tRarity, tSkill, tSlot } from "../core/text";
import { inTier } from "../core/tier-look";
import { notify } from "../core/toasts";
import { GATHERING_SKILLS, type GatheringSkill, type SlotId } from "../core/types";
import { statRows, takeOffButton } from "../items/previews.screen";
import { doEquipFromPicker, type PickerRow, picker, unequipSlot } from "./equip";
import { equipSkillingGear } from "./skilling-gear";
import { listForSlot } from "./slot-choices";
import { gearRows, gearTags } from "./stat-texts";
import { wornTier } from "./worn";

// ---- what could be put in a slot

type Hand = "1h" | "2h";
const HANDS: Readonly<Record<Hand, () => string>> = {
  "1h": () => tMisc("One-Handed"),
  "2h": () => tMisc("Two-Handed"),
};
const handOf = ({ name }: PickerRow): Hand => (EQUIPMENT[name]?.twoHand ? "2h" : "1h");

const BOX = "equip-picker";

/** Shows the one-handed or the two-handed weapons. */
function _pickHand(hand: Hand): void {
  const box = document.getElementById(BOX);
  if (!box) return;
  show(box, choices(hand));
  box.scrollTop = 0;
}

function putOn(index: number): void {
  closeModal();
  doEquipFromPicker(index);
}

function pickerRow({ name, tier, better }: PickerRow, index: number, slot: SlotId): Markup {
  const rarity = getRarityByTier(tier);
  const worn = game.equip[slot] === name && wornTier(slot) === tier;
  const gear = EQUIPMENT[name];
  const tags = gear ? gearTags(gear, tier) : [];
  return html`
    <button class="gear-row list-row ${worn && "worn"}" style="--tier:${rarity.color}"
      ${worn ? tap(closeModal) : tap(putOn, index)}>
      ${itemIcon(name, 56)}
      <span class="gear-text">
        <b>${inTier(tier, `[${tRarity(rarity.name).slice(0, 4)}] ${getItemDisplay(name)}`)}</b>
        <span>${
          tags.length
            ? tags.map(
                ({ text, colour }, i) =>
                  html`${i > 0 && " · "}<span style="${colour && `color:${colour}`}">${text}</span>`,
              )
            : tMisc("No stats")
        }</span>
      </span>
      ${worn ? html`<i>${tMisc("Equipped")}</i>` : better && html`<i class="text-green">${tMisc("Better")}</i>`}
    </button>`;
}

/** What fits the slot; of weapons in either hand only those for the chosen one, at first the best weapon's. */
function choices(chosen?: Hand): Markup {
  const { slot, items } = picker._equipPicker ?? { slot: "weapon", items: [] };
  const byHand = slot === "weapon" && game.combatStyle !== "ranged";
  const hands = (["1h", "2h"] as const).filter((hand) => byHand && items.some((row) => handOf(row) === hand));
  const [first] = items;
  const shown = hands.length > 0 && first ? (chosen ?? handOf(first)) : null;
  const label = (hand: Hand): Markup =>
    hands.length > 1
      ? html`<button class="${hand === shown && "on"}" ${tap(_pickHand, hand)}>${HANDS[hand]()}</button>`
      : html`<b>${HANDS[hand]()}</b>`;
  return html`
    ${hands.length > 0 && html`<div class="hand-tabs tabs">${hands.map(label)}</div>`}
    <div class="gear-list" id="gear-${shown}">
      ${items.map((row, i) => (!shown || handOf(row) === shown) && pickerRow(row, i, slot))}</div>`;
}

/** Lets the player choose what to put in a slot. */
export function openEquipSlot(slot: SlotId): void {
  if (listForSlot(slot)) showModal(modal(tEquipSlot(tSlot(slot)), html`<div id="${BOX}">${choices()}</div>`));
  else notify(tN("No items for this slot"), "info");
}

// ---- what is worn

function change(slot: SlotId): void {
  closeModal();
  openEquipSlot(slot);
}

/** Tells about what a slot holds; an empty one is filled. */
export function showEquipDetails(slot: SlotId): void {
  const name = game.equip[slot];
  if (!name) {
    openEquipSlot(slot);
    return;
  }
  const gear = EQUIPMENT[name];
  if (!gear) {
    unequipSlot(slot);
    return;
  }
  const tier = wornTier(slot);
  const rarity = getRarityByTier(tier);
  const rows = statRows(gearRows(gear, tier));
  const body = html`
    <div class="preview-picture">${itemIcon(name, 80)}</div>
    <b>${inTier(tier, tRarity(rarity.name))}</b>
    <div class="preview-box worn-stats">${rows.length ? rows : tMisc("No stats")}</div>
    <div class="dialog-buttons">
      <button class="btn" ${tap(change, slot)}>${tMisc("Change")}</button>
      ${takeOffButton(slot)}
    </div>`;
  showModal(
    html`<div class="preview" style="--accent:${rarity.color}">${modal(inTier(tier, getItemDisplay(name)), body)}</div>`,
  );
}

// ---- gear that speeds skills up

const SKILLING_PICKER = "skilling-picker-modal";

function wearForSkilling(skill: GatheringSkill | null): void {
  closeLayer(SKILLING_PICKER);
  if (skill) equipSkillingGear("gathering", skill);
  else equipSkillingGear("production");
}

/** Asks what the skilling gear is to serve; a second tap on its button closes it again. */
export function showSkillingPicker(step?: "gathering"): void {
  const wasOpen = layerOpen(SKILLING_PICKER);
  closeLayer(SKILLING_PICKER);
  if (step)
    showLayer(
      SKILLING_PICKER,
      tMisc("Gathering"),
      html`<div class="skilling-choices next">${GATHERING_SKILLS.map(
        (skill) =>
          html`<button class="btn good" ${tap(wearForSkilling, skill)}>${skillIcon(skill, 32)}<span>${cellText(tSkill(skill))}</span></button>`,
      )}</div>`,
    );
  else if (!wasOpen)
    showLayer(
      SKILLING_PICKER,
      tMisc("Equip Skilling Gear"),
      html`<div class="skilling-choices">
        <button class="btn good" ${tap(showSkillingPicker, "gathering")}>${skillIcon("mining", 32)}${tMisc("Gathering")}</button>
        <button class="btn amber" ${tap(wearForSkilling, null)}>${skillIcon("crafting", 32)}${tMisc("Production")}</button>
      </div>`,
    );
}
