/** Bytes of the device's file at an address, or null when there is none. */
export type SizeOfFile = (address: string) => number | null;
