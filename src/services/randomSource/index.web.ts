// Browsers have a source of random numbers.
export {};
