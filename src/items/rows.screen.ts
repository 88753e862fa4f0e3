/*
 * Draws the rows of the items tab. `itemRow` sends items with tiers to `tieredRow` and the rest to
 * `plainRow`, while event currency, tomes, pets and whistles have builders of their own; all of
 * them fill the one template `row`. Buttons are bound to the functions that equip, lock, use or
 * open, with their arguments fixed at drawing time. Between drawings `updateHoldings` changes only
 * the counts, and it finds its way by `data-item`, `.item-name` and `.inv-count`, so these hooks
 * must stay.
 */
import "./rows.css";
import { itemIcon } from "../art/item-icon";
import { candyDesc } from "../bonuses/candy";
import { _isKeptFood, toggleKeptFood } from "../combat/food";
import { CANDY_DEFS, CANDY_KINDS } from "../content/candy";
import { FOOD_HEALS } from "../content/cooking";
import { EQUIPMENT } from "../content/equipment";
import type { SeasonalEvent } from "../content/events";
import { POTIONS } from "../content/potions";
import type { Tool } from "../content/tools";
import { TREASURE_COLOR } from "../content/treasures";
import { WORLD_BOSS } from "../content/weekly-bosses";
import { fmtCount, fmtTime, hundredths } from "../core/format";
import { game } from "../core/game";
import { holdSteady } from "../core/hold";
import { getBestRarityTier, getItemRarityBreakdown, itemHasRarity, type TierHeld } from "../core/holdings";
import { getLevel } from "../core/levels";
import { type Hole, html, inColour, type Markup } from "../core/markup";
import { getRarityByTier } from "../core/rarity";
import { switchTab } from "../core/screen";
import { show } from "../core/show";
import { rowText } from "../core/syllables";
import { tap } from "../core/taps";
import { _fill, getItemDisplay, tMisc, tPetName, tPlace, tRarity, tSlotLabel } from "../core/text";
import { inTier, tierName } from "../core/tier-look";
import { after } from "../core/timers";
import { SLOT_IDS, type SlotId, type Tier } from "../core/types";
import {
  _isKeptAmmo,
  _isKeptAmmoTier,
  _isLockableAmmo,
  _keptAmmoNote,
  toggleKeptAmmo,
  toggleKeptAmmoTier,
} from "../gear/ammo";
import { equipItem, equipItemRarity, unequipSlot } from "../gear/equip";
import { _lockBtnHtml } from "../gear/locks.screen";
import { equipToolByName, type SkillTool, toolNamed, unequipTool } from "../gear/tools";
import { toolSpeed, wornTier, wornToolTier } from "../gear/worn";
import { colorizePetDesc, colorizePotionDesc, inGradient } from "../parts/descriptions";
import { getPetDef } from "../pets/pets";
import { equipPet, unequipPet } from "../pets/wear-pet";
import {
  COMBAT_WHISTLE,
  PET_WHISTLE_DAY_MS,
  PET_WHISTLE_WEEK_MS,
  SKILLING_WHISTLE,
  usePetWhistle,
  useSkillWhistle,
  whistleMsLeft,
} from "../pets/whistles";
import { _containerAccent } from "../world/chests";
import { OPENABLES, openContainer } from "./containers";
import { showContainerPreview } from "./containers.screen";
import { TOMES, useCandy, usePotion, useQty, useTome } from "./drink";
import { unfold } from "./folds.screen";
import { type Entry, healOf, type SectionKey } from "./sections";

const ICON_SIZE = 28;

/** The parts of a row; what is missing takes no room. */
interface Row {
  /**
   * The raw name, not the displayed one: it ends up in `data-item`, by which `updateHoldings`
   * looks for the row.
   */
  item: string;
  picture?: Markup;
  name: Hole;
  qty: number;
  badge?: string | undefined;
  lines?: readonly Hole[];
  actions?: readonly Hole[];
  look?: Hole;
  /** A tap on the row beside its buttons. */
  call?: Markup | undefined;
  arrow?: Hole;
}

