export interface Fault {
  /** The path that it hits, or the beginning of several. A whole path goes first. */
  path: string;
  /** How many calls it hits before it is spent. */
  times: number;
  /** Milliseconds before the work begins. */
  delay?: number;
  /** The work begins when this is over. */
  hold?: Promise<void>;
  /** Milliseconds after the work is done. */
  answerDelay?: number;
  status?: number;
  body?: unknown;
  /** Leaves in place of the answer, after the work is done unless there is a `status`: a gateway's page, half a JSON, "". */
  text?: string;
  /** Puts a null into each list of the answer. */
  nullEntries?: boolean;
  /** Close the connection without an answer: the request has got lost. */
  hangUp?: boolean;
  /** The same, but after the work is done: only the answer gets lost. */
  loseAnswer?: boolean;
  /** The connection breaks at once, but the work is done so many milliseconds later. */
  doneLater?: number;
}

/** Faults that a test has ordered: late answers, failures, and connections that break. */
export class Faults {
  private readonly pending: Fault[] = [];

  add(fault: Partial<Fault> & { path: string }): void {
    this.pending.push({ times: 1, ...fault });
  }

  /** Keeps the next call of a path waiting until the returned function is called. */
  hold(path: string, fault: Partial<Fault> = {}): () => void {
    let letGo = () => {};
    const hold = new Promise<void>((resolve) => (letGo = resolve));
    this.add({ ...fault, path, hold });
    return letGo;
  }

  take(path: string): Fault | undefined {
    const left = this.pending.filter(({ times }) => times > 0);
    const fault =
      left.find((one) => one.path === path) ?? left.find((one) => path.startsWith(one.path));
    if (fault) fault.times -= 1;
    return fault;
  }

  clear(): void {
    this.pending.length = 0;
  }
}
