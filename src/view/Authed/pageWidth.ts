/** The widest that a page's column grows in the browser, with its 12 pixels at either side. */
export const PAGE_WIDTH = 624;
