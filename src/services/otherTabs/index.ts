/** Phones run the application once. */
export const followOtherTabs = (): void => undefined;
