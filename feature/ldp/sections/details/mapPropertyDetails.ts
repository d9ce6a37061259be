import {BuildProfile, marketOf} from '@/core/config/BuildProfile'
import {DateService} from '@/core/dates/DateService'
import {isRoomRental} from '@/core/listing/kind'
import type {ListingFacts, UnitTypeRecord} from '@/core/listing/ListingFacts'
import {formatUnitPsf, formatUnitSize} from '@/core/listing/unitTypeWording'
import {
  asSentence,
  auctionText,
  availabilityText,
  completionText,
  dayText,
  isUnbuilt,
  roomTypeText,
  pricePerAreaTexts,
  sizeTexts,
  tenureText,
} from '@/core/listing/wording'
import {thousandSeparator} from '@/core/text/numbers'
import type {HdbReferenceEntry} from '../../state/params'
import {LdpScreenTestId} from '../../testIds'
import {listingText, type ListingTextKey} from '../../texts/listingText'
import type {Attribute} from '../../ui/Attributes'
import {NormalRoomDetailData, propertyDetailsIconMapper, RentalRoomDetailData, type DetailKind} from './detailKinds'

interface Subject {
  listing: ListingFacts
  buildProfile: BuildProfile
  hdbReferenceData: readonly HdbReferenceEntry[]
  /** Of a developer's project the type of home that the page speaks of. */
  unitType?: UnitTypeRecord
}

type Text = string | false | 0 | null | undefined
type Keys = Readonly<Partial<Record<string, ListingTextKey>>>

export const TitleTypeTranslationKey = {
  I: 'property_title_individual',
  S: 'property_title_strata',
  M: 'property_title_master',
} as const satisfies Keys

export const FloorLoadingTranslationKey = {
  LIGHT: 'listing_details_floor_loading_low',
  MODERATE: 'listing_details_floor_loading_middle',
  HEAVY: 'listing_details_floor_loading_high',
} as const satisfies Keys

export const DirectionTranslationKey = {
  EAST: 'east',
  NEAST: 'north_east',
  SEAST: 'south_east',
  SOUTH: 'south',
  SWEST: 'south_west',
  WEST: 'west',
  NWEST: 'north_west',
  NORTH: 'north',
} as const satisfies Keys

const cookingKeys = {
  ANY: 'listing_details_cooking_any',
  LIGHT: 'listing_details_cooking_light',
  NOT: 'listing_details_cooking_none',
} as const satisfies Keys

const ofCode = (keys: Keys, code = ''): Text => keys[code] && listingText(keys[code])

/** Answers questions whose "no" matters as much; nothing where nobody answered. */
const yesOrNo = (answer: boolean | undefined, yes: ListingTextKey, no: ListingTextKey): Text =>
  answer === undefined ? undefined : listingText(answer ? yes : no)

const sizes = ({listing, buildProfile, unitType}: Subject): ReturnType<typeof sizeTexts> =>
  unitType ? {floor: formatUnitSize(unitType)} : sizeTexts(listing, listingText, marketOf(buildProfile))
const pricesPerArea = ({listing, buildProfile, unitType}: Subject): ReturnType<typeof pricePerAreaTexts> =>
  unitType ? {floor: formatUnitPsf(unitType) ?? undefined} : pricePerAreaTexts(listing, listingText, marketOf(buildProfile))

