/** For `accepts`: what an answer has to be, before its fields are looked at. */
export const isRecord = (data: unknown): data is object =>
  typeof data === 'object' && data !== null && !Array.isArray(data);

export const isListOfRecords = (data: unknown): data is object[] =>
  Array.isArray(data) && data.every(isRecord);
