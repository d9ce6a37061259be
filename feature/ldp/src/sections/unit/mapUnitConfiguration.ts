import {marketOf, type BuildProfile} from '@/core/config/BuildProfile'
import {isRoomRental, isStudio} from '@/core/listing/kind'
import type {ListingFacts, UnitTypeRecord} from '@/core/listing/ListingFacts'
import {formatUnitPrice, formatUnitSize} from '@/core/listing/unitTypeWording'
import {pricePerAreaText, roomTypeText, sizeTexts, tenantsText} from '@/core/listing/wording'
import type {SvgIcon} from '@/design-system/icon/Icon'
import {AreaLandAreaOutline} from '@/design-system/icons/AreaLandAreaOutline'
import {AutoSizeAutomaticSizePagePageSizeOutline} from '@/design-system/icons/AutoSizeAutomaticSizePagePageSizeOutline'
import {BathOutline} from '@/design-system/icons/BathOutline'
import {BedOutline} from '@/design-system/icons/BedOutline'
import {PeopleShadowUserAvatarGroupOutline} from '@/design-system/icons/PeopleShadowUserAvatarGroupOutline'
import {RoomRoomForRentRoomOnlyOutline} from '@/design-system/icons/RoomRoomForRentRoomOnlyOutline'
import {RulerOutline} from '@/design-system/icons/RulerOutline'
import {InteriorInfoTestId} from '../../testIds'
import {listingText} from '../../texts/listingText'
import type {Attribute} from '../../ui/Attributes'

interface Subject {
  listing: ListingFacts
  buildProfile: BuildProfile
}

/** The facts that a home is first judged by. A line break parts each value from what it counts. */
export function mapUnitConfiguration({listing, buildProfile}: Subject): Attribute[] {
  const isRoom = isRoomRental(listing)
  const market = marketOf(buildProfile)
  const {floor, land} = sizeTexts(listing, listingText, market)
  const price = isRoom ? undefined : pricePerAreaText(listing, listingText, market)
  return [
    item(InteriorInfoTestId.listingBedroomCount, BedOutline, isRoom ? undefined : bedText(listing)),
    item(InteriorInfoTestId.listingBathroomCount, BathOutline, isRoom ? undefined : countText('bath', listing.bathsCount)),
    item(
      InteriorInfoTestId.listingRoomType,
      RoomRoomForRentRoomOnlyOutline,
      isRoom ? roomTypeText(listing.roomType, listingText) : undefined,
    ),
    item(InteriorInfoTestId.listingMaxTenants, PeopleShadowUserAvatarGroupOutline, isRoom ? tenantsText(listing, listingText) : undefined),
    item(InteriorInfoTestId.listingSqftSize, RulerOutline, valueAndUnit(floor)),
    item(InteriorInfoTestId.listingLandSize, AreaLandAreaOutline, valueAndUnit(land)),
    item(InteriorInfoTestId.interiorListingPsf, AutoSizeAutomaticSizePagePageSizeOutline, price?.replace(beforeUnit, '\n')),
  ].flat()
}

/** The types of home in a developer's project, each with its price. */
export const mapUnitTypes = ({unitTypes = []}: ListingFacts) =>
  unitTypes.map(unitType => ({id: unitType.id, price: formatUnitPrice(unitType, listingText), facts: factsOf(unitType)}))

const factsOf = (unitType: UnitTypeRecord) =>
  [countText('bed', unitType.bedroom), countText('bath', unitType.bathroom), formatUnitSize(unitType)]
    .flatMap(text => text?.replace('\n', ' ') || [])
    .join(' · ')

const item = (id: string, icon: SvgIcon, description?: string) => (description ? {id, icon, description} : [])

function bedText(listing: ListingFacts) {
  const {bedsCount = 0, extraBedCount = 0} = listing
  if (isStudio(listing)) return listingText('studio')
  return countText('bed', bedsCount + extraBedCount)?.replace(/^\d+/, extraBedCount ? `${bedsCount} + ${extraBedCount}` : '$&')
}

const countText = (key: 'bed' | 'bath', count?: number) => (count ? listingText(key, {count}) : undefined)

/** "1,200 sqft" in two parts. Thai land counts in several units at once and stays whole. */
const valueAndUnit = (size?: string) => size?.replace(/^(\S+) (\D+)$/, '$1\n$2')

/** The blank between a price and the area that it buys. */
const beforeUnit = /\s(?=(?:\/\s)?(?:psf|sqm|sq wah|ตร\.[มว]\.))/
