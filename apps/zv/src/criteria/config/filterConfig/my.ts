import {LISTING_TYPE_GROUP_LAND, LISTING_TYPE_LANDED_LIST} from '@/core/market-data/codes'
import {filterRows, type CountryFilterConfig} from '../filterRows'
import {conditions} from './conditions'
import {quickFilters} from './quickFilters'

const rows = filterRows({areaUnit: 'filter_sqft', landUnit: 'filter_sqft'})

const first = [rows.location, rows.distance, rows.propertyType, rows.price]
const rooms = [rows.roomType, rows.maxTenants, rows.tenantGender, rows.tenancyConditions, rows.cookingType]
const sizes = [rows.floorSize, rows.landSize, rows.pricePerArea]
const extras = [rows.facilities, rows.listingFeatures, rows.listedOn, rows.keyword]

export const myFilterConfig: CountryFilterConfig = {
  FILTER: {
    residential: {
      sale: {
        values: [
          ...first,
          rows.beds,
          rows.baths,
          ...sizes,
          rows.onlyOnZorvani,
          rows.newProject,
          rows.auction,
          rows.carPark,
          rows.tenure,
          rows.unitType,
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
          ...rooms,
          rows.baths,
          rows.floorSize,
          rows.landSize,
          rows.onlyOnZorvani,
          rows.carPark,
          rows.furnishing,
          ...extras,
        ],
      },
    },
    commercial: {
      sale: {
        values: [...first, ...sizes, rows.auction, rows.tenure, rows.listedOn, rows.keyword],
      },
      rent: {values: [...first, ...sizes, rows.leaseTerm, rows.listedOn, rows.keyword]},
    },
    new_launches: {
      values: [...first, rows.beds, rows.floorSize, rows.completionYear, rows.tenure],
    },
  },
  QUICK_FILTER: quickFilters(rows, rows.furnishing),
  CONDITION: conditions({landGroups: LISTING_TYPE_LANDED_LIST, bareLand: LISTING_TYPE_GROUP_LAND}),
}