/** The text of each row; without one the row is left out. */
const texts: Record<DetailKind, (subject: Subject) => Text> = {
  PropertyType: propertyTypeText,
  RoomType: ({listing}) => listing.roomType && roomTypeText(listing.roomType, listingText),
  OwnerStays: ({listing}) => yesOrNo(listing.ownerStays, 'listing_details_owner_stays', 'listing_details_owner_elsewhere'),
  CookingType: ({listing}) => ofCode(cookingKeys, listing.cookingType),
  Aircon: airconText,
  UtilitiesIncluded: ({listing}) =>
    yesOrNo(listing.utilitiesIncluded, 'listing_details_utilities_included', 'listing_details_utilities_excluded'),
  VisitorsAllowed: ({listing}) => yesOrNo(listing.visitorsAllowed, 'listing_details_visitors_allowed', 'listing_details_no_visitors'),
  WifiIncluded: ({listing}) => yesOrNo(listing.wifiIncluded, 'listing_details_wifi_included', 'listing_details_wifi_excluded'),
  Furnishing: ({listing}) => listing.furnishingText && asSentence(listing.furnishingText),
  Built: ({listing}) => completionText(listing, listingText, 'page'),
  // Of a home to let, Thais would read it as for sale.
  Tenure: ({listing, buildProfile}) => !(listing.isRent && marketOf(buildProfile) === 'th') && tenureText(listing, listingText),
  Lease: ({listing}) => listing.leaseTermText && listingText('listing_details_lease', {term: listing.leaseTermText}),
  DiversityFriendly: ({listing}) => listing.isDiversityFriendly && listingText('search_results_diversity_friendly_listing'),
  ListedOn: ({listing}) => listing.lastPosted && listingText('listing_details_listed_on', {date: dayText(listing.lastPosted, 'page')}),
  Id: ({listing}) => listingText('listing_details_id', {id: listing.id}),
  FloorSize: subject => {
    const {floor: size, land} = sizes(subject)
    return land ? size : size && listingText('listing_details_floor_area', {size})
  },
  LandSize: subject => sizes(subject).land,
  FloorPsf: subject => pricesPerArea(subject).floor,
  LandPsf: subject => pricesPerArea(subject).land,
  Tenanted: tenancyText,
  MoveInDate: ({listing}) => availabilityText(listing, listingText, 'page'),
  PetFriendly: ({listing}) => listing.petFriendly && listingText('listing_details_pets_allowed'),
  Maintenance: ({listing}) => {
    const amount = thousandSeparator(listing.maintenanceFee)
    return amount && listingText('listing_details_maintenance_fee', {amount})
  },
  FloorLevel: floorText,
  TitleType: ({listing}) => ofCode(TitleTypeTranslationKey, listing.titleType),
  BumiLot: bumiLotText,
  Developer: ({listing: {propertyDeveloper: developer}}) => Boolean(developer) && listingText('listing_details_developer', {developer}),
  TotalUnits: ({listing}) => {
    // A plot of land is a project of its own.
    const {totalUnits = 0} = listing
    return totalUnits > 1 && listingText('listing_details_total_units', {units: thousandSeparator(totalUnits)})
  },
  ElectricitySupply: electricityText,
  Parking: ({listing: {parkingSpaces: count, parkingFee: fee}}) =>
    count && [listingText('listing_details_parking_spaces', {count}), fee && `(${fee})`].filter(Boolean).join(' '),
  Ramp: ({listing}) => listing.ramp && listingText('listing_details_ramp'),
  HighCeiling: ({listing}) => listing.highCeiling && listingText('listing_details_high_ceiling'),
  FloorLoading: ({listing}) => ofCode(FloorLoadingTranslationKey, listing.floorLoading),
  LiftCargo: ({listing}) => listing.liftCargo && listingText('listing_details_cargo_lifts', {count: listing.liftCargo}),
  LiftPassenger: ({listing}) => listing.liftPassenger && listingText('listing_details_passenger_lifts', {count: listing.liftPassenger}),
  UnitNumber: unitNumber,
  RemainingLeaseYear: ({listing}) => {
    const count = Number(listing.leaseRemaining)
    return count && listingText('listing_details_remaining_lease', {count})
  },
  Direction: ({listing}) => ofCode(DirectionTranslationKey, listing.directionCode),
  FloorSizeDimension: ({listing}) => listing.floorSizeDimension,
  AuctionDate: ({listing}) => auctionText(listing, listingText),
}

