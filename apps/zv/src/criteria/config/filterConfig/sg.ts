import {LISTING_TYPE_GROUP_COMMERCIAL_LAND, LISTING_TYPE_GROUP_LAND} from '@/core/market-data/codes'
import {filterRows, type CountryFilterConfig} from '../filterRows'
import {conditions} from './conditions'
import {quickFilters} from './quickFilters'

const rows = filterRows({areaUnit: 'filter_sqft', landUnit: 'filter_sqft'})

const first = [rows.location, rows.distance, rows.propertyType, rows.price]
const rooms = [rows.roomType, rows.maxTenants, rows.tenantGender, rows.tenancyConditions, rows.cookingType]
const building = [rows.tenure, rows.builtYear, rows.floorLevel, rows.furnishing]
const extras = [rows.unitFeatures, rows.facilities, rows.listingFeatures, rows.listedOn, rows.keyword]

export const sgFilterConfig: CountryFilterConfig = {
  FILTER: {
    residential: {
      sale: {
        values: [
          ...first,
          rows.beds,
          rows.baths,
          rows.floorSize,
          rows.landSize,
          rows.pricePerArea,
          rows.verifiedListing,
          rows.newProject,
          rows.auction,
          rows.distanceToMrt,
          rows.carPark,
          ...building,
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
          rows.verifiedListing,
          rows.diversityFriendly,
          rows.availability,
          rows.leaseTerm,
          rows.distanceToMrt,
          rows.builtYear,
          rows.floorLevel,
          rows.furnishing,
          ...extras,
        ],
      },
    },
    commercial: {
      sale: {
        values: [
          ...first,
          rows.floorSize,
          rows.landSize,
          rows.pricePerArea,
          rows.auction,
          rows.distanceToMrt,
          rows.tenure,
          rows.builtYear,
          rows.listedOn,
          rows.keyword,
        ],
      },
      rent: {
        values: [
          ...first,
          rows.floorSize,
          rows.landSize,
          rows.pricePerArea,
          rows.availability,
          rows.leaseTerm,
          rows.distanceToMrt,
          rows.listedOn,
          rows.keyword,
        ],
      },
    },
    new_launches: {
      values: [...first, rows.beds, rows.floorSize, rows.pricePerArea, rows.completionYear, rows.tenure],
    },
  },
  QUICK_FILTER: quickFilters(rows, rows.distanceToMrt),
  CONDITION: conditions({landGroups: [LISTING_TYPE_GROUP_LAND, LISTING_TYPE_GROUP_COMMERCIAL_LAND]}),
}
