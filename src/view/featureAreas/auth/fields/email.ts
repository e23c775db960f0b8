/** Keyboards and clipboards like to add a space, which no address begins or ends with. */
export const parseEmail = <Value>(entered: Value) => (typeof entered === 'string' ? entered.trim() : entered);
