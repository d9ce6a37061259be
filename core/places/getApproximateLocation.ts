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

/** Where a home may be shown, and where ways begin: beside it when its address is hidden. */
export const shownPoint = ({latitude, longitude}: {latitude: number; longitude: number}, isHidden?: boolean | null) =>
  isHidden ? getApproximateLocation({lat: latitude, lng: longitude}) : {latitude, longitude}

const METRES_OF_A_DEGREE = 111000

/** The latitude so many metres north, for what stands above a hidden home's circle. */
export const calculateMaskTopTipLatitude = (distance: number, {latitude}: {latitude: number}) => latitude + distance / METRES_OF_A_DEGREE
