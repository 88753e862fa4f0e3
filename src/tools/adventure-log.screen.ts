import "./adventure-log.css";
import { icon, monsterIcon, skillIcon } from "../art/icon";
import { itemIcon } from "../art/item-icon";
import { CANDY_DEFS, CANDY_KINDS } from "../content/candy";
import type { PetDef } from "../content/pets";
import { TREASURE_COLOR } from "../content/treasures";
import { ZONES } from "../content/zones";
import { DAY_MS, deviceNow } from "../core/clock";
import { closeLayer, showLayer } from "../core/dialogs";
import { fmtCount, fmtTime } from "../core/format";
import { game } from "../core/game";
import { type Hole, html, inColour, type Markup } from "../core/markup";
import { show } from "../core/show";
import { tap } from "../core/taps";
import { _fill, getItemDisplay, tAmount, tHud, tMisc, tMon, tPetName, tPlace, tSkill } from "../core/text";
import { cancel, every } from "../core/timers";
import { SKILL_IDS } from "../core/types";
import { dimLine } from "../parts/controls";
import { colorizePetDesc, inGradient } from "../parts/descriptions";
import { itemLine } from "../parts/item-line";
import { getEventGrad } from "../world/calendar";
import {
  eventFinds,
  type GearKind,
  gearFound,
  killsByZone,
  PET_GROUPS,
  type PetGroup,
  petCount,
  petsOfBoss,
  type ResourceKind,
  resources,
} from "./adventure-log";

const LAYER = "adventure-log-modal";
const REFRESH_MS = 1000;
const ICON_SIZE = 22;

/** A heading in its colour, with a sum if there is any. */
const title = (colour: string, ...texts: string[]): Markup =>
  html`<h3 class="adv-title">${inColour(colour, texts.join(" · "))}</h3>`;

const eventTitle = (grad: string, ...texts: string[]): Markup =>
  html`<h3 class="adv-title">${inGradient(grad, texts.join(" · "))}</h3>`;

const line = (name: string, qty: number, colour: string, label: Hole = getItemDisplay(name)): Markup =>
  itemLine(itemIcon(name, ICON_SIZE), label, inColour(colour, fmtCount(qty)));

// ---- monsters

const petOfBoss = (pet: PetDef): Markup => {
  const owned = petCount(pet.name) > 0;
  const note = `${pet.name} ${owned ? "(owned)" : "(not obtained)"}`;
  return html`<i class="adv-boss-pet ${!owned && "missing-pet"} ${pet.isRecolor && "mutant"}" title="${note}">${icon(pet.icon, 18)}</i>`;
};

export function advBuildKillRows(): Markup {
  const zones = killsByZone();
  if (!zones.length) return dimLine(tMisc("No monsters vanquished yet."));
  return html`${zones.map(
    ({ zone, total, monsters }) => html`
      ${title("var(--text)", tPlace(ZONES[zone].name), tAmount(fmtCount(total), tPlace("vanquished")))}
      ${monsters.map(({ monster, kills }) =>
        itemLine(
          monsterIcon(monster, ICON_SIZE),
          [
            tMon(monster.name),
            monster.boss && html` <i class="boss-badge">${tMisc("BOSS")}</i>${petsOfBoss(monster.id).map(petOfBoss)}`,
          ],
          inColour("#f87171", fmtCount(kills)),
        ),
      )}`,
  )}`;
}

// ---- resources

const RESOURCE_LOOK = {
  wood: ["Wood", "#a16207"],
  ores: ["Ores", "#78716c"],
  bars: ["Bars", "#f59e0b"],
  bones: ["Bones", "#d1d5db"],
  hides: ["Hides", "#92400e"],
  fish: ["Fish", "#0ea5e9"],
  food: ["Food", "#f97316"],
  gems: ["Gems", "#a855f7"],
  treasures: ["Treasures", TREASURE_COLOR],
  potions: ["Potions", "#ec4899"],
  glyphs: ["Glyphstones & Imbued Glyphs", "#818cf8"],
  essences: ["Essences & Misc Materials", "#38bdf8"],
  other: ["Other", "var(--dim)"],
} as const satisfies Readonly<Record<ResourceKind, readonly [label: string, colour: string]>>;

