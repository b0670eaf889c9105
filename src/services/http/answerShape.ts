/** For `accepts`: what an answer has to be, before its fields are looked at. */
export const isRecord = (data: unknown): data is object =>
  typeof data === 'object' && data !== null && !Array.isArray(data);

export const isListOfRecords = (data: unknown): data is object[] =>
  Array.isArray(data) && data.every(isRecord);

type Entry<Data> = Data extends readonly (infer One)[] ? One : Data;

export interface Listed<Data> {
  /**
   * For lists: the fields without which a record can't be shown. Records that lack one are left out, and an answer
   * that holds nothing is an empty list.
   */
  needs?: readonly (keyof Entry<Data> & string)[];
}

/** The answer's list without the records that can't be shown. */
export function showable<Data>(data: Data, needs: readonly string[] | undefined): Data {
  if (!needs) return data;
  const records: unknown = data ?? [];
  if (!Array.isArray(records)) return data;
  const hasAll = (record: unknown) => isRecord(record) && needs.every((name) => name in record);
  return records.filter(hasAll) as Data;
}
