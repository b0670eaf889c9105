import type { Position } from '../../src/platform/position.types';
import { ground, type GroundShape } from './ground';

/** A tile's edge in pixels. */
const SIZE = 256;

/** Colour, and for lines their width in metres. */
const LOOKS: Record<GroundShape['kind'], { color: string; width?: number }> = {
  built: { color: '#EEEEEE' },
  park: { color: '#CFEBC3' },
  lane: { color: '#FFFFFF', width: 7 },
  street: { color: '#FFFFFF', width: 16 },
  avenue: { color: '#FCE6CC', width: 22 },
};

interface Point {
  x: number;
  y: number;
}

/** In parts of the whole world, as all maps on the web count. */
const project = ({ latitude, longitude }: Position): Point => ({
  x: (longitude + 180) / 360,
  y: (1 - Math.asinh(Math.tan((latitude * Math.PI) / 180)) / Math.PI) / 2,
});

const shapes = ground().map(({ kind, name, points }) => {
  const projected = points.map(project);
  const xs = projected.map(({ x }) => x);
  const ys = projected.map(({ y }) => y);
  return {
    kind,
    name,
    points: projected,
    left: Math.min(...xs),
    right: Math.max(...xs),
    top: Math.min(...ys),
    bottom: Math.max(...ys),
  };
});

const WORLD_IN_METRES = 40_075_017 * Math.cos((40 * Math.PI) / 180);

/** One square of the country's map as SVG. The numbers are those by which every map for the web asks. */
export function mapTile(zoom: number, column: number, row: number): string {
  const tiles = 2 ** zoom;
  const pixelsPerMetre = (SIZE * tiles) / WORLD_IN_METRES;
  // Names and wide lines reach over from the next tile.
  const margin = 0.3;
  const near = shapes.filter(
    ({ left, right, top, bottom }) =>
      right * tiles > column - margin &&
      left * tiles < column + 1 + margin &&
      bottom * tiles > row - margin &&
      top * tiles < row + 1 + margin,
  );
  const inTile = ({ x, y }: Point): Point => ({
    x: Math.round((x * tiles - column) * SIZE * 10) / 10,
    y: Math.round((y * tiles - row) * SIZE * 10) / 10,
  });

  const drawn = near.map(({ kind, points }) => {
    const { color, width } = LOOKS[kind];
    const path = `M${points
      .map(inTile)
      .map(({ x, y }) => `${x} ${y}`)
      .join('L')}`;
    if (!width) return `<path d="${path}Z" fill="${color}"/>`;
    const pixels = Math.max(width * pixelsPerMetre, 0.5).toFixed(1);
    return `<path d="${path}" stroke="${color}" stroke-width="${pixels}"/>`;
  });
  const names = near.flatMap(({ name, left, right, top, bottom }) => {
    if (!name || zoom < 15) return [];
    const { x, y } = inTile({ x: (left + right) / 2, y: (top + bottom) / 2 });
    return [`<text x="${x}" y="${y}" dy="4">${name}</text>`];
  });
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}" fill="none" stroke-linecap="round">`,
    '<rect width="100%" height="100%" fill="#F7F7F7"/>',
    ...drawn,
    '<g fill="#666" stroke="#FFF" stroke-width="3" paint-order="stroke" font-family="sans-serif" font-size="11" text-anchor="middle">',
    ...names,
    '</g></svg>',
  ].join('');
}
