/**
 * The records by date, newest first. Those of one moment come in the reverse of their order in the list, those
 * without a date come last.
 */
export function newestFirst<Item>(items: readonly Item[], dateOf: (item: Item) => Date | null): Item[] {
  const timeOf = (item: Item) => dateOf(item)?.getTime() ?? 0;
  return [...items].reverse().sort((one, other) => timeOf(other) - timeOf(one));
}
