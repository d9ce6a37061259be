const EARTH_RADIUS_KM = 6371
const radians = Math.PI / 180

/** An estimate without any service: the straight line with the usual detours, as whole metres and whole minutes. */
export function getWalkingDistanceAndTime(
  fromLatitude: number,
  fromLongitude: number,
  toLatitude: number,
  toLongitude: number,
  detourFactor = 1.2,
  kmPerHour = 4.5,
): [metres: number, minutes: number] {
  const haversine = (degrees: number) => Math.sin((degrees * radians) / 2) ** 2
  const share =
    haversine(toLatitude - fromLatitude) +
    Math.cos(fromLatitude * radians) * Math.cos(toLatitude * radians) * haversine(toLongitude - fromLongitude)
  const metres = Math.round(2 * EARTH_RADIUS_KM * Math.asin(Math.sqrt(share)) * detourFactor * 1000)
  return [metres, Math.round((metres / 1000 / kmPerHour) * 60)]
}
