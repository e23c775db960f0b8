interface ActionSheetOptions {
  /** Three at most: Android's dialog has room for no more. */
  options: string[];
  cancelButtonIndex: number;
}

export type ShowActionSheet = (options: ActionSheetOptions, onChoose: (index: number) => void) => void;
