/**
 * Measures the way between two places along the globe's surface with the haversine formula.
 */
const EARTH_RADIUS = 6371;
const radians = (degrees: number) => degrees * 0.017453292519943295;

/** The great-circle distance between two points, in kilometres. */
export function getDistanceFromLatLonInKm(lat1: number, lng1: number, lat2: number, lng2: number): number {
  const a =
    Math.sin(radians(lat1 - lat2) / 2) ** 2 +
    Math.cos(radians(lat2)) * Math.cos(radians(lat1)) * Math.sin(radians(lng1 - lng2) / 2) ** 2;
  // `a` runs from 0 for the same point to 1 for opposite ones.
  return EARTH_RADIUS * 2 * Math.atan2(Math.sqrt(a), Math.sqrt(1 - a));
}
