/** Phones have the whole program at hand. */
export {};
