/*
 * Sets out which filter rows a search offers, by kind of property and by sale or rent, with prices
 * in S$ and areas in sqft. All rows come from one call of filterRows, and the lists below only
 * pick and order them. FILTER holds the long lists, QUICK_FILTER the short ones, and CONDITION is
 * built by conditions() from the two land groups.
 */
import {LISTING_TYPE_GROUP_COMMERCIAL_LAND, LISTING_TYPE_GROUP_LAND} from '@/core/market-data/codes'
import {filterRows, type CountryFilterConfig} from '../filterRows'
import {conditions} from './conditions'

const rows = filterRows({currency: 'S$', areaUnit: 'sqft', landUnit: 'sqft'})

/**
 * Used for residential rent alone, right after the rental type.
 */
const rooms = [rows.roomType, rows.maxTenants, rows.tenantGender, rows.tenancyConditions, rows.cookingType]
/**
 * Used for residential sale alone. The rent list names builtYear, floorLevel and furnishing
 * itself, without tenure, so a row added here doesn't reach it.
 */
const building = [rows.tenure, rows.builtYear, rows.floorLevel, rows.furnishing]
/**
 * Ends both residential lists. The commercial ones take just listedOn and keyword, which they name
 * themselves.
 */
const extras = [rows.unitFeatures, rows.facilities, rows.listingFeatures, rows.listedOn, rows.keyword]

/**
 * Each quick list begins with these three, so a change here shows in all of them.
 */
const quick = [rows.allFilters, rows.propertyType, rows.price]
/**
 * Six rows in all. Sale and rent share this very array, as they do quickWork, so a list that
 * should differ between them needs a copy of its own.
 */
const quickHome = [...quick, rows.beds, rows.distanceToMrt, rows.saveSearch]
const quickWork = [...quick, rows.floorSize, rows.saveSearch]

/**
 * New launches have a single list in both parts, with no split into sale and rent.
 */
export const sgFilterConfig: CountryFilterConfig = {
  FILTER: {
    residential: {
      sale: {
        values: [
          rows.location,
          rows.propertyType,
          rows.price,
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
          rows.location,
          rows.propertyType,
          rows.price,
          rows.beds,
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
          rows.location,
          rows.propertyType,
          rows.price,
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
          rows.location,
          rows.propertyType,
          rows.price,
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
      values: [
        rows.location,
        rows.propertyType,
        rows.price,
        rows.beds,
        rows.floorSize,
        rows.pricePerArea,
        rows.completionYear,
        rows.tenure,
      ],
    },
  },
  QUICK_FILTER: {
    residential: {sale: {values: quickHome}, rent: {values: quickHome}},
    commercial: {sale: {values: quickWork}, rent: {values: quickWork}},
    new_launches_v2: {values: [...quick, rows.beds, rows.completionYear]},
  },
  CONDITION: conditions({landGroups: [LISTING_TYPE_GROUP_LAND, LISTING_TYPE_GROUP_COMMERCIAL_LAND]}),
}
