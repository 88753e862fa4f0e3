/** What the player typed into the items tab's search field; never saved. */
export const inventoryFilter = {
  /** Folded for comparing; empty when nothing is searched. */
  _invFilter: "",
  _invFilterRaw: "",
};
