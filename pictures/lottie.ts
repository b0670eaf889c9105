// A small writer for vector animations in the Lottie format: layers of filled and drawn paths that
// move, turn, scale and fade over time. Times are in frames.

type Numbers = readonly number[];
type Keyframe = readonly [time: number, value: Numbers];

interface Bezier {
  i: number[][];
  o: number[][];
  v: number[][];
  c: boolean;
}

interface Property {
  a: 0 | 1;
  k: unknown;
}

const still = (value: number | Numbers | Bezier): Property => ({ a: 0, k: value });

/** Eases in and out between keyframes; `value` may have one or more dimensions. */
function moving(keyframes: readonly Keyframe[]): Property {
  return {
    a: 1,
    k: keyframes.map(([time, value], index) =>
      index === keyframes.length - 1
        ? { t: time, s: value }
        : {
            t: time,
            s: value,
            i: { x: value.map(() => 0.5), y: value.map(() => 1) },
            o: { x: value.map(() => 0.5), y: value.map(() => 0) },
          },
    ),
  };
}

/** Reads path data made of absolute M, L, H, V, C, Q and Z commands. */
function beziers(d: string): Bezier[] {
  const paths: Bezier[] = [];
  let x = 0;
  let y = 0;
  let path: Bezier = { i: [], o: [], v: [], c: false };
  const corner = () => {
    path.v.push([x, y]);
    path.i.push([0, 0]);
    path.o.push([0, 0]);
  };
  const curve = (x1: number, y1: number, x2: number, y2: number, toX: number, toY: number) => {
    path.o[path.o.length - 1] = [x1 - x, y1 - y];
    [x, y] = [toX, toY];
    corner();
    path.i[path.i.length - 1] = [x2 - x, y2 - y];
  };
  for (const [, command = '', rest = ''] of d.matchAll(/([A-Za-z])([^A-Za-z]*)/g)) {
    const numbers = (rest.match(/-?\d*\.?\d+/g) ?? []).map(Number);
    const step = { M: 2, L: 2, H: 1, V: 1, C: 6, Q: 4, Z: 0 }[command];
    if (step === undefined) throw new Error(`A path command that is not supported: ${command}`);
    if (command === 'Z') path.c = true;
    for (let at = 0; at < numbers.length; at += step) {
      const [a = 0, b = 0, c = 0, e = 0, f = 0, g = 0] = numbers.slice(at, at + step);
      if (command === 'M') {
        path = { i: [], o: [], v: [], c: false };
        paths.push(path);
      }
      if (command === 'C') curve(a, b, c, e, f, g);
      else if (command === 'Q') {
        const third = (from: number, control: number) => from + (2 / 3) * (control - from);
        curve(third(x, a), third(y, b), third(c, a), third(e, b), c, e);
      } else {
        if (command === 'H') x = a;
        else if (command === 'V') y = a;
        else [x, y] = [a, b];
        corner();
      }
    }
  }
  return paths;
}

const channels = (color: string) =>
  [1, 3, 5].map((at) => Number((parseInt(color.slice(at, at + 2), 16) / 255).toFixed(4))).concat(1);

const outlines = (d: string) => beziers(d).map((bezier) => ({ ty: 'sh', ks: still(bezier) }));

const unmoved = {
  ty: 'tr',
  p: still([0, 0]),
  a: still([0, 0]),
  s: still([100, 100]),
  r: still(0),
  o: still(100),
};

const shapeGroup = (...items: object[]) => ({ ty: 'gr', it: [...items, unmoved] });

export const filled = (d: string, color: string, opacity = 100) =>
  shapeGroup(...outlines(d), { ty: 'fl', c: still(channels(color)), o: still(opacity), r: 2 });

interface Drawing {
  /** How much of the line is drawn, in percent: where it starts and where it ends. */
  from?: readonly Keyframe[];
  to?: readonly Keyframe[];
}

export function stroked(d: string, color: string, width: number, { from, to }: Drawing = {}) {
  const trim = {
    ty: 'tm',
    s: from ? moving(from) : still(0),
    e: to ? moving(to) : still(100),
    o: still(0),
    m: 1,
  };
  return shapeGroup(...outlines(d), ...(from || to ? [trim] : []), {
    ty: 'st',
    c: still(channels(color)),
    o: still(100),
    w: still(width),
    lc: 2,
    lj: 2,
  });
}

export function circle(x: number, y: number, radius: number) {
  const k = radius * 0.5523;
  return (
    `M${x} ${y - radius}C${x + k} ${y - radius} ${x + radius} ${y - k} ${x + radius} ${y}` +
    `C${x + radius} ${y + k} ${x + k} ${y + radius} ${x} ${y + radius}` +
    `C${x - k} ${y + radius} ${x - radius} ${y + k} ${x - radius} ${y}` +
    `C${x - radius} ${y - k} ${x - k} ${y - radius} ${x} ${y - radius}Z`
  );
}

export interface Layer {
  /** The first shape lies on top. */
  shapes: object[];
  /** The point of the drawing that the layer turns and scales about, and its place at rest. */
  pivot?: readonly [number, number];
  /** Offsets from the place at rest. */
  shift?: readonly Keyframe[];
  turn?: readonly Keyframe[];
  scale?: readonly Keyframe[];
  fade?: readonly Keyframe[];
  /** A constant size, for drawings made in another measure. */
  zoom?: number;
  at?: readonly [number, number];
}

const FRAMES_PER_SECOND = 60;

/** The text of an animation file; the first layer lies on top. */
export function lottie(
  name: string,
  width: number,
  height: number,
  frames: number,
  layers: readonly Layer[],
) {
  return `${JSON.stringify({
    v: '5.7.0',
    nm: name,
    fr: FRAMES_PER_SECOND,
    ip: 0,
    op: frames,
    w: width,
    h: height,
    ddd: 0,
    assets: [],
    layers: layers.map(
      ({ shapes, pivot = [0, 0], at = pivot, shift, turn, scale, fade, zoom = 1 }, index) => ({
        ddd: 0,
        ind: index + 1,
        ty: 4,
        nm: `${name} ${index + 1}`,
        sr: 1,
        ks: {
          a: still([...pivot, 0]),
          p: shift
            ? moving(shift.map(([time, [x = 0, y = 0]]) => [time, [at[0] + x, at[1] + y, 0]]))
            : still([...at, 0]),
          r: turn ? moving(turn) : still(0),
          s: scale
            ? moving(scale.map(([time, [x = 100, y = x]]) => [time, [x * zoom, y * zoom, 100]]))
            : still([100 * zoom, 100 * zoom, 100]),
          o: fade ? moving(fade) : still(100),
        },
        ao: 0,
        shapes,
        ip: 0,
        op: frames,
        st: 0,
        bm: 0,
      }),
    ),
  })}\n`;
}
