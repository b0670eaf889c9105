import type { City, County, Neighbourhood } from '../../src/features/address/data/cities';
import type { LocationInfo, PlaceSuggestion } from '../../src/features/address/data/place';
import type { Position } from '../../src/platform/position.types';
import { folded } from '../core/folded';
import { distanceBetween, moved, nearest } from './distance';
import {
  CITIES,
  type CitySeed,
  type CountySeed,
  MEASURED_STREETS,
  type NeighbourhoodSeed,
} from './map';

/** Beyond this distance from the nearest neighbourhood's middle, nobody is served. */
const SERVICE_RADIUS = 4000;

/** Farther from the next street there are neither streets nor doors. */
const LAST_DOOR = 1500;

/** How far a neighbourhood's streets lie from its middle, in metres to the north and to the east. */
const STREET_OFFSETS = [
  [0, 0],
  [220, 160],
  [-180, 240],
] as const;

interface Street extends Position {
  name: string;
  roadId: number;
  neighbourhood: NeighbourhoodSeed;
  county: CountySeed;
  city: CitySeed;
}

const STREETS: Street[] = CITIES.flatMap((city) =>
  city.counties.flatMap((county) =>
    county.neighbourhoods.flatMap((neighbourhood) =>
      neighbourhood.streets.map((name, index) => {
        const [north, east] = STREET_OFFSETS[index] ?? [0, 0];
        const roadId = neighbourhood.code * 10 + index;
        return { name, roadId, neighbourhood, county, city, ...moved(neighbourhood, north, east) };
      }),
    ),
  ),
);

export const citiesOf = (): City[] =>
  CITIES.map((city) =>
    asListItem(city, middleOf(city.counties.flatMap((one) => one.neighbourhoods))),
  );

export const countiesOf = (cityCode?: number): County[] =>
  (CITIES.find(({ code }) => code === cityCode)?.counties ?? []).map((county) =>
    asListItem(county, middleOf(county.neighbourhoods)),
  );

export const neighbourhoodsOf = (countyCode?: number): Neighbourhood[] =>
  CITIES.flatMap(({ counties }) => counties)
    .filter(({ code }) => code === countyCode)
    .flatMap(({ neighbourhoods }) => neighbourhoods)
    .map(({ code, name, latitude, longitude }) => ({
      id: code,
      externalNeighbourhoodId: code,
      name,
      latitude,
      longitude,
    }));

/** What stands at a position; nothing outside the service area. */
export function placeAt(position: Position): LocationInfo | undefined {
  const street = nearest(STREETS, position);
  if (!street || distanceBetween(street.neighbourhood, position) > SERVICE_RADIUS) return undefined;
  const neighbourhood = {
    cityName: street.city.name,
    cityId: street.city.code,
    countyName: street.county.name,
    countyId: street.county.code,
    neighbourhoodName: street.neighbourhood.name,
    neighbourhoodId: street.neighbourhood.code,
    fc: `TR-${street.neighbourhood.code}`,
  };
  const distance = distanceBetween(street, position);
  if (distance > LAST_DOOR) return neighbourhood;
  return {
    ...neighbourhood,
    roadName: street.name,
    roadId: street.roadId,
    // Doors follow each other every ten metres.
    doorNo: String(1 + Math.round(distance / 10)),
    fc: `TR-${street.roadId}`,
  };
}

/** Every word has to begin a word of the place's full name. */
export function searchPlaces(words: string): PlaceSuggestion[] {
  const wanted = folded(words).split(/\s+/).filter(Boolean);
  if (wanted.length === 0) return [];
  return STREETS.filter((street) => {
    const names = folded(fullNameOf(street)).split(/[\s,]+/);
    return wanted.every((word) => names.some((name) => name.startsWith(word)));
  })
    .slice(0, 10)
    .map((street) => ({
      address: fullNameOf(street),
      latitude: street.latitude,
      longitude: street.longitude,
      city: street.city.name,
      county: street.county.name,
      neighbourhood: street.neighbourhood.name,
    }));
}

/**
 * Metres from a pin to the street that somebody has typed. A street that the map does not know, or the one
 * on which the pin stands, is taken to be at the pin.
 */
export function distanceToStreet(typedName: string, pin: Position): number {
  const measured = MEASURED_STREETS[typedName.trim()];
  if (measured !== undefined) return measured;
  const name = folded(typedName.trim());
  const street = nearest(
    STREETS.filter((one) => folded(one.name) === name),
    pin,
  );
  if (!street || street.roadId === placeAt(pin)?.roadId) return 0;
  return Math.round(distanceBetween(street, pin));
}

/** The place fields of an address in the middle of a neighbourhood. Every neighbourhood has its own name. */
export function addressFieldsOf(neighbourhoodName: string) {
  const street = STREETS.find(({ neighbourhood }) => neighbourhood.name === neighbourhoodName);
  if (!street) throw new Error(`The map has no ${neighbourhoodName}`);
  return {
    city: street.city.name,
    cityId: street.city.code,
    district: street.county.name,
    districtId: street.county.code,
    neighbourhood: street.neighbourhood.name,
    neighbourhoodId: street.neighbourhood.code,
    latitude: street.latitude,
    longitude: street.longitude,
  };
}

const fullNameOf = ({ name, neighbourhood, county, city }: Street) =>
  `${name}, ${neighbourhood.name}, ${county.name}, ${city.name}`;

const asListItem = ({ code, name }: { code: number; name: string }, middle: Position): City => ({
  id: code,
  uavt: code,
  name,
  ...middle,
});

const middleOf = (positions: Position[]): Position => ({
  latitude: positions.reduce((sum, { latitude }) => sum + latitude, 0) / positions.length,
  longitude: positions.reduce((sum, { longitude }) => sum + longitude, 0) / positions.length,
});
