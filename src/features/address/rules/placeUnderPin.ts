import type { LocationInfo } from '../data/place';

/** Names the place under the map's pin: by its neighbourhood where an order has to find it, else by its county. */
export function placeUnderPin(
  { neighbourhoodName, doorNo, countyName, cityName }: LocationInfo = {},
  isShowNeighbourhood = false,
): string | undefined {
  if (isShowNeighbourhood) {
    if (neighbourhoodName && doorNo) return `${neighbourhoodName}, ${doorNo}`;
    if (neighbourhoodName && countyName) return `${neighbourhoodName}, ${countyName}`;
    return countyName ? `${countyName}, ${cityName ?? ''}` : undefined;
  }
  if (countyName && cityName) return `${countyName}, ${cityName}`;
  return cityName || undefined;
}