/**
 * Zero gives an empty text instead of x0. The live update uses this function too, so a count looks
 * the same however it was drawn.
 */
export const countText = (qty: number): string => (qty > 0 ? `x${fmtCount(qty)}` : "");

/**
 * The count has its element even when the text is empty, so that a later update has a place to
 * write to. The bar for the actions, however, is left out when every action is false or undefined.
 * The tap for the row sits on the info part and not on the outer element, which keeps it apart
 * from the buttons.
 */
const row = (r: Row): Markup => html`
  <div class="inv-item ${r.look}" data-item="${r.item}">
    <div class="inv-info" ${r.call}>
      ${r.picture}
      <div class="inv-text">
        <span class="item-name">${r.name}</span>
        <span class="inv-count">${countText(r.qty)}</span>
        ${r.badge && html`<span class="inv-badge">${r.badge}</span>`}
        ${r.lines?.map((line) => line && html`<div class="inv-line">${line}</div>`)}
      </div>
      ${r.arrow}
    </div>
    ${r.actions?.some(Boolean) && html`<div class="inv-actions">${r.actions}</div>`}
  </div>`;

const button = (label: Hole, call: Markup, colour?: string): Markup =>
  html`<button class="inv-btn" style="${colour && `--accent:${colour}`}" ${call}>${label}</button>`;

/**
 * The default label is worked out at each call, so `tMisc` is asked when the row is drawn and not
 * once at loading.
 */
const equipButton = (call: Markup, label = tMisc("Equip")): Markup => button(label, call);
const unequipButton = (call: Markup, label = tMisc("Unequip")): Markup =>
  html`<button class="inv-btn off" ${call}>${label}</button>`;

/** "Use", or "Use 10x". */
const useLabel = (qty: number): string => tMisc("Use") + (qty > 1 ? ` ${qty}x` : "");

/**
 * An entry with a slot shows the tier worn there; an entry in the bag shows the best tier held.
 * The two can differ for the same item.
 */
const shownTier = ({ name, slot }: Entry): Tier => (slot ? wornTier(slot) : getBestRarityTier(name));

/** The name of a row, with its tier if it has one. */
export const shownName = (entry: Entry): string =>
  itemHasRarity(entry.name) ? tierName(shownTier(entry), entry.name) : getItemDisplay(entry.name);

// ---- what is worn

const isAmmo = (name: string): boolean => EQUIPMENT[name]?.slot === "ammo";

/** Ammunition stands in the bag and in its slot at once, so its row in the bag says so too. */
const wornSlot = ({ name, slot }: Entry): SlotId | undefined =>
  slot ?? (isAmmo(name) ? SLOT_IDS.find((id) => game.equip[id] === name) : undefined);

// ---- tools

/** A worn tool comes off; another one goes on as soon as the level allows it. */
function toolButton({ tool, skill }: SkillTool, tier: Tier, isWorn: (worn: Tier) => boolean): Markup {
  // The caller decides which worn tier counts. With tier 3 worn and tier 5 as the best held, the
  // main row asks for 3 >= 5 and offers to equip, while the line of tier 3 asks for 3 === 3 and
  // offers to take it off.
  if (game.tools[skill] === tool.name && isWorn(wornToolTier(skill))) return unequipButton(tap(unequipTool, skill));
  // Below the level the button is disabled, has no tap and names the level that is needed.
  return getLevel(game.skills[skill]) >= tool.level
    ? equipButton(tap(equipToolByName, tool.name, tier))
    : html`<button class="inv-btn" disabled>${tMisc("Lvl")} ${tool.level}</button>`;
}

/**
 * The speed depends on the tier, so each tier line of a tool shows its own.
 */
export const speedText = (tool: Tool, tier: Tier): string =>
  _fill(tMisc("{0}x speed"), hundredths(toolSpeed(tool.speed, tier)));

// ---- items with tiers

