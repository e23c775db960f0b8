/**
 * The first moment of the month that lies so many months later. Months are compared as instants, and where the clocks
 * change at midnight a month can begin at one o'clock: so it is made anew, and never counted on from another one.
 */
export const monthsFrom = (date: Date, count: number): Date =>
  new Date(date.getFullYear(), date.getMonth() + count);

export const isSameMonth = (one: Date, other: Date): boolean =>
  monthsFrom(one, 0).getTime() === monthsFrom(other, 0).getTime();
