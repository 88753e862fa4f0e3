/** What the player looks at in the town; never saved. */
export const townView = {
  /** Where the back button of a shop leads when the player came from a skill page. */
  _returnFrom: null as string | null,
};
