import { itemIcon } from "../art/item-icon";
import { fmt } from "../core/format";
import type { Hole } from "../core/markup";
import { _fill, getItemDisplay, tMisc } from "../core/text";
import { confirmDeal } from "../parts/deal";
import type { Sale } from "./sell";

/** Asks before something is sold. `what` stands in the title, after the number. */
export const askToSell = (
  { qty, gold }: Sale,
  what: string,
  show: { picture?: Hole; name: Hole; text?: Hole },
  agree: () => void,
): void =>
  confirmDeal({
    title: _fill(tMisc("Sell {0}?"), `${fmt(qty)}× ${what}`),
    picture: null,
    ...show,
    gold,
    label: tMisc("You get"),
    answer: tMisc("Sell"),
    agree,
  });

/** As `askToSell`, for units of one item; `tier` stands behind its name. */
export const askToSellItem = (sale: Sale, item: string, tier: Hole, agree: () => void): void => {
  const what = getItemDisplay(item);
  askToSell(sale, what, { picture: itemIcon(item, 48), name: [what, " ", tier] }, agree);
};
