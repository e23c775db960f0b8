/** What lists call a bank account: the member's own name for it, else "Example Bank...1234". */
export const getAccountName = (
  ownName: string | null | undefined,
  institutionName: string | null | undefined,
  lastFour: string | null | undefined,
): string => ownName || `${institutionName ?? ''}${lastFour ? `...${lastFour}` : ''}`;
