const EARTH_RADIUS = 6378137
const radians = Math.PI / 180

/** A point beside a home whose address is hidden; `distance` is in metres, `angle` in degrees from the east. */
export function getApproximateLocation({
  lat,
  lng,
  distance = 320,
  angle = 50,
}: {
  lat: number
  lng: number
  distance?: number
  angle?: number
}) {
  const degrees = distance / EARTH_RADIUS / radians
  const rounded = (value: number) => Number(value.toFixed(6))
  return {
    latitude: rounded(lat + degrees * Math.sin(angle * radians)),
    longitude: rounded(lng + degrees * Math.cos(angle * radians)),
  }
}
