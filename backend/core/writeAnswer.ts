import { isRecord } from './fields';
import type { Answer } from './http';

/**
 * The answer as text. A field without a value is written as null, as servers do whose records have fixed fields; so is
 * one that only others of the same list have. Who reads it can't count on a missing field to be absent.
 */
export function writeAnswer(body: Answer): string {
  // A copy: the answer holds records of the world itself.
  const copy = JSON.parse(JSON.stringify(body, (_, value) => (value === undefined ? null : value)));
  nameMissing([copy]);
  return JSON.stringify(copy);
}

/** Gives records of one kind the same fields, and so on with what lies in them. */
function nameMissing(records: Record<string, unknown>[]): void {
  for (const name of new Set(records.flatMap(Object.keys))) {
    for (const record of records) record[name] ??= null;
    nameMissing(records.flatMap((record) => [record[name]].flat(3)).filter(isRecord));
  }
}