function propertyTypeText({listing, hdbReferenceData, unitType}: Subject): Text {
  const {propertyTypeCode, hdbTypeCode, typeText = ''} = listing
  const type = unitType?.propertyTypeText ?? listing.propertyTypeText ?? ''
  const flatType = propertyTypeCode === 'HDB' && hdbTypeCode && descriptionOf(hdbTypeCode, hdbReferenceData)
  return listingText('listing_details_property_type', {type: flatType ? `${flatType} HDB` : type, offer: typeText.toLowerCase()}).trim()
}

function descriptionOf(code: string, entries: readonly HdbReferenceEntry[]): string | undefined {
  for (const entry of entries) {
    if (entry.code === code) return entry.description
    const found = descriptionOf(code, entry.children ?? [])
    if (found !== undefined) return found
  }
  return undefined
}

function airconText({listing}: Subject): Text {
  if (isRoomRental(listing)) return listing.aircon === 'INC' && listingText('listing_details_air_conditioned_room')
  return ofCode({INC: 'listing_details_central_aircon_included', EXC: 'listing_details_central_aircon_excluded'}, listing.aircon)
}

/** Tenants are not told of in Thailand, and nobody asks for them where nobody can live yet. */
function tenancyText({listing, buildProfile}: Subject): Text {
  const {isSale, tenantedUntilDate: until} = listing
  if (!isSale || isUnbuilt(listing) || buildProfile === BuildProfile.Thailand) return undefined
  if (!until || DateService.isDateBeforeNow(until * 1000)) return listingText('not_currently_tenanted')
  return listingText('listing_details_tenanted_until', {date: dayText(until, 'page')})
}

function floorText({listing: {floorPosition, floorLevelCode, floorLevelText}, buildProfile}: Subject): Text {
  if (buildProfile === BuildProfile.Thailand)
    return floorPosition && listingText('listing_details_floor_position', {floor_position: floorPosition})
  const floorLevel = floorLevelText && asSentence(floorLevelText)
  return floorLevelCode === 'PENT' ? floorLevel : floorLevel && listingText('listing_details_floor_level', {floorLevel})
}

function bumiLotText({listing: {isBumiLot}, buildProfile}: Subject): Text {
  if (marketOf(buildProfile) !== 'my' || isBumiLot === undefined) return undefined
  if (isBumiLot === null) return listingText('bumi_lot_not_specified')
  return listingText(isBumiLot ? 'listing_details_bumi_lot' : 'not_bumi_lot')
}

function electricityText({listing: {electricityPhase: count, electricitySupply}}: Subject): Text {
  const phase = count && listingText('listing_details_electricity_phase', {count})
  const watts = electricitySupply && `${thousandSeparator(electricitySupply)} ${listingText('watt')}`
  const supply = watts && phase ? `${watts} (${phase})` : watts || phase
  return supply && listingText('listing_details_power_supply', {supply})
}

function unitNumber({listing: {maskUnit, block, floor, unit}}: Subject): Text {
  if (maskUnit) return undefined
  const door = [
    floor && listingText('floor_description', {floor: String(floor).padStart(2, '0')}),
    unit && listingText('unit_description', {unit}),
  ]
  return [block && listingText('block_description', {block}), door.filter(Boolean).join('-')].filter(Boolean).join(' ')
}

/** All that is known of a home, as rows in the order in which people ask. */
export function mapPropertyDetails(subject: Subject): Attribute[] {
  const {listing} = subject
  const kinds: readonly DetailKind[] = isRoomRental(listing) ? RentalRoomDetailData : NormalRoomDetailData
  return kinds
    .flatMap(kind => {
      const description = texts[kind](subject)
      return description ? {description, icon: propertyDetailsIconMapper(kind, Boolean(listing.conditionCode))} : []
    })
    .map((row, index) => ({...row, id: `${LdpScreenTestId.propertyDetails}-${index}`}))
}
