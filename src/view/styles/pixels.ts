/** A length as the elements of sheets take it, such as "12px". */
export type Pixels = `${number}px`;

export const pixelsOf = (length: Pixels) => Number.parseFloat(length);