function tierLine(name: string, { tier, qty }: TierHeld): Markup {
  const gear = EQUIPMENT[name];
  const held = toolNamed(name);
  const rarity = getRarityByTier(tier);
  // Name and tier must both match, or every tier line of a worn item would lose its equip button.
  const worn = gear && game.equip[gear.slot] === name && wornTier(gear.slot) === tier;
  return html`
    <div class="inv-tier" style="--tier:${rarity.color}">
      <span class="inv-tier-name">${inTier(tier, tRarity(rarity.name))}</span>
      <span class="inv-tier-count">${countText(qty)} <small>(${held ? speedText(held.tool, tier) : `${rarity.mult}x`})</small></span>
      ${_isLockableAmmo(name) && _lockBtnHtml(_isKeptAmmoTier(name, tier), tap(toggleKeptAmmoTier, name, tier))}
      ${held ? toolButton(held, tier, (other) => other === tier) : gear && !worn && equipButton(tap(equipItemRarity, name, tier))}
    </div>`;
}

const tierLines = (name: string): Markup[] => getItemRarityBreakdown(name).map((line) => tierLine(name, line));

const tiersArrow = (open: boolean): Markup => html`<i class="fold-arrow ${open && "open"}"></i>`;

/** Shows the tiers of an item one by one, or no longer, in every section that lists it. */
function toggleItemExpand(name: string): void {
  // Folding deletes the key instead of storing false, so the record holds only names that are
  // unfolded.
  game.expandedItems ??= {};
  const open = !game.expandedItems[name];
  if (open) game.expandedItems[name] = true;
  else delete game.expandedItems[name];
  for (const box of document.querySelectorAll<HTMLElement>("[data-tiers]")) {
    // Comparing the raw value here avoids a selector with the name in it, which would need
    // escaping for names with quotes.
    if (box.dataset.tiers !== name) continue;
    // The arrow is in the row above the box, so the way to it leads through the parent they share.
    show(box.parentElement?.querySelector(".tiers-arrow") ?? null, tiersArrow(open));
    // The lines are drawn anew at each unfolding, since counts may have changed while the box was
    // closed. They go in before `unfold` runs. On folding, the old lines are left in place.
    if (open) show(box, html`${tierLines(name)}`);
    unfold(box, open);
  }
}

function tieredRow(entry: Entry): Markup {
  const { name, qty, slot } = entry;
  const worn = wornSlot(entry);
  // Worn gear is one piece of one tier, so there is nothing to break down. Ammo in its slot keeps
  // the list of its tiers.
  const single = slot && !isAmmo(name);
  const tiers = single ? [] : getItemRarityBreakdown(name);
  const tier = shownTier(entry);
  // Lockable ammo is equipped without naming a tier; other gear goes on in the tier that the row
  // shows.
  const lockable = _isLockableAmmo(name);
  // An entry with a slot always gets the unequip button, so the tool lookup is needed only for
  // entries in the bag.
  const held = slot ? null : toolNamed(name);
  const kept = _keptAmmoNote(name);
  const open = game.expandedItems[name] === true;
  // With a single tier the row has no arrow, no list and no tap, as the row itself already says it
  // all.
  const more = tiers.length > 1;
  return html`
    <div class="inv-item-group" style="--tier:${getRarityByTier(tier).color}">
      ${row({
        item: name,
        look: ["tiered", worn && " worn"],
        picture: itemIcon(name, ICON_SIZE),
        name: inTier(tier, shownName(entry)),
        qty,
        badge: worn && tSlotLabel(worn),
        lines: [kept && html`<span class="text-gold">${kept}</span>`],
        call: more ? tap(toggleItemExpand, name) : undefined,
        arrow: more && html`<span class="tiers-arrow">${tiersArrow(open)}</span>`,
        actions: [
          lockable && _lockBtnHtml(_isKeptAmmo(name), tap(toggleKeptAmmo, name)),
          worn
            ? unequipButton(tap(unequipSlot, worn))
            : held
              ? toolButton(held, tier, (other) => other >= tier)
              : EQUIPMENT[name] && equipButton(lockable ? tap(equipItem, name) : tap(equipItem, name, tier)),
        ],
      })}
      ${more && html`<div class="inv-tiers" data-tiers="${name}">${open && tierLines(name)}</div>`}
    </div>`;
}

