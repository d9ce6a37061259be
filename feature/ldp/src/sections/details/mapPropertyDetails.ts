import {BuildProfile} from '@/core/config/BuildProfile'
import type {Locale} from '@/core/config/markets'
import {formatDateWithMonthName} from '@/core/dates/plainDates'
import {entryOf, type AnswerProject, type ListingAnswer} from '@/core/listing/ListingAnswer'
import type {ListingEntity} from '@/core/storage/app/tables/ListingEntity'
import {thousandSeparator} from '@/core/text/numbers'
import type {HdbReferenceEntry} from '../../state/params'
import {LdpScreenTestId} from '../../testIds'
import {listingText, type ListingTextKey} from '../../texts/listingText'
import type {Attribute} from '../../ui/Attributes'
import {NormalRoomDetailData, propertyDetailsIconMapper, RentalRoomDetailData, type DetailKind} from './detailKinds'
import {
  asSentence,
  getBumiLot,
  getFloorLevel,
  getListingAvailability,
  getListingBuiltUpDate,
  getListingDetailCentralAircon,
  getListingDetailsPsf,
  getListingElectricity,
  getListingPropertyType,
  getListingTenantedDate,
  getParkingDetails,
  getTenureValue,
  getUnitNumber,
} from './detailRules'

export interface PropertyDetailsSubject {
  listing: ListingEntity
  /** Holds what the row has no column for. */
  answer?: ListingAnswer
  buildProfile?: BuildProfile
  locale: Locale
  hdbReferenceData: readonly HdbReferenceEntry[]
}

interface Facts extends PropertyDetailsSubject {
  unit: NonNullable<ListingAnswer['unitDetails']>
  project?: AnswerProject
}

type Text = string | false | 0 | null | undefined

export const TitleTypeTranslationKey = {
  I: 'property_title_individual',
  S: 'property_title_strata',
  M: 'property_title_master',
} as const

export const FloorLoadingTranslationKey = {
  LIGHT: 'listing_details_floor_loading_low',
  MODERATE: 'listing_details_floor_loading_middle',
  HEAVY: 'listing_details_floor_loading_high',
} as const

export const DirectionTranslationKey = {
  EAST: 'east',
  NEAST: 'north_east',
  SEAST: 'south_east',
  SOUTH: 'south',
  SWEST: 'south_west',
  WEST: 'west',
  NWEST: 'north_west',
  NORTH: 'north',
} as const

const roomTypeKeys = {
  COM: 'listing_details_room_type_common',
  SHARE: 'listing_details_room_type_shared',
  MAS: 'listing_details_room_type_master',
} as const

const cookingKeys = {
  ANY: 'listing_details_cooking_any',
  LIGHT: 'listing_details_cooking_light',
  NOT: 'listing_details_cooking_none',
} as const

const ofCode = (keys: Readonly<Record<string, ListingTextKey>>, code: string | undefined): Text => {
  const key = keys[code ?? '']
  return key && listingText(key)
}

/** For questions whose "no" matters as much; nothing where nobody answered. */
const yesOrNo = (answer: boolean | null | undefined, yes: ListingTextKey, no: ListingTextKey): Text =>
  answer == null ? undefined : listingText(answer ? yes : no)

const dated = (key: ListingTextKey, seconds: number | undefined, locale: Locale): Text =>
  seconds ? listingText(key, {date: formatDateWithMonthName(seconds, locale)}) : undefined

const areaUnit = (buildProfile?: BuildProfile) => (buildProfile === BuildProfile.Thailand ? 'thai' : 'sqft')

