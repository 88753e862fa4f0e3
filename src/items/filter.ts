/** What the player typed into the items tab's search field; never saved. */
export const inventoryFilter = {
  /** Folded for comparing; empty when nothing is searched. */
  _invFilter: "",
  _invFilterRaw: "",
};

/** Makes texts alike that differ in capitals or accents only. */
export const _foldSearch = (text: string): string =>
  text
    .toLowerCase()
    .normalize("NFD")
    .replace(/[\u0300-\u036f]/g, "");

export const searching = (): boolean => inventoryFilter._invFilter !== "";

/** Whether the running search finds a name. */
export const isFound = (shown: string): boolean => _foldSearch(shown).includes(inventoryFilter._invFilter);

/** A search shows its finds unfolded. These have been folded since it began, by their keys. */
export const foldedFinds = new Set<string>();

export function setInventoryFilter(text: string): void {
  const filter = _foldSearch(text).trim();
  if (!filter || !searching()) foldedFinds.clear();
  inventoryFilter._invFilterRaw = text;
  inventoryFilter._invFilter = filter;
}

export const clearInventoryFilter = (): void => setInventoryFilter("");
