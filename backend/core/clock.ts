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
