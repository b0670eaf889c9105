import type { Position } from '../../src/platform/position.types';
import { distanceBetween, moved } from './distance';
import { CITIES, type NeighbourhoodSeed } from './map';

/** A line or an area of the town, for the browser's map. Areas are closed by whoever draws them. */
export interface GroundShape {
  kind: 'built' | 'park' | 'lane' | 'street' | 'avenue';
  /** Stands along the line. */
  name?: string;
  points: Position[];
}

/** How far a neighbourhood's houses reach from its middle, and how far apart its lanes lie, in metres. */
const REACH = 950;
const LANE = 110;

/** The ground of the whole country, from the bottom up. It lies where the reverse geocode says it does. */
export const ground = (): GroundShape[] => {
  const neighbourhoods = CITIES.map(({ counties }) =>
    counties.flatMap((county) => county.neighbourhoods),
  );
  const all = neighbourhoods.flat();
  return [
    ...all.map(builtArea),
    ...all.flatMap(lanes),
    ...all.map(park),
    ...neighbourhoods.flatMap(avenues),
    ...all.flatMap(streets),
  ];
};

type Offset = readonly [north: number, east: number];

const at = (middle: Position, offsets: readonly Offset[]) =>
  offsets.map(([north, east]) => moved(middle, north, east));

const builtArea = (middle: NeighbourhoodSeed): GroundShape => ({
  kind: 'built',
  points: at(
    middle,
    Array.from({ length: 12 }, (_, corner) => {
      const angle = (corner * Math.PI) / 6;
      const reach = REACH + ((middle.code * 37 + corner * 61) % 160);
      return [Math.sin(angle) * reach, Math.cos(angle) * reach] as const;
    }),
  ),
});

/** A grid within a circle. */
const lanes = (middle: NeighbourhoodSeed): GroundShape[] =>
  Array.from({ length: 2 * Math.floor(REACH / LANE) + 1 }, (_, index) => {
    const aside = index * LANE - Math.floor(REACH / LANE) * LANE;
    const end = Math.sqrt(REACH ** 2 - aside ** 2);
    const along = [
      [aside, -end],
      [aside, end],
    ] as const;
    const across = [
      [-end, aside * 1.3],
      [end, aside * 1.3],
    ] as const;
    return [along, ...(Math.abs(aside * 1.3) < REACH ? [across] : [])].map((line): GroundShape => ({
      kind: 'lane',
      points: at(middle, line),
    }));
  }).flat();

const park = (middle: NeighbourhoodSeed): GroundShape => {
  const north = 330 + (middle.code % 3) * 110;
  const east = -560 + (middle.code % 4) * 143;
  return {
    kind: 'park',
    points: at(middle, [
      [north, east],
      [north + 220, east + 20],
      [north + 200, east + 286],
      [north, east + 286],
    ]),
  };
};

/** The named streets: each runs where its own point is the nearest one. */
const STREETS = [
  [
    [0, -REACH],
    [0, 180],
  ],
  [
    [220, -70],
    [220, REACH],
  ],
  [
    [-180, 52],
    [-180, REACH],
  ],
] as const;

const streets = (middle: NeighbourhoodSeed): GroundShape[] =>
  middle.streets.map((name, index) => ({
    kind: 'street',
    name,
    points: at(middle, STREETS[index] ?? []),
  }));

/** From each neighbourhood to the nearest of those before it, so that a city hangs together. */
const avenues = (neighbourhoods: NeighbourhoodSeed[]): GroundShape[] =>
  neighbourhoods.flatMap((one, index) => {
    const [nearest] = neighbourhoods
      .slice(0, index)
      .sort((a, b) => distanceBetween(a, one) - distanceBetween(b, one));
    return nearest ? [{ kind: 'avenue', points: [one, nearest].map(withoutNames) } as const] : [];
  });

const withoutNames = ({ latitude, longitude }: Position) => ({ latitude, longitude });
