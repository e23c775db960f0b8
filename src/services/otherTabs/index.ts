/** Phones run the application once. */
export const followOtherTabs = (_restart?: () => void): void => undefined;
