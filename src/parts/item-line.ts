import "./item-line.css";
import { type Hole, html, type Markup } from "../core/markup";

/** A line of a dense list: a picture, a name that may wrap, and a value at the right. */
export const itemLine = (picture: Hole, name: Hole, value: Hole): Markup => html`
  <div class="item-line">${picture}<span class="item-line-name">${name}</span><span class="item-line-value">${value}</span></div>`;
