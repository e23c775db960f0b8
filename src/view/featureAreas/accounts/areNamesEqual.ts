/** Whether two names read the same. An empty name is like no other: several accounts may have none. */
export const areNamesEqual = (one: string | null | undefined, other: string | null | undefined): boolean =>
  Boolean(one) && one?.toLowerCase() === other?.toLowerCase();
