/** Tells of addresses that open the application while it runs. The result ends that. */
export type ListenToAddresses = (handler: (address: string) => void) => () => void;
