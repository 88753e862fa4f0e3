import "./settings.css";
import { type Hole, html, type Markup } from "../core/markup";
import { isOn, type Switch, toggleSwitch } from "../core/switches";
import { tap } from "../core/taps";
import { onOff } from "./controls";

/** A choice among several; `color` is the one it has while it is chosen, if not green. */
export const pill = (label: string, on: boolean, call: Markup, look: { color?: string; tip?: string } = {}): Markup =>
  html`<button class="pill ${on && "on"}" aria-pressed="${String(on)}" title="${look.tip ?? ""}"
    style="${on && look.color ? `border-color:${look.color};color:${look.color}` : ""}" ${call}>${label}</button>`;

export const settingRow = (title: string, about: string | null, controls: Hole): Markup => html`
  <div class="setting">
    <div class="setting-text"><b>${title}</b>${about && html`<span>${about}</span>`}</div>
    <div class="setting-controls">${controls}</div>
  </div>`;

/** A setting that is on or off. */
export const toggleRow = (title: string, about: string, setting: Switch): Markup =>
  settingRow(title, about, onOff(isOn(setting), tap(toggleSwitch, setting)));

export const settingGroup = (title: string, content: Hole): Markup =>
  html`<h3 class="setting-group">${title}</h3>${content}`;
