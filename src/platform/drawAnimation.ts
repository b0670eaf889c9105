import type { AnimationFile } from './Animation.types';

// Draws an animation file for the browser, which then moves it by itself. Of the format it knows what the app's own
// files use: layers of filled and drawn paths that move, turn, scale and fade, and lines that grow.

type Numbers = number | number[];

interface Keyframe {
  t: number;
  s: number[];
  /** How it leaves for the next one, and how it arrives there. */
  o?: { x: number[]; y: number[] };
  i?: { x: number[]; y: number[] };
}

type Property = { a: 0; k: Numbers } | { a: 1; k: Keyframe[] };

interface Outline {
  v: number[][];
  i: number[][];
  o: number[][];
  c: boolean;
}

type Shape =
  | { ty: 'gr'; it: Shape[] }
  | { ty: 'sh'; ks: { k: Outline } }
  | { ty: 'fl'; c: Property; o: Property; r: number }
  | { ty: 'st'; c: Property; o: Property; w: Property }
  | { ty: 'tm'; s: Property; e: Property }
  | { ty: 'tr' };

/** Layers of drawn shapes. */
const SHAPES = 4;

interface Layer {
  ty: number;
  ks: Record<'a' | 'p' | 's' | 'r' | 'o', Property>;
  shapes: Shape[];
}

/** Draws it into an element and returns what stops it. */
export function drawAnimation(file: AnimationFile, host: Element): () => void {
  const { w, h, fr, op } = file;
  const moves: Animation[] = [];

  /** Gives an element the looks of each moment. */
  const move = (element: SVGElement, properties: Property[], look: (time: number) => object) => {
    Object.assign(element.style, look(0));
    if (!properties.some(({ a }) => a === 1)) return;
    const looks = Array.from({ length: op + 1 }, (_, time) => ({ ...look(time) }));
    moves.push(element.animate(looks, { duration: (op / fr) * 1000, iterations: Infinity }));
  };

  const drawGroup = ({ it }: { it: Shape[] }) => {
    const path = node('path', { d: it.map(outlineOf).join('') });
    for (const shape of it) {
      switch (shape.ty) {
        case 'sh':
        case 'tr':
          break;
        case 'fl':
          Object.assign(path.style, {
            fill: colourOf(shape.c),
            fillOpacity: one(shape.o) / 100,
            fillRule: shape.r === 2 ? 'evenodd' : 'nonzero',
          });
          break;
        case 'st':
          Object.assign(path.style, {
            fill: 'none',
            stroke: colourOf(shape.c),
            strokeWidth: one(shape.w),
            strokeLinecap: 'round',
            strokeLinejoin: 'round',
          });
          break;
        case 'tm':
          path.setAttribute('pathLength', '100');
          move(path, [shape.s, shape.e], (time) => {
            const [from, to] = [one(shape.s, time), one(shape.e, time)];
            const length = Math.max(0, to - from);
            // Its round ends would show where there is no line yet.
            return {
              strokeDasharray: `${length} 200`,
              strokeDashoffset: -from,
              strokeOpacity: length > 0 ? 1 : 0,
            };
          });
          break;
        default:
          throw unknownPart(shape);
      }
    }
    return path;
  };

  const drawLayer = ({ ty, ks, shapes }: Layer) => {
    if (ty !== SHAPES) throw unknownPart({ ty });
    const layer = node('g', {});
    const groups = shapes.map((shape) => {
      if (shape.ty !== 'gr') throw unknownPart(shape);
      return drawGroup(shape);
    });
    // The first one lies on top.
    layer.append(...groups.reverse());
    move(layer, Object.values(ks), (time) => {
      const [x, y] = at(ks.p, time);
      const [scaleX = 100, scaleY = 100] = at(ks.s, time);
      const [pivotX = 0, pivotY = 0] = at(ks.a, time);
      return {
        transform:
          `translate(${x}px, ${y}px) rotate(${one(ks.r, time)}deg) ` +
          `scale(${scaleX / 100}, ${scaleY / 100}) translate(${-pivotX}px, ${-pivotY}px)`,
        opacity: one(ks.o, time) / 100,
      };
    });
    return layer;
  };

  const picture = node('svg', { viewBox: `0 0 ${w} ${h}`, width: '100%', height: '100%' });
  picture.append(...(file.layers as Layer[]).map(drawLayer).reverse());
  host.append(picture);

  return () => {
    moves.forEach((running) => running.cancel());
    picture.remove();
  };
}

/** A new file may use more of the format: whoever adds it should see that, not a picture with a gap. */
const unknownPart = ({ ty }: { ty: string | number }) =>
  new Error(`Animations with "${ty}" can't be drawn in browsers yet.`);

function node(name: string, attributes: Record<string, string>): SVGElement {
  const element = document.createElementNS('http://www.w3.org/2000/svg', name) as SVGElement;
  Object.entries(attributes).forEach(([key, value]) => element.setAttribute(key, value));
  return element;
}

function outlineOf(shape: Shape): string {
  if (shape.ty !== 'sh') return '';
  const { v, i, o, c } = shape.ks.k;
  const count = c ? v.length + 1 : v.length;
  const curves = Array.from({ length: count - 1 }, (_, from) => {
    const to = (from + 1) % v.length;
    return `C${[add(v[from], o[from]), add(v[to], i[to]), v[to]].join()}`;
  });
  return `M${v[0]}${curves.join('')}${c ? 'Z' : ''}`;
}

const add = ([x = 0, y = 0]: number[] = [], [dx = 0, dy = 0]: number[] = []) => [x + dx, y + dy];

function colourOf(property: Property): string {
  const [red = 0, green = 0, blue = 0] = at(property, 0).map((part) => Math.round(part * 255));
  return `rgb(${red}, ${green}, ${blue})`;
}

const one = (property: Property, time = 0): number => at(property, time)[0] ?? 0;

/** The value of a property at a time, in frames. */
function at({ a, k }: Property, time: number): number[] {
  if (a === 0) return [k].flat();
  const next = k.findIndex(({ t }) => t > time);
  const from = k[next === -1 ? k.length - 1 : Math.max(0, next - 1)];
  const to = k[next];
  if (!from || !to || next === 0) return (from ?? to)?.s ?? [];
  const way = ease((time - from.t) / (to.t - from.t), from);
  return from.s.map((start, index) => start + ((to.s[index] ?? start) - start) * way);
}

/** How much of the way is done after a part of the time, along the keyframe's curve. */
function ease(part: number, { o, i }: Keyframe): number {
  const [x1 = 0, y1 = 0, x2 = 1, y2 = 1] = [o?.x[0], o?.y[0], i?.x[0], i?.y[0]];
  const curve = (first: number, second: number, t: number) =>
    3 * first * t * (1 - t) ** 2 + 3 * second * t ** 2 * (1 - t) + t ** 3;
  let [low, high] = [0, 1];
  while (high - low > 0.0001) {
    const middle = (low + high) / 2;
    if (curve(x1, x2, middle) < part) low = middle;
    else high = middle;
  }
  return curve(y1, y2, low);
}
