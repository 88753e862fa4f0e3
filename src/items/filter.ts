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

/** Whether a search leaves a name in the list. */
export const isFound = (shown: string): boolean =>
  !searching() || _foldSearch(shown).includes(inventoryFilter._invFilter);

export function setInventoryFilter(text: string): void {
  inventoryFilter._invFilterRaw = text;
  inventoryFilter._invFilter = _foldSearch(text).trim();
}

export const clearInventoryFilter = (): void => setInventoryFilter("");
