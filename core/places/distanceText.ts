const rounded = (metres: number, decimals: number) => Math.round((metres / 1000) * 10 ** decimals) / 10 ** decimals

/** How each list writes kilometres. They differ on purpose: a saved place stays in metres at exactly 1000, and a nearby one says "2 km". */
const styles = {
  /** Above a pin, in both layers. */
  callout: {isFar: (metres: number) => metres >= 1000, kilometres: (metres: number) => rounded(metres, 2).toFixed(2)},
  nearbyPlace: {isFar: (metres: number) => metres >= 1000, kilometres: (metres: number) => rounded(metres, 1)},
  olderNearbyPlace: {isFar: (metres: number) => metres >= 1000, kilometres: (metres: number) => rounded(metres, 1).toFixed(1)},
  /** In both layers. */
  savedPlace: {isFar: (metres: number) => metres > 1000, kilometres: (metres: number) => rounded(metres, 1).toFixed(1)},
}

/** The text key of a distance in metres and its parameters, for the translation of either layer. */
export function distanceText(
  metres: number,
  style: keyof typeof styles,
): [key: 'amenities_walking_distance_km' | 'amenities_walking_distance_m', params: {value: string | number}] {
  const {isFar, kilometres} = styles[style]
  return isFar(metres)
    ? ['amenities_walking_distance_km', {value: kilometres(metres)}]
    : ['amenities_walking_distance_m', {value: Math.round(metres)}]
}
