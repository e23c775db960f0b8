/** Height of the panel, without what the phone's own bar takes. */
export const DRAWER_HEIGHT = 230;
export const DRAWER_HEADER_HEIGHT = 68;