const advBuildEventRows = (): Markup[] =>
  eventFinds().map(
    ({ event, currency, candies }) => html`
      ${eventTitle(event.grad, tMisc(event.logLabel))}
      ${line(event.dropItem, currency, event.color)}
      ${candies.map(({ name, qty }) => line(name, qty, CANDY_KINDS[CANDY_DEFS[name]?.kind ?? "xp"].color))}`,
  );

export function advBuildResRows(): Markup {
  const kinds = resources().map(({ kind, items }) => {
    const [label, colour] = RESOURCE_LOOK[kind];
    const total = items.reduce((sum, { qty }) => sum + qty, 0);
    return html`
      ${title(colour, tMisc(label), fmtCount(total))}
      ${items.map(({ name, qty }) => {
        const shown = getItemDisplay(name);
        return line(name, qty, "var(--green)", kind === "treasures" ? inColour(TREASURE_COLOR, shown) : shown);
      })}`;
  });
  const all = [...kinds, ...advBuildEventRows()];
  return all.length ? html`${all}` : dimLine(tMisc("No resources tracked yet."));
}

// ---- gear

const GEAR_LOOK = {
  melee: ["Melee", "#f87171"],
  ranged: ["Ranged", "#86efac"],
  rangedAmmo: ["Arrows", "#86efac"],
  magic: ["Magic", "#c084fc"],
  magicAmmo: ["Spells", "#c084fc"],
  helms: ["Crowns", "#94a3b8"],
  accessories: ["Accessories", "#fbbf24"],
  tomes: ["Tomes", "#f472b6"],
  tools: ["Tools", "#64748b"],
} as const satisfies Readonly<Record<GearKind, readonly [label: string, colour: string]>>;

export function advBuildGearRows(): Markup {
  const kinds = gearFound();
  if (!kinds.length) return dimLine(tMisc("No gear obtained yet."));
  return html`${kinds.map(({ kind, items }) => {
    const [label, colour] = GEAR_LOOK[kind];
    return html`${title(colour, tMisc(label))}${items.map(({ name, qty }) => line(name, qty, "var(--muted)"))}`;
  })}`;
}

// ---- pets

const PET_LOOK = {
  boss: ["Boss Pets", "#fbbf24"],
  worldBoss: ["World Boss Pets", "#6ee7b7"],
  monster: ["Monster Pets", "#f87171"],
  skilling: ["Skilling Pets", "#4ade80"],
  event: ["Event Pets", null],
} as const satisfies Readonly<Record<PetGroup, readonly [label: string, colour: string | null]>>;

function petRow({ name, icon: picture, desc }: PetDef): Markup {
  const count = petCount(name);
  return html`<div class="adv-pet ${!count && "missing-pet"}">
    ${icon(picture, 26)}
    <span><b>${tPetName(name)}</b><small>${colorizePetDesc(desc.split("<br>")[0])}</small></span>
    ${count > 0 && html`<b>${fmtCount(count)}</b>`}
  </div>`;
}

export function advBuildPetRows(): Markup {
  const ownedOf = (pets: readonly PetDef[]): number => pets.filter(({ name }) => petCount(name) > 0).length;
  const all = Object.values(PET_GROUPS).flat();
  return html`
    <p class="adv-sum">${_fill(tMisc("{0} / {1} Pets Collected"), ownedOf(all), all.length)}</p>
    ${Object.entries(PET_GROUPS).map(([group, pets]) => {
      const [label, colour] = PET_LOOK[group as PetGroup];
      const texts = [tMisc(label), `${ownedOf(pets)}/${pets.length}`];
      return html`
        ${colour ? title(colour, ...texts) : eventTitle(getEventGrad(), ...texts)}
        ${pets.map(petRow)}`;
    })}`;
}

// ---- time

