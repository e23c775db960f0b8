/** Puts a text on the clipboard. Fails where the device refuses that. */
export type CopyText = (text: string) => Promise<void>;
