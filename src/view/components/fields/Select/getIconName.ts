/** The sign at the right of the row: a cross takes the choice back, a caret opens the list. */
export const getIconName = (canToggle: boolean, isAtDefault: boolean) =>
  canToggle && !isAtDefault ? 'ic_x' : 'ic_caret_down';
