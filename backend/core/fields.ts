type Value = string | number | boolean | null | Value[] | { [name: string]: Value };

/**
 * Reads a request's body or query without trusting it: a field that is absent or of another kind gives
 * the neutral value of the kind that was asked for.
 */
export class Fields {
  private readonly values: Record<string, unknown>;

  constructor(values: unknown) {
    this.values = isRecord(values) ? values : {};
  }

  has(name: string): boolean {
    const value = this.values[name];
    return value !== undefined && value !== null && value !== '';
  }

  text(name: string): string {
    const value = this.values[name];
    if (typeof value === 'string') return value;
    return typeof value === 'number' ? String(value) : '';
  }

  /** A number, also when it came as text; nothing when there is none. */
  number(name: string): number | undefined {
    const value = this.values[name];
    if (typeof value === 'number' && Number.isFinite(value)) return value;
    return typeof value === 'string' && PLAIN_NUMBER.test(value) ? Number(value) : undefined;
  }

  flag(name: string): boolean {
    const value = this.values[name];
    return value === true || value === 'true';
  }

  record(name: string): Fields {
    return new Fields(this.values[name]);
  }

  records(name: string): Fields[] {
    return this.list(name)
      .filter(isRecord)
      .map((value) => new Fields(value));
  }

  /** The items of a list as texts; a text with commas counts as a list, as queries send it. */
  texts(name: string): string[] {
    const value = this.values[name];
    if (typeof value === 'string') return value.split(',').filter((item) => item !== '');
    return this.list(name)
      .filter((item) => typeof item === 'string' || typeof item === 'number')
      .map(String);
  }

  /** Everything that was sent, for records that are kept as they come. */
  all(): Record<string, Value> {
    return JSON.parse(JSON.stringify(this.values));
  }

  private list(name: string): unknown[] {
    const value = this.values[name];
    return Array.isArray(value) ? value : [];
  }
}

/** Digits and a point: neither "0x10" nor "1e3" is an amount. */
const PLAIN_NUMBER = /^-?\d+(\.\d+)?$/;

export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}