// ---- all others

function details(name: string): Hole[] {
  // Each part is looked up on its own, and what doesn't apply yields a false or empty value that
  // `row` skips. Raw food that is missing from `FOOD_HEALS` shows what `healOf` gives, if that is
  // above zero.
  const potion = POTIONS[name];
  const candy = CANDY_DEFS[name];
  const kept = _keptAmmoNote(name);
  return [
    FOOD_HEALS[name]
      ? html`<span class="text-green">+${FOOD_HEALS[name]} HP</span>${_isKeptFood(name) && html` · <span class="text-gold">${tMisc("Not auto-eaten")}</span>`}`
      : name.startsWith("Raw ") && healOf(name) > 0 && `+${healOf(name)} HP`,
    potion && colorizePotionDesc(potion.desc),
    candy && inColour(CANDY_KINDS[candy.kind].color, candyDesc(candy)),
    kept && html`<span class="text-gold">${kept}</span>`,
  ];
}

/**
 * Sections that are not listed here keep the plain text colour, unless an event lends its
 * gradient, which comes first.
 */
const NAME_COLORS: Readonly<Partial<Record<SectionKey, string>>> = {
  Treasures: TREASURE_COLOR,
  WorldBoss: WORLD_BOSS.color,
};

function plainRow(section: SectionKey, entry: Entry, event: SeasonalEvent | undefined): Markup {
  const { name, qty } = entry;
  const worn = wornSlot(entry);
  const lockable = _isLockableAmmo(name);
  // The quantity decides which buttons a container has: none at 0, Open at 1, and both All and
  // Open from 2 on. A tap on the row explains the contents instead of opening it.
  const container = name in OPENABLES;
  const colour = NAME_COLORS[section];
  const shown = rowText(getItemDisplay(name));
  const accent = _containerAccent(name);
  return row({
    item: name,
    look: worn && "worn",
    picture: itemIcon(name, ICON_SIZE),
    name: event ? inGradient(event.grad, shown) : colour ? inColour(colour, shown) : shown,
    qty,
    badge: worn && tSlotLabel(worn),
    lines: details(name),
    call: container ? tap(showContainerPreview, name) : undefined,
    actions: [
      FOOD_HEALS[name] && _lockBtnHtml(_isKeptFood(name), tap(toggleKeptFood, name)),
      lockable && _lockBtnHtml(_isKeptAmmo(name), tap(toggleKeptAmmo, name)),
      worn && unequipButton(tap(unequipSlot, worn)),
      !worn && EQUIPMENT[name] && equipButton(lockable ? tap(equipItem, name) : tap(equipItem, name, 1)),
      CANDY_DEFS[name] && button(useLabel(useQty.candyUseQty), tap(useCandy, name, useQty.candyUseQty)),
      POTIONS[name] && button(useLabel(useQty.potionUseQty), holdSteady(usePotion, name, useQty.potionUseQty)),
      container && qty > 1 && button(tMisc("All"), tap(openContainer, name, true), accent),
      container && qty > 0 && button(tMisc("Open"), tap(openContainer, name), accent),
    ],
  });
}

/** The row of an entry in one of the common sections. */
export const itemRow = (section: SectionKey, entry: Entry, event?: SeasonalEvent): Markup =>
  itemHasRarity(entry.name) ? tieredRow(entry) : plainRow(section, entry, event);

// ---- rows of their own kind

const SHOP_DRAWN_MS = 100;

/**
 * The shop's section exists only after the events tab is drawn, hence the short wait before
 * scrolling. If it isn't there by then, nothing happens.
 */
