export type EventParameters = Record<string, unknown>;

/** The parameters that have a value. A copy: callers may go on changing their record. */
export const presentOnly = (parameters: EventParameters): EventParameters =>
  Object.fromEntries(Object.entries(parameters).filter(([, value]) => value !== undefined));
