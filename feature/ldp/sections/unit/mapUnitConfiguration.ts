/*
 * Turns listing facts into the short texts of the unit section. mapUnitConfiguration yields icon
 * items for a single home and mapUnitTypes yields one entry per unit type of a project; both count
 * rooms through countText. A fact that is missing becomes undefined or an empty list on the way
 * and is dropped at the end, so callers get no blank entries.
 */
import {marketOf, type BuildProfile} from '@/core/config/BuildProfile'
import {isRoomRental, isStudio} from '@/core/listing/kind'
import type {ListingFacts, UnitTypeRecord} from '@/core/listing/ListingFacts'
import {formatUnitPrice, formatUnitPsf, formatUnitSize} from '@/core/listing/unitTypeWording'
import {pricePerAreaText, roomTypeText, sizeTexts, tenantsText} from '@/core/listing/wording'
import {PriceType} from '@/core/market-data/codes'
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

/** The facts that a home is first judged by. */
export function mapUnitConfiguration({listing, buildProfile}: Subject): Attribute[] {
  // Splits the list in two: a room rental shows its room type and tenants, other listings show
  // beds, baths and price per area. Sizes are shown for both.
  const isRoom = isRoomRental(listing)
  const market = marketOf(buildProfile)
  const {floor, land} = sizeTexts(listing, listingText, market)
  const price = isRoom ? undefined : pricePerAreaText(listing, listingText, market)
  // The order here is the order on screen. item returns an empty array for a missing fact, and
  // flat removes it. With a floor area the land has an id of its own; without one it takes over
  // the main size id, so the two never share it.
  return [
    item(InteriorInfoTestId.listingBedroomCount, BedOutline, isRoom ? undefined : bedText(listing)),
    item(InteriorInfoTestId.listingBathroomCount, BathOutline, isRoom ? undefined : countText('bath', listing.bathsCount)),
    item(
      InteriorInfoTestId.listingRoomType,
      RoomRoomForRentRoomOnlyOutline,
      isRoom ? roomTypeText(listing.roomType, listingText) : undefined,
    ),
    item(InteriorInfoTestId.listingMaxTenants, PeopleShadowUserAvatarGroupOutline, isRoom ? tenantsText(listing, listingText) : undefined),
    item(InteriorInfoTestId.listingSqftSize, RulerOutline, floor),
    // A plot is as large as its land.
    item(floor ? InteriorInfoTestId.listingLandSize : InteriorInfoTestId.listingSqftSize, AreaLandAreaOutline, land),
    item(InteriorInfoTestId.interiorListingPsf, AutoSizeAutomaticSizePagePageSizeOutline, price),
  ].flat()
}

/** The types of home in a developer's project, each with its price. */
export const mapUnitTypes = ({unitTypes = []}: ListingFacts) =>
  unitTypes.map(unitType => ({
    id: unitType.id,
    facts: factsOf(unitType),
    price: formatUnitPrice(unitType, listingText),
    isLeastPrice: unitType.priceType === PriceType.Start,
    pricePerArea: formatUnitPsf(unitType),
    name: [unitType.name, unitType.propertyTypeText].filter(Boolean).join(' · '),
  }))

/**
 * Gives for example '1 bed · 2 baths · 480 - 540 sqft'; filtering before the join avoids a stray
 * dot for an unknown part.
 */
const factsOf = (unitType: UnitTypeRecord) =>
  [countText('bed', unitType.bedroom), countText('bath', unitType.bathroom), formatUnitSize(unitType)].filter(Boolean).join(' · ')

/**
 * An empty description is dropped just like an undefined one.
 */
const item = (id: string, icon: SvgIcon, description?: string) => (description ? {id, icon, description} : [])

/**
 * The studio test comes first because a count of zero would give no text at all. Otherwise the
 * total picks singular or plural and the leading number is then rewritten: 3 beds and 1 extra make
 * '4 beds', then '3 + 1 beds'. Without extra beds '$&' puts the matched number back unchanged.
 */
function bedText(listing: ListingFacts) {
  const {bedsCount = 0, extraBedCount = 0} = listing
  if (isStudio(listing)) return listingText('studio')
  return countText('bed', bedsCount + extraBedCount)?.replace(/^\d+/, extraBedCount ? `${bedsCount} + ${extraBedCount}` : '$&')
}

/**
 * Zero counts as unknown, so there is no '0 baths'.
 */
const countText = (key: 'bed' | 'bath', count?: number) => (count ? listingText(key, {count}) : undefined)
