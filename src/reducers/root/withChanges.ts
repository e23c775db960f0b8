/**
 * The record with the given fields laid over it; absent fields keep their values. When nothing differs it is the
 * same record, so that what is drawn from it is left alone.
 */
export function withChanges<Fields extends object>(
  record: Fields,
  changes: Partial<Fields> | null | undefined,
): Fields {
  const changed = Object.entries(changes ?? {}).filter(
    ([name, value]) => value !== undefined && !Object.is(value, record[name as keyof Fields]),
  );
  return changed.length === 0 ? record : {...record, ...Object.fromEntries(changed)};
}
