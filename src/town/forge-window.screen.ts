/*
 * Runs the window in which one item is forged, from the auto-forge plan or tier by tier.
 * openForgeModal fills the shared state in `shown` and `byHand`, creates the layer without content
 * and then draws. The controls for view, tier, step and quantity change that state and call draw,
 * which builds the body anew. The forge buttons leave the fusing to other modules, and showForged
 * redraws once it is done.
 */
import { bar } from "../parts/controls";
import "./forge-window.css";
import { icon } from "../art/icon";
import { itemIcon } from "../art/item-icon";
import { layerOpen, showLayer } from "../core/dialogs";
import { game } from "../core/game";
import { countOfTier } from "../core/holdings";
import { html, type Markup } from "../core/markup";
import { getRarityByTier, RARITIES, TOP_TIER } from "../core/rarity";
import { refreshTab } from "../core/screen";
import { show } from "../core/show";
import { isOn } from "../core/switches";
import { tap } from "../core/taps";
import { _fill, getItemDisplay, tMisc, tRarity } from "../core/text";
import { rarityName, tierWord } from "../core/tier-look";
import type { Tier } from "../core/types";
import { getItemMaterialTier } from "../gear/material-tier";
import { fusionsOf, getForgeCost, getForgeQty } from "./forge";
import { byHand, executeForgeModal, FORGE_STEPS, setForgeQty } from "./forge-by-hand";
import { fusionRule, goldText, missingGold, totalCost } from "./forge-cost.screen";
import { planView } from "./forge-plan.screen";

const ID = "forge-modal";

/**
 * These values stay after the window closes; openForgeModal sets all three again for the next
 * item.
 */
const shown = {
  name: "",
  materialTier: 1,
  view: "plan" as "plan" | "tiers",
};

/**
 * Looked up at each call, and null while the window isn't in the document.
 */
const body = (): HTMLElement | null => document.querySelector(`#${ID} .modal-body`);

function draw(): void {
  const { name, materialTier, view } = shown;
  show(
    body(),
    view === "plan" ? planView(name, materialTier, tap(showForgeTiers)) : buildForgeModalBody(name, materialTier),
  );
}

function showForgeTiers(): void {
  shown.view = "tiers";
  draw();
}

function showAutoForgePlan(): void {
  shown.view = "plan";
  draw();
}

// ---- by hand

/** The row stays under the finger, though the panel above it may close. */
function chooseForgeTier(tier: Tier): void {
  // Measured before the state changes, because draw rebuilds the rows and may shift this one.
  const before = body()?.querySelector(`[data-tier="${tier}"]`)?.getBoundingClientRect().top ?? 0;
  byHand.forgeModalFromTier = tier;
  // A number chosen for one tier says nothing about another, so it starts over.
  byHand.forgeModalQty = 1;
  draw();
  const row = body()?.querySelector(".forge-tier.chosen");
  // A row that stood at 400 px and now stands at 250 gives −150; scrolling by that much moves it
  // back down to 400.
  row?.closest(".modal")?.scrollBy({ top: row.getBoundingClientRect().top - before, behavior: "instant" });
  // The element after the chosen row is its action panel; "nearest" scrolls no further than it
  // takes to show it.
  row?.nextElementSibling?.scrollIntoView({ block: "nearest" });
}

function chooseForgeStep(step: number): void {
  byHand.forgeModalStep = step;
  draw();
}

/** What the buttons call must not change with the number, or fast taps on one of them would not count as one series. */
function moveForgeQty(steps: number): void {
  // setForgeQty limits the result. With a step of 10 and 7 fusions possible, plus goes from 1 to
  // 11 and is held at 7; minus then gives −3 and is held at 1.
  setForgeQty(byHand.forgeModalQty + steps * byHand.forgeModalStep, shown.name, byHand.forgeModalFromTier);
  draw();
}

function chooseMostFusions(): void {
  // Infinity is cut down to the number of fusions the copies allow.
  setForgeQty(Number.POSITIVE_INFINITY, shown.name, byHand.forgeModalFromTier);
  draw();
}

function buildForgeActionPanel(name: string, materialTier: number, fromTier: Tier): Markup {
  // The copies may have changed since the last draw, so the number is limited again before the
  // cost and the label use it. Drawing the panel therefore writes to byHand.
  setForgeQty(byHand.forgeModalQty, name, fromTier);
  const { forgeModalQty: qty, forgeModalStep: chosenStep } = byHand;
  const cost = qty * getForgeCost(materialTier, fromTier);
  const rarity = rarityName(fromTier + 1);
  const label =
    qty === 1
      ? _fill(tMisc("Forge {0} {1}"), rarity, getItemDisplay(name))
      : _fill(tMisc("Forge {0}x {1} {2}"), qty, rarity, getItemDisplay(name));
  const side = (title: string, tier: Tier, copies: number): Markup =>
    html`<div><span>${title}</span><b>${tierWord(tier)}</b><small>x${copies}</small></div>`;
  // The forge button passes no quantity: executeForgeModal reads it from byHand at the tap. Too
  // little gold only takes away the highlight here; the refusal comes from canPay.
  return html`
    <div class="forge-panel">
      <div class="forge-versus">
        ${side(tMisc("FROM"), fromTier, qty * getForgeQty(fromTier))}${icon("smithing", 26)}${side(tMisc("TO"), fromTier + 1, qty)}
      </div>
      <div class="forge-line">
        <span>${tMisc("Quantity")}</span>
        ${FORGE_STEPS.map(
          (step) =>
            html`<button class="pill ${step === chosenStep && "on"}" ${tap(chooseForgeStep, step)}>${step}x</button>`,
        )}
      </div>
      <div class="forge-line">
        <button class="btn" aria-label="-" ${tap(moveForgeQty, -1)}>−</button>
        <b>${qty}</b>
        <button class="btn" aria-label="+" ${tap(moveForgeQty, 1)}>+</button>
        <button class="btn" ${tap(chooseMostFusions)}>${tMisc("Max")}</button>
      </div>
      ${totalCost(cost)}${missingGold(cost)}
      <button class="btn wide ${game.gold >= cost && "magic"}" ${tap(executeForgeModal, name, materialTier, fromTier)}>
        ${icon("smithing", 20)}${label}
      </button>
    </div>`;
}

