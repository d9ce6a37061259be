/*
 * Sets out the filter rows that a search in Thailand offers on the filter screen, in the
 * quick-filter bar and in the visibility conditions. All three draw on one set of row objects,
 * which the lists share instead of copying, so changing a row in place would show wherever it is
 * listed.
 */
import {LISTING_TYPE_GROUP_LAND, LISTING_TYPE_LANDED_LIST} from '@/core/market-data/codes'
import {filterRows, type CountryFilterConfig} from '../filterRows'
import {conditions} from './conditions'
import {quickFilters} from './quickFilters'

/**
 * The first unit ends up as the suffix of floorSize, the second as that of landSize.
 */
const rows = filterRows({areaUnit: 'filter_sqm', landUnit: 'filter_sq_wah'})

const first = [rows.location, rows.distance, rows.propertyType, rows.price]
/**
 * Residential rent names floorSize and landSize itself, because this group would bring
 * pricePerArea along.
 */
const sizes = [rows.floorSize, rows.landSize, rows.pricePerArea]
/**
 * Commercial searches take just listedOn and keyword from these.
 */
const extras = [rows.facilities, rows.listingFeatures, rows.listedOn, rows.keyword]

export const thFilterConfig: CountryFilterConfig = {
  FILTER: {
    residential: {
      sale: {
        values: [
          ...first,
          rows.beds,
          rows.baths,
          ...sizes,
          rows.verifiedListing,
          rows.newProject,
          rows.distanceToMrt,
          rows.tenure,
          rows.builtYear,
          rows.furnishing,
          ...extras,
        ],
      },
      rent: {
        values: [
          ...first,
          rows.roomOrBeds,
          rows.rentalType,
          rows.baths,
          rows.floorSize,
          rows.landSize,
          rows.verifiedListing,
          rows.distanceToMrt,
          rows.furnishing,
          ...extras,
        ],
      },
    },
    commercial: {
      sale: {values: [...first, ...sizes, rows.tenure, rows.listedOn, rows.keyword]},
      rent: {values: [...first, ...sizes, rows.leaseTerm, rows.listedOn, rows.keyword]},
    },
    new_launches: {
      values: [...first, rows.beds, rows.floorSize, rows.completionYear, rows.tenure],
    },
  },
  QUICK_FILTER: quickFilters(rows, rows.furnishing),
  CONDITION: conditions({landGroups: LISTING_TYPE_LANDED_LIST, bareLand: LISTING_TYPE_GROUP_LAND}),
}
