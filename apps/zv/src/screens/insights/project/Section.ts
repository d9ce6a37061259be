/** What the tabs on a project's prices and on its location tell of, one below the other. */
export const Section = {
  ListingPrice: 'listing-price',
  PastTransactions: 'past-transaction',
  Trend: 'trend',
  Train: 'train',
  School: 'school',
  Commute: 'commute',
} as const
export type Section = (typeof Section)[keyof typeof Section]
