export type RatingStar = 'full' | 'half' | 'none'

/** Five stars for a rating from 0 to 5, to the nearest half. */
export function makeRatingStarArray(rating: number): RatingStar[] {
  const rounded = Math.round(Math.min(5, Math.max(0, rating)) * 2) / 2
  return Array.from({length: 5}, (_, place) => (place + 1 <= rounded ? 'full' : place + 0.5 === rounded ? 'half' : 'none'))
}
