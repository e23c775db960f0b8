export interface BrowserTab {
  /**
   * Shows a page over the application. Where that can be told, the promise ends when the member closes it, with how
   * that came about. A `plain` page has neither title nor share menu, and a bar that makes way.
   */
  open: (address: string, look?: 'plain') => Promise<string | undefined>;
  /** Takes the page away again, where the application can. */
  close: () => void;
}
