import {
  BEDROOMS_ROOM_RENTAL,
  BEDROOMS_STUDIO,
  LISTING_TYPE_GROUP_HDB,
  LISTING_TYPE_GROUP_LAND,
  LISTING_TYPE_LANDED_LIST,
  LISTING_TYPE_LAND_ONLY,
  ListingTypeCode,
  SubTypeCodes,
} from '@/core/market-data/codes'
import type {Market} from '@/core/market-data/types'
import {entryOf, type ListingAnswer} from './ListingAnswer'
import type {ListingFacts} from './ListingFacts'
import {isOnOffer} from './unitTypes'

/** What is offered, and how. */
export function kindOf({listingType, project, unitTypes}: ListingAnswer, market: Market) {
  const {code, text, subTypeCode} = listingType ?? {}
  const {categoryType, property, newProject = false} = entryOf(project) ?? {}
  return {
    typeCode: code,
    typeText: text,
    subTypeCode,
    isSale: code === ListingTypeCode.Sale,
    isRent: code === ListingTypeCode.Rent,
    isAuction: subTypeCode === SubTypeCodes.Auction,
    isDeveloperProject: subTypeCode === SubTypeCodes.Project && Boolean(unitTypes?.some(isOnOffer)),
    isNewLaunch: newProject,
    isCommercial: categoryType?.code === 'C',
    ...landOf(property?.type?.code, property?.subType?.code, market),
  }
}

/** Whether a home has land of its own, which its kind tells by codes that differ from market to market. */
export const landOf = (group = '', subType: string | undefined, market: Market) => ({
  isHdb: group === LISTING_TYPE_GROUP_HDB,
  isLanded: market === 'sg' ? group === LISTING_TYPE_GROUP_LAND : LISTING_TYPE_LANDED_LIST.includes(group),
  isLandOnly: market === 'sg' ? subType === LISTING_TYPE_LAND_ONLY : group === LISTING_TYPE_GROUP_LAND,
})

/** A single room of a home. Services say so by one code or the other. */
export const isRoomRental = ({bedsCount, rentalType}: Pick<ListingFacts, 'bedsCount' | 'rentalType'>) =>
  bedsCount === BEDROOMS_ROOM_RENTAL || rentalType === 'ROOM'

export const isStudio = ({bedsCount}: Pick<ListingFacts, 'bedsCount'>) => bedsCount === BEDROOMS_STUDIO
