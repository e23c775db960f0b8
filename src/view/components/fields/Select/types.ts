/**
 * Pairs the text a member sees with the value that is reported.
 */
export interface SelectOption {
  label: string;
  value: string;
}

export type SelectOptions = readonly SelectOption[];