/** The text of each row; without one the row is left out. */
const texts: Record<DetailKind, (facts: Facts) => Text> = {
  PropertyType: getListingPropertyType,
  RoomType: ({listing}) => ofCode(roomTypeKeys, listing.unitDetailsRoomType),
  OwnerStays: ({unit}) => yesOrNo(unit.ownerStays, 'listing_details_owner_stays', 'listing_details_owner_elsewhere'),
  CookingType: ({unit}) => ofCode(cookingKeys, unit.cookingType?.code),
  Aircon: getListingDetailCentralAircon,
  UtilitiesIncluded: ({unit}) =>
    yesOrNo(unit.utilitiesIncluded, 'listing_details_utilities_included', 'listing_details_utilities_excluded'),
  VisitorsAllowed: ({unit}) => yesOrNo(unit.visitorsAllowed, 'listing_details_visitors_allowed', 'listing_details_no_visitors'),
  WifiIncluded: ({unit}) => yesOrNo(unit.wifiIncluded, 'listing_details_wifi_included', 'listing_details_wifi_excluded'),
  Furnishing: ({unit}) => {
    const text = unit.furnishing?.description ?? unit.condition?.description
    return text && asSentence(text)
  },
  Built: ({listing, locale}) => getListingBuiltUpDate(listing, locale),
  Tenure: getTenureValue,
  Lease: ({answer}) => answer?.lease?.text && listingText('listing_details_lease', {term: answer.lease.text}),
  DiversityFriendly: ({unit}) => unit.tenantEligibility && listingText('listing_details_everyone_welcome'),
  ListedOn: ({answer, locale}) => dated('listing_details_listed_on', answer?.dates?.lastPosted?.timestamp, locale),
  Id: ({listing}) => listingText('listing_details_id', {id: listing.id}),
  FloorSize: ({listing, buildProfile}) => {
    const size = listing.floorArea?.[areaUnit(buildProfile)]?.prettyArea
    return size && listingText('listing_details_floor_area', {size})
  },
  LandSize: ({listing, buildProfile}) => {
    const size = listing.landArea?.[areaUnit(buildProfile)]?.prettyArea
    return size && listingText('listing_details_land_area', {size})
  },
  FloorPsf: ({listing, buildProfile}) => getListingDetailsPsf(listing, 'FloorPsf', areaUnit(buildProfile)),
  LandPsf: ({listing, buildProfile}) => getListingDetailsPsf(listing, 'LandPsf', areaUnit(buildProfile)),
  Tenanted: getListingTenantedDate,
  MoveInDate: getListingAvailability,
  PetFriendly: ({unit}) => unit.petFriendly && listingText('listing_details_pets_allowed'),
  Maintenance: ({answer}) => {
    const amount = thousandSeparator(answer?.price?.maintenanceFee)
    return amount && listingText('listing_details_maintenance_fee', {amount})
  },
  FloorLevel: getFloorLevel,
  TitleType: ({unit}) => ofCode(TitleTypeTranslationKey, unit.titleType?.code),
  BumiLot: getBumiLot,
  Developer: ({project}) => project?.developer && listingText('listing_details_developer', {developer: project.developer}),
  TotalUnits: ({project}) => {
    const units = thousandSeparator(project?.totalUnits)
    return units && listingText('listing_details_total_units', {units})
  },
  ElectricitySupply: getListingElectricity,
  Parking: getParkingDetails,
  Ramp: ({unit}) => unit.ramp && listingText('listing_details_ramp'),
  HighCeiling: ({unit}) => unit.isHighCeiling && listingText('listing_details_high_ceiling'),
  FloorLoading: ({unit}) => ofCode(FloorLoadingTranslationKey, unit.floorLoadingCategory?.code ?? unit.floorLoadingCategory?.description),
  LiftCargo: ({unit}) => unit.lift?.cargo && listingText('listing_details_cargo_lifts', {count: unit.lift.cargo}),
  LiftPassenger: ({unit}) => unit.lift?.totalPassenger && listingText('listing_details_passenger_lifts', {count: unit.lift.totalPassenger}),
  UnitNumber: getUnitNumber,
  RemainingLeaseYear: ({answer}) => {
    const count = Number(answer?.lease?.remaining)
    return count ? listingText('listing_details_remaining_lease', {count}) : undefined
  },
  Direction: ({unit}) => ofCode(DirectionTranslationKey, unit.direction?.code),
  FloorSizeDimension: ({unit}) => {
    const {length, width} = unit.dimensions?.floor ?? {}
    return length?.formatted && width?.formatted ? `${length.formatted} x ${width.formatted}` : undefined
  },
  AuctionDate: ({answer, locale}) => dated('listing_details_auction_on', answer?.dates?.auction?.timestamp, locale),
}

/** Tenants are not told of in Thailand. */
const profilesWithTenants: readonly (BuildProfile | undefined)[] = [BuildProfile.Singapore, BuildProfile.Malaysia, BuildProfile.Kelmora]

/** All that is known of a home, as rows in the order in which people ask. */
export function mapPropertyDetails(subject: PropertyDetailsSubject): Attribute[] {
  const {listing, answer, buildProfile} = subject
  const unit = answer?.unitDetails ?? {}
  const facts = {...subject, unit, project: entryOf(answer?.project)}
  const kinds: readonly DetailKind[] = listing.isRoomRental ? RentalRoomDetailData : NormalRoomDetailData
  return kinds
    .filter(kind => kind !== 'Tenanted' || profilesWithTenants.includes(buildProfile))
    .flatMap(kind => {
      const description = texts[kind](facts)
      return description ? {description, icon: propertyDetailsIconMapper(kind, !unit.furnishing)} : []
    })
    .map((row, index) => ({...row, id: `${LdpScreenTestId.propertyDetails}-${index}`}))
}
