const earthRadiusInMiles = 3963;

export const degreesToRadians = (degrees: number): number => (degrees * Math.PI) / 180;

/** The great-circle distance in miles between two positions given in degrees. */
export function haversineDistanceBetweenLoc(lat1: number, lon1: number, lat2: number, lon2: number): number {
  const halfLatitude = degreesToRadians(lat2 - lat1) / 2;
  const halfLongitude = degreesToRadians(lon2 - lon1) / 2;
  const chord =
    Math.sin(halfLatitude) ** 2 +
    Math.cos(degreesToRadians(lat1)) * Math.cos(degreesToRadians(lat2)) * Math.sin(halfLongitude) ** 2;
  return earthRadiusInMiles * 2 * Math.atan2(Math.sqrt(chord), Math.sqrt(1 - chord));
}
