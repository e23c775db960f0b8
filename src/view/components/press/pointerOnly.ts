/**
 * For a pressable area around a control that does the same. Keys and screen readers take the control, which also tells
 * its state.
 */
export const pointerOnly = {accessible: false, role: 'none', tabIndex: -1} as const;