/**
 * A tier takes one of three forms: no copies, too few for a fusion, or enough. Only the last
 * reacts to taps, and it carries the data-tier by which chooseForgeTier finds it.
 */
function tierRow(name: string, materialTier: number, tier: Tier): Markup {
  const held = countOfTier(name, tier);
  const need = getForgeQty(tier);
  const cost = goldText(getForgeCost(materialTier, tier));
  const { color } = getRarityByTier(tier);
  // There is a next tier for each row, since the list stops below the top one.
  const next = getRarityByTier(tier + 1).name;
  const dot = html`<i class="forge-dot" style="background:${color}"></i>`;
  if (!held)
    return html`
      <div class="forge-tier none">
        ${dot}
        <div><b>${tierWord(tier)}</b><p>${_fill(tMisc("0 owned · need {0}x · → {1}"), need, tRarity(next))}</p></div>
        ${cost}
      </div>`;
  const rule = html`<p>${fusionRule(tier)}</p>`;
  const fusions = fusionsOf(held, tier);
  // Held copies fill the bar in proportion: 2 of 3 needed give 67.
  if (!fusions)
    return html`
      <div class="forge-tier">
        ${dot}
        <div>
          <b>${tierWord(tier)}</b> <span>${held}/${need}</span>
          ${bar(Math.round((held / need) * 100), color)}
          ${rule}
        </div>
        ${cost}
      </div>`;
  // Reached only with enough copies. If the chosen tier runs short, its mark and panel vanish
  // until a ready tier is tapped.
  const chosen = tier === byHand.forgeModalFromTier;
  return html`
    <div class="forge-tier ready ${chosen && "chosen"}" data-tier="${tier}" ${tap(chooseForgeTier, tier)}>
      ${dot}
      <div>
        <b>${tierWord(tier)}</b> <span>${held}x · <b class="text-green">${_fill(tMisc("Can forge {0}"), fusions)}</b></span>
        ${rule}
      </div>
      ${cost}<i class="forge-mark">${chosen ? "✓" : "›"}</i>
    </div>
    ${chosen && buildForgeActionPanel(name, materialTier, tier)}`;
}

/**
 * The top tier gets no row, as nothing is fused out of it. Forge All only switches to the plan
 * here; the fusing starts from a button there.
 */
const buildForgeModalBody = (name: string, materialTier: number): Markup => html`
  ${RARITIES.slice(0, TOP_TIER - 1).map(({ tier }) => tierRow(name, materialTier, tier))}
  ${
    isOn("autoForgeOn") &&
    html`<button class="btn magic wide" ${tap(showAutoForgePlan)}>${icon("pack_autoforge", 18)}${tMisc("Forge All")}</button>`
  }`;

// ---- the window

/** Opens the forge for an item: on the plan, or on the tiers for who forges by hand. */
export function openForgeModal(name: string): void {
  const planned = isOn("autoForgeOn");
  // An item without a material tier is priced as tier 1.
  const materialTier = getItemMaterialTier(name) ?? 1;
  Object.assign(shown, { name, materialTier, view: planned ? "plan" : "tiers" });
  byHand.forgeModalQty = 1;
  // Picks the lowest tier with any copy, even if there are too few to fuse, in which case no panel
  // opens yet. When a plan is shown, the earlier choice stays.
  if (!planned)
    byHand.forgeModalFromTier = RARITIES.find(({ tier }) => tier < TOP_TIER && countOfTier(name, tier) > 0)?.tier ?? 1;
  const subtitle = planned ? tMisc("Auto Forge plan") : tMisc("Select a rarity tier to forge");
  showLayer(
    ID,
    html`${itemIcon(name, 40)}<span class="forge-title">${getItemDisplay(name)}<small>${subtitle}</small></span>`,
    "",
  );
  // Has to follow showLayer, because draw looks for the body inside that layer.
  draw();
}

/** The player may earn more copies and gold while the window is open: it shows what a tap would do now. */
export function updateForgeWindow(): void {
  if (layerOpen(ID)) draw();
}

/** Shows what the fire has left and made. */
export function showForged(): void {
  // Reset before the redraw, so that the panel doesn't offer the number just used.
  byHand.forgeModalQty = 1;
  updateForgeWindow();
  // The list in the tab shows counts and reachable tiers, which the fusion has changed.
  refreshTab("forge");
}
