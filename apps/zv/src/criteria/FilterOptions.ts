import {ListingIntent} from '@/core/market-data/codes'

/** What people search for, in the words of whoever does. */
export const FilterOptions = [
  {code: ListingIntent.Sale, text: 'buy'},
  {code: ListingIntent.Rent, text: 'rent'},
] as const
