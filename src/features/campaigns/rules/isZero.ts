/**
 * Whether a value is 0 or a text that reads so, such as " -0.00". A badge of the last days then leaves the
 * number out.
 */
export const isZero = (value: unknown): boolean =>
  value === 0 || (typeof value === 'string' && /^-?0(\.0+)?$/.test(value.trim()));
