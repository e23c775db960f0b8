/** The address that the application was opened with. */
interface OpeningAddress {
  /** Null when the application was simply started. */
  pathname: string | null;
  searchParams: Record<string, string>;
}

export type ReadOpeningAddress = () => Promise<OpeningAddress>;
