import type {LocaleCode} from '@/core/config/markets'
import {SEARCH_CONFIG} from '@/core/listing/units'
import {ListingIntent, PROPERTY_TYPE_GROUP_ALL_RESIDENTIAL, SearchMarket} from '@/core/market-data/codes'
import {RentalType} from './config/filterCodes'
import type {CriteriaRecord} from './SearchCriteria'

const residential: CriteriaRecord = {
  property_type: PROPERTY_TYPE_GROUP_ALL_RESIDENTIAL,
  market: SearchMarket.Residential,
  listing_type: ListingIntent.Sale,
  include_featured: true,
}

/** What a search starts with, written down: whoever leads to one doesn't need its code yet. */
export const newSearches = {
  residential,
  residentialRental: {...residential, listing_type: ListingIntent.Rent, rentalType: RentalType.All} satisfies CriteriaRecord,
  newLaunches: {...residential, newProject: true, isNewLaunchSearch: true} satisfies CriteriaRecord,
  commercial: (locale: LocaleCode): CriteriaRecord => ({
    property_type: SEARCH_CONFIG[locale].SEARCHFILTER_DEFAULT_COMMERCIAL_TYPE,
    market: SearchMarket.Commercial,
    listing_type: ListingIntent.Sale,
    mIsMoreOptions: true,
    include_featured: true,
  }),
}
