/** The whole country is three hours ahead of UTC, all year. */
export const ISTANBUL = 3 * 3_600_000;

/** The day there, as "2027-01-31". */
export const dayOf = (time: number): string => new Date(time + ISTANBUL).toISOString().slice(0, 10);

/** The back end's time. Tests set it; otherwise it is the machine's. */
export class Clock {
  private offset = 0;

  constructor(private readonly source: () => number) {}

  now(): number {
    return this.source() + this.offset;
  }

  set(time: number): void {
    this.offset = time - this.source();
  }

  advance(milliseconds: number): void {
    this.offset += milliseconds;
  }
}