function openEventShop(): void {
  switchTab("events");
  after(SHOP_DRAWN_MS, () => document.getElementById("event-shop-section")?.scrollIntoView({ behavior: "smooth" }));
}

/**
 * Currency can't be used from the bag, so its one button leads to the shop.
 */
export const eventRow = ({ name, qty }: Entry, event: SeasonalEvent): Markup =>
  row({
    item: name,
    picture: itemIcon(name, ICON_SIZE),
    name: inGradient(event.grad, getItemDisplay(name)),
    qty,
    actions: [button(tPlace("Event Shop"), tap(openEventShop), event.color)],
  });

/**
 * The tome preview takes this colour as well, so row and window match.
 */
export const TOME_COLOR = "#f472b6";
export const WHISTLE_COLOR = "#a78bfa";

export function tomeRow({ name, qty }: Entry): Markup {
  const prayer = TOMES[name];
  // A tome without a known prayer counts as not used and keeps its Use button. Once the prayer is
  // unlocked, further copies show a disabled button.
  const used = prayer !== undefined && game.unlockedTomes.includes(prayer);
  return row({
    item: name,
    name: inColour(TOME_COLOR, getItemDisplay(name)),
    qty,
    lines: [used ? tMisc("✓ Blessing already unlocked") : tMisc("Use to unlock a new Divinity blessing")],
    actions: [
      used
        ? html`<button class="inv-btn" disabled>${tMisc("Used")}</button>`
        : button(tMisc("Use"), tap(useTome, name)),
    ],
  });
}

/**
 * The row shows only the part of the description before the first line break, while the preview
 * shows it whole. Splitting gives at least one part, so the empty fallback is there for the types.
 */
export function petRow({ name, qty }: Entry): Markup {
  const pet = getPetDef(name);
  const worn = game.equip.pet === name;
  return row({
    item: name,
    look: worn && "worn",
    picture: itemIcon(name, ICON_SIZE),
    name: tPetName(name),
    qty,
    badge: worn ? tMisc("Pet") : undefined,
    lines: [pet && colorizePetDesc(pet.desc.split("<br>")[0] ?? "")],
    actions: [
      worn
        ? unequipButton(tap(unequipPet), tMisc("pet_unequip"))
        : equipButton(tap(equipPet, name), tMisc("pet_equip")),
    ],
  });
}

export function whistleRow({ name, qty }: Entry): Markup {
  const skilling = name.startsWith("Skilling");
  // Anything that doesn't end in "(1 day)" counts as a week, so the plain "Pet Whistle" is worth 7
  // days, just like "Pet Whistle (7 days)".
  const week = !name.endsWith("(1 day)");
  // The time left belongs to the kind of whistle, not to the item, so the rows for 1 day and 7
  // days of one kind show the same remainder. While it runs, it takes the place of the
  // description; the Use button stays, since time stacks.
  const left = whistleMsLeft(skilling ? SKILLING_WHISTLE : COMBAT_WHISTLE);
  const about = skilling
    ? week
      ? tMisc("+15% skilling pet catch rate, 7 days (time stacks)")
      : tMisc("+15% skilling pet catch rate, 1 day (time stacks)")
    : _fill(tMisc("+15% boss & monster pet catch rate, {0} (time stacks)"), week ? tMisc("7 days") : tMisc("1 day"));
  return row({
    item: name,
    picture: itemIcon(name, ICON_SIZE),
    name: inColour(WHISTLE_COLOR, getItemDisplay(name)),
    qty,
    lines: [
      left > 0 ? html`<span class="text-green">${_fill(tMisc("Active: {0} left"), fmtTime(left))}</span>` : about,
    ],
    actions: [
      button(
        tMisc("Use"),
        tap(skilling ? useSkillWhistle : usePetWhistle, week ? PET_WHISTLE_WEEK_MS : PET_WHISTLE_DAY_MS),
      ),
    ],
  });
}
