// The platforms work out digests only asynchronously, and by then the user's properties are long sent.

const BLOCK = 64;

const PRIMES = Array.from({ length: 311 }, (_, index) => index + 2).filter(
  (number, _, all) => !all.some((divisor) => divisor < number && number % divisor === 0),
);

/** The first 32 bits behind the point: where the algorithm's constants come from. */
const fraction = (value: number) => Math.floor((value % 1) * 2 ** 32) | 0;

const ROUND_CONSTANTS = PRIMES.map((prime) => fraction(Math.cbrt(prime)));
const START = PRIMES.slice(0, 8).map((prime) => fraction(Math.sqrt(prime)));

/** The SHA-256 digest of a text as 64 hexadecimal digits. */
export function sha256(text: string): string {
  const message = padded(new TextEncoder().encode(text));
  let hash = START;
  for (let offset = 0; offset < message.byteLength; offset += BLOCK) {
    hash = added(hash, compressed(hash, schedule(message, offset)));
  }
  return hash.map((word) => (word >>> 0).toString(16).padStart(8, '0')).join('');
}

/** The message, a single bit, zeros, and the message's length in bits at the end of the last block. */
function padded(bytes: Uint8Array): DataView {
  const message = new Uint8Array(Math.ceil((bytes.length + 9) / BLOCK) * BLOCK);
  message.set(bytes);
  message[bytes.length] = 0x80;
  const view = new DataView(message.buffer);
  view.setUint32(message.length - 4, bytes.length * 8);
  return view;
}

/** The block's 16 words, stretched to one for each round. */
function schedule(message: DataView, offset: number): number[] {
  const words = Array.from({ length: 16 }, (_, index) => message.getInt32(offset + index * 4));
  const back = (distance: number) => words.at(-distance) ?? 0;
  while (words.length < ROUND_CONSTANTS.length) {
    const early = rotated(back(15), 7) ^ rotated(back(15), 18) ^ (back(15) >>> 3);
    const late = rotated(back(2), 17) ^ rotated(back(2), 19) ^ (back(2) >>> 10);
    words.push((back(16) + early + back(7) + late) | 0);
  }
  return words;
}

function compressed(hash: number[], words: number[]): number[] {
  return words.reduce(([a = 0, b = 0, c = 0, d = 0, e = 0, f = 0, g = 0, h = 0], word, round) => {
    const choice = (e & f) ^ (~e & g);
    const majority = (a & b) ^ (a & c) ^ (b & c);
    const upper = rotated(e, 6) ^ rotated(e, 11) ^ rotated(e, 25);
    const lower = rotated(a, 2) ^ rotated(a, 13) ^ rotated(a, 22);
    const step = (h + upper + choice + (ROUND_CONSTANTS[round] ?? 0) + word) | 0;
    return [(step + lower + majority) | 0, a, b, c, (d + step) | 0, e, f, g];
  }, hash);
}

const added = (left: number[], right: number[]) =>
  left.map((word, index) => (word + (right[index] ?? 0)) | 0);

const rotated = (word: number, bits: number) => (word >>> bits) | (word << (32 - bits));
