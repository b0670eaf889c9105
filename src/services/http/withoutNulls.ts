import { isRecord } from './answerShape';

/**
 * Many back ends write a field that a record doesn't have as null, and some an entry of a list. The app knows one kind of
 * missing, so both are taken out of an answer, at any depth. Only `data` as a whole stays null: it says that there is nothing,
 * also where it was left out. Without it, pages would go on waiting for their answer.
 */
export function withoutNulls(body: unknown): unknown {
  const kept = withoutNullFields(body);
  const isNothing = isRecord(kept) && !('data' in kept);
  return isNothing ? { ...kept, data: null } : kept;
}

/** A plain loop: a large menu has tens of thousands of fields, and pairs for each would take longer than parsing it. */
function withoutNullFields(value: unknown): unknown {
  if (Array.isArray(value)) return value.filter((one) => one !== null).map(withoutNullFields);
  if (typeof value !== 'object' || value === null) return value;
  const record: Record<string, unknown> = { ...value };
  const kept: Record<string, unknown> = {};
  for (const name in record) {
    if (record[name] !== null) kept[name] = withoutNullFields(record[name]);
  }
  return kept;
}
