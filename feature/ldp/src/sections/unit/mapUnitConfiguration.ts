import {BuildProfile} from '@/core/config/BuildProfile'
import type {ListingEntity} from '@/core/storage/app/tables/ListingEntity'
import {asNumber, thousandSeparator} from '@/core/text/numbers'
import type {SvgIcon} from '@/design-system/icon/Icon'
import {AutoSizeAutomaticSizePagePageSizeOutline} from '@/design-system/icons/AutoSizeAutomaticSizePagePageSizeOutline'
import {BathOutline} from '@/design-system/icons/BathOutline'
import {BedOutline} from '@/design-system/icons/BedOutline'
import {PeopleShadowUserAvatarGroupOutline} from '@/design-system/icons/PeopleShadowUserAvatarGroupOutline'
import {RoomRoomForRentRoomOnlyOutline} from '@/design-system/icons/RoomRoomForRentRoomOnlyOutline'
import {RulerOutline} from '@/design-system/icons/RulerOutline'
import {InteriorInfoTestId} from '../../testIds'
import {listingText} from '../../texts/listingText'
import type {Attribute} from '../../ui/Attributes'

type Listing = Pick<
  ListingEntity,
  | 'isRoomRental'
  | 'isRent'
  | 'isStudio'
  | 'isLand'
  | 'isDeveloperProject'
  | 'unitDetailsBedroomsText'
  | 'unitDetailsBedroomsValue'
  | 'unitDetailsExtraroomsValue'
  | 'unitDetailsBathroomsValue'
  | 'unitDetailsRentalTypeCode'
  | 'unitDetailsRoomType'
  | 'unitDetailsMaxTenants'
  | 'unitDetailsTenantGender'
  | 'unitTypesJson'
  | 'floorArea'
  | 'landArea'
>

interface Subject {
  listing: Listing
  buildProfile?: BuildProfile
  /** Position of the unit type that a developer's project is shown by. */
  selectedIndex?: number
}

/** How the services name a room's bedrooms, in every language. */
const ROOM_RENTAL = 'Room Rental'

const icons: Record<string, SvgIcon> = {
  Bed: BedOutline,
  Bath: BathOutline,
  RoomType: RoomRoomForRentRoomOnlyOutline,
  MaxTenants: PeopleShadowUserAvatarGroupOutline,
  FloorSize: RulerOutline,
  Psf: AutoSizeAutomaticSizePagePageSizeOutline,
}

export const getUnitConfigurationIcon = (kind: string): SvgIcon => icons[kind] ?? BathOutline

/** The facts that a home is first judged by. Captions have two lines: the value, and what it counts. */
export function mapUnitConfiguration({listing, buildProfile}: Subject): Attribute[] {
  const subject = {listing, buildProfile, selectedIndex: 0}
  const {isRoomRental, unitDetailsBedroomsText, unitDetailsRentalTypeCode, unitDetailsMaxTenants} = listing
  const isRoom = isRoomRental && (unitDetailsBedroomsText === ROOM_RENTAL || unitDetailsRentalTypeCode === 'ROOM')
  const item = (kind: string, id: string, description: string | undefined) =>
    description ? {id, description, icon: getUnitConfigurationIcon(kind)} : []
  return [
    item('Bed', InteriorInfoTestId.listingBedroomCount, getBedCount(subject)),
    item('Bath', InteriorInfoTestId.listingBathroomCount, getBathCount(subject)),
    item('RoomType', InteriorInfoTestId.listingRoomType, isRoom ? roomTypeText(listing) : undefined),
    item(
      'MaxTenants',
      InteriorInfoTestId.listingMaxTenants,
      isRoomRental && unitDetailsMaxTenants ? getTenantGenderText(listing) : undefined,
    ),
    item('FloorSize', InteriorInfoTestId.listingSqftSize, getFloorSize(subject)),
    item('Psf', InteriorInfoTestId.interiorListingPsf, isRoomRental ? undefined : getPsf(subject)),
  ].flat()
}

export function getBedCount({listing, selectedIndex = 0}: Subject): string | undefined {
  const {unitDetailsBedroomsText, unitDetailsExtraroomsValue: extraRooms, isStudio, isDeveloperProject, unitTypesJson} = listing
  if (unitDetailsBedroomsText === ROOM_RENTAL) return undefined
  if (isStudio && unitDetailsBedroomsText === 'Studio') return listingText('studio')
  const count = countOf(isDeveloperProject ? unitTypesJson?.[selectedIndex]?.bedroom : listing.unitDetailsBedroomsValue)
  if (!count) return undefined
  const caption = listingText('bed', {count})
  return extraRooms ? `${count} + ${extraRooms}${caption.slice(caption.indexOf('\n'))}` : caption
}

export function getBathCount({listing, selectedIndex = 0}: Subject): string | undefined {
  const {isRent, unitDetailsRentalTypeCode, unitDetailsBedroomsText, isDeveloperProject, unitTypesJson} = listing
  if ((isRent && unitDetailsRentalTypeCode === 'ROOM') || unitDetailsBedroomsText === ROOM_RENTAL) return undefined
  const count = countOf(isDeveloperProject ? unitTypesJson?.[selectedIndex]?.bathroom : listing.unitDetailsBathroomsValue)
  return count ? listingText('bath', {count}) : undefined
}

/** Studios and rooms have bedroom codes that are no counts. */
const countOf = (value: unknown) => Math.max(0, asNumber(value) ?? 0)

const roomTypes = {COM: 'common_room', SHARE: 'shared_room', MAS: 'master_room'} as const

const roomTypeText = ({unitDetailsRoomType}: Listing) =>
  listingText(roomTypes[unitDetailsRoomType as keyof typeof roomTypes] ?? 'listing_details_room')

const genders = {MALE: 'male', FEMA: 'female'} as const

export function getTenantGenderText({unitDetailsTenantGender, unitDetailsMaxTenants}: Listing): string {
  if (!unitDetailsTenantGender) return ''
  const gender = genders[unitDetailsTenantGender as keyof typeof genders]
  return listingText('tenants_max', {
    maxTenants: String(unitDetailsMaxTenants),
    tenantGenderText: gender ? `\n(${listingText(gender)})` : '',
  })
}

export function getFloorSize({listing, buildProfile}: Subject): string | undefined {
  const unit = buildProfile === BuildProfile.Thailand ? 'sqm' : 'sqft'
  const area = (listing.isLand && listing.landArea?.[unit]?.area) || listing.floorArea?.[unit]?.area
  return area ? `${thousandSeparator(Math.round(area))}\n${listingText(unit)}` : undefined
}

/** The unit at the end of a price, with the stroke that may stand before it. */
const perUnit = /\s((?:\/\s)?(?:psf|sqm|sq wah|ตร\.[มว]\.))$/

export function getPsf({listing, buildProfile}: Subject): string | undefined {
  const unit = buildProfile === BuildProfile.Thailand ? 'thai' : 'sqft'
  const text = listing.landArea?.[unit]?.prettyPricePerArea || listing.floorArea?.[unit]?.prettyPricePerArea
  return text?.replace(perUnit, '\n$1')
}
