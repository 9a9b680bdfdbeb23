/**
 * Copies a record without its undefined and null entries; 0, '' and false stay.
 */
export const omitUndefinedOrNull = <Value>(
  record: Record<string, Value>,
): Record<string, NonNullable<Value>> =>
  Object.fromEntries(
    Object.entries(record).filter(
      (entry): entry is [string, NonNullable<Value>] => entry[1] !== undefined && entry[1] !== null,
    ),
  );
