export interface BrowserTab {
  /** Shows a page over the application. Where that can be told, the promise ends when the member closes it. */
  open: (address: string) => Promise<void>;
  /** Takes the page away again, where the application can. */
  close: () => void;
}
