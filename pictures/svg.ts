// Building blocks for drawings: parts taken from the open icon sets, placed and coloured,
// and small helpers for shapes. Everything here returns SVG text.
import { icons as flags } from '@iconify-json/circle-flags';
import { icons as emojis } from '@iconify-json/fluent-emoji-flat';
import { icons as logos } from '@iconify-json/logos';
import { icons as solar } from '@iconify-json/solar';

const sets = { solar, logos, flags, emojis };

export type PartSet = keyof typeof sets;

interface Placing {
  color?: string;
  /** Degrees, about the part's middle. */
  rotate?: number;
  flip?: boolean;
}

export function part(set: PartSet, name: string) {
  const { icons, aliases, width = 16, height = 16 } = sets[set];
  const icon = icons[name] ?? icons[aliases?.[name]?.parent ?? ''];
  if (!icon) throw new Error(`${set} has no "${name}"`);
  return { body: icon.body, width: icon.width ?? width, height: icon.height ?? height };
}

let copies = 0;

/** Ids inside a part must stay apart when several parts share one drawing. */
function ownIds(body: string) {
  copies += 1;
  return body
    .replace(/\bid="([^"]+)"/g, `id="$1-${copies}"`)
    .replace(/url\(#([^)]+)\)/g, `url(#$1-${copies})`)
    .replace(/href="#([^"]+)"/g, `href="#$1-${copies}"`);
}

/** A part of a set, its left upper corner at x, y, scaled to the given width. */
export function place(
  set: PartSet,
  name: string,
  x: number,
  y: number,
  width: number,
  { color = '#333333', rotate = 0, flip = false }: Placing = {},
) {
  const { body, width: own, height } = part(set, name);
  const turn = rotate ? ` rotate(${rotate} ${own / 2} ${height / 2})` : '';
  const mirror = flip ? ` translate(${own} 0) scale(-1 1)` : '';
  return `<g transform="translate(${x} ${y}) scale(${width / own})${turn}${mirror}" color="${color}">${ownIds(body)}</g>`;
}

export const glyph = (
  name: string,
  x: number,
  y: number,
  size: number,
  color: string,
  options?: Placing,
) => place('solar', name, x, y, size, { color, ...options });

export const emoji = (name: string, x: number, y: number, size: number, options?: Placing) =>
  place('emojis', name, x, y, size, options);

interface Moving {
  x?: number;
  y?: number;
  scale?: number;
  rotate?: number;
  opacity?: number;
}

export function group(
  content: string,
  { x = 0, y = 0, scale = 1, rotate = 0, opacity = 1 }: Moving = {},
) {
  const fade = opacity === 1 ? '' : ` opacity="${opacity}"`;
  return `<g transform="translate(${x} ${y}) rotate(${rotate}) scale(${scale})"${fade}>${content}</g>`;
}

export const fill = (d: string, color: string, more = '') =>
  `<path d="${d}" fill="${color}" ${more}/>`;

export const line = (d: string, color: string, width: number, more = '') =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;

export const dot = (x: number, y: number, r: number, color: string, more = '') =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${color}" ${more}/>`;

export const oval = (x: number, y: number, rx: number, ry: number, color: string, more = '') =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${color}" ${more}/>`;

export const box = (
  x: number,
  y: number,
  width: number,
  height: number,
  r: number,
  color: string,
  more = '',
) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${r}" fill="${color}" ${more}/>`;

/** `content` with the white shapes of `holes` cut out of it, so that it can be tinted. */
export function punched(content: string, holes: string, width: number, height: number) {
  copies += 1;
  const id = `holes-${copies}`;
  return (
    `<mask id="${id}" maskUnits="userSpaceOnUse" x="0" y="0" width="${width}" height="${height}">` +
    `<rect width="${width}" height="${height}" fill="#FFFFFF"/>${holes.replace(/#FFFFFF/g, '#000000')}</mask>` +
    `<g mask="url(#${id})">${content}</g>`
  );
}

/** `content` as seen through the given shape. */
export function clipped(content: string, shape: string) {
  copies += 1;
  return `<clipPath id="clip-${copies}">${shape}</clipPath><g clip-path="url(#clip-${copies})">${content}</g>`;
}

interface Lettering {
  weight?: 500 | 700 | 800;
  anchor?: 'start' | 'middle' | 'end';
  spacing?: number;
}

export const text = (
  value: string,
  x: number,
  y: number,
  size: number,
  color: string,
  { weight = 700, anchor = 'middle', spacing = 0 }: Lettering = {},
) =>
  `<text x="${x}" y="${y}" font-family="Plus Jakarta Sans" font-weight="${weight}" font-size="${size}" letter-spacing="${spacing}" text-anchor="${anchor}" fill="${color}">${value}</text>`;

export const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;
