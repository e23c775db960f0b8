/** Height of the panel, and how far down it hides. */
export const DRAWER_HEIGHT = 230;
export const DRAWER_HEADER_HEIGHT = 68;