const account = (created: number): Markup => {
  const days = Math.max(0, Math.floor((deviceNow() - created) / DAY_MS));
  return html`<div class="adv-age">
    <span>${tMisc("Account age")}</span><b>${_fill(tMisc(days === 1 ? "{0} day" : "{0} days"), fmtCount(days))}</b>
    <small>${tMisc("Created")} ${new Date(created).toLocaleDateString(undefined, { numberingSystem: "latn" })}</small>
  </div>`;
};

const timeIcon = (key: string): Markup => {
  const skill = SKILL_IDS.find((id) => id === key);
  return skill ? skillIcon(skill, ICON_SIZE) : icon("attack", ICON_SIZE);
};

function timeSpent(): Markup {
  const rows = Object.entries(game.timeSpent ?? {})
    .filter(([, ms]) => ms > 0)
    .sort(([, a], [, b]) => b - a);
  if (!rows.length) return dimLine(tMisc("Time played starts counting from this update."));
  const total = rows.reduce((sum, [, ms]) => sum + ms, 0);
  return html`
    ${title("var(--text)", tMisc("Time played"), fmtTime(total))}
    ${rows.map(([key, ms]) =>
      itemLine(
        timeIcon(key),
        html`${key === "combat" ? tMisc("Combat") : tSkill(key)} <small>${Math.round((ms / total) * 100)}%</small>`,
        fmtTime(ms),
      ),
    )}`;
}

export const advBuildTimeRows = (): Markup =>
  html`${game.accountCreated && account(game.accountCreated)}${timeSpent()}`;

// ---- the window

const TABS = {
  kills: { picture: "kills", label: () => tHud("Vanquished"), colour: "#f87171", draw: advBuildKillRows },
  res: { picture: "resources", label: () => tMisc("Resources"), colour: "#4ade80", draw: advBuildResRows },
  gear: { picture: "gear_log", label: () => tMisc("Gear"), colour: "#94a3b8", draw: advBuildGearRows },
  pets: { picture: "goblin_chieftain_pet", label: () => tMisc("Pets"), colour: "#a78bfa", draw: advBuildPetRows },
  time: { picture: "clock", label: () => tMisc("Time"), colour: "#a78bfa", draw: advBuildTimeRows },
} as const;
type AdvTab = keyof typeof TABS;

const log = {
  /** Remembered until the page reloads. */
  _advActiveTab: "kills" as AdvTab,
  refresh: null as number | null,
};

function closeAdventureLog(): void {
  cancel(log.refresh);
  log.refresh = null;
  closeLayer(LAYER);
}

/** Brings the open tab up to date, for as long as this very window is there. */
function refresh(body: Element): void {
  if (!body.isConnected) cancel(log.refresh);
  else show(body, TABS[log._advActiveTab].draw());
}

function openLogTab(tab: AdvTab): void {
  log._advActiveTab = tab;
  show(document.getElementById("adv-tabs"), tabButtons());
  const body = document.getElementById("adv-body");
  if (!body) return;
  refresh(body);
  body.scrollTop = 0;
}

const tabButton = (tab: AdvTab): Markup => {
  const { picture, label, colour } = TABS[tab];
  return html`<button id="adv-tab-${tab}" class="${tab === log._advActiveTab && "on"}" style="--tab:${colour}" ${tap(openLogTab, tab)}>${icon(picture, 18)}${label()}</button>`;
};

const tabButtons = (): Markup => html`${(Object.keys(TABS) as AdvTab[]).map(tabButton)}`;

/** Sums up what the player has ever done, and counts on while it is open. */
export function openAdventureLog(): void {
  closeAdventureLog();
  showLayer(
    LAYER,
    html`${icon("adventure_log", 24)}${tMisc("Adventure Log")}`,
    html`<div id="adv-tabs">${tabButtons()}</div><div id="adv-body"></div>`,
    tap(closeAdventureLog),
  );
  const body = document.getElementById("adv-body");
  if (!body) return;
  refresh(body);
  document.getElementById(`adv-tab-${log._advActiveTab}`)?.scrollIntoView({ inline: "center", block: "nearest" });
  log.refresh = every(REFRESH_MS, () => refresh(body));
}
