/** Links bring flags as texts. */
export const convertToBoolean = (value: unknown): boolean =>
  value === true || (typeof value === 'string' && value.toLowerCase() === 'true');
