const EARTH_RADIUS = 6_371_000;

/** Whether two positions lie at most so many metres apart, along the ground. */
export function isWithinRadius(
  latitude1: number,
  longitude1: number,
  latitude2: number,
  longitude2: number,
  radius = 500,
): boolean {
  const a =
    Math.sin(radians(latitude2 - latitude1) / 2) ** 2 +
    Math.cos(radians(latitude1)) *
      Math.cos(radians(latitude2)) *
      Math.sin(radians(longitude2 - longitude1) / 2) ** 2;
  return EARTH_RADIUS * 2 * Math.atan2(Math.sqrt(a), Math.sqrt(1 - a)) <= radius;
}

const radians = (degrees: number) => (degrees * Math.PI) / 180;
