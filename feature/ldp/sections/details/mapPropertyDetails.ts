/*
 * Turns the facts of a listing into the rows of its details section, each with an icon, a text and
 * ids. mapPropertyDetails picks a table, calls each entry's text function with the same Subject
 * and drops the entries that give nothing. The order of keys in a table is therefore the order on
 * the page. A rented room gets the room table laid over the one for homes. Market differences are
 * settled inside the text functions, so the tables themselves are the same everywhere.
 */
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
import type {SvgIcon} from '@/design-system/icon/Icon'
import {AirconOutline} from '@/design-system/icons/AirconOutline'
import {AutoSizeAutomaticSizePagePageSizeOutline} from '@/design-system/icons/AutoSizeAutomaticSizePagePageSizeOutline'
import {BlockOutline} from '@/design-system/icons/BlockOutline'
import {CalendarDaysOutline} from '@/design-system/icons/CalendarDaysOutline'
import {CalendarTimeClockOutline} from '@/design-system/icons/CalendarTimeClockOutline'
import {CarOutline} from '@/design-system/icons/CarOutline'
import {CheckSmallCheckmarkOutline} from '@/design-system/icons/CheckSmallCheckmarkOutline'
import {CookerOutline} from '@/design-system/icons/CookerOutline'
import {DocumentWithLinesListPageFileOutline} from '@/design-system/icons/DocumentWithLinesListPageFileOutline'
import {EveryoneWelcomeEveryoneWelcomePersonOutline} from '@/design-system/icons/EveryoneWelcomeEveryoneWelcomePersonOutline'
import {FurnishedOutline} from '@/design-system/icons/FurnishedOutline'
import {HomeOpenHouseOutline} from '@/design-system/icons/HomeOpenHouseOutline'
import {Layers2StackOutline} from '@/design-system/icons/Layers2StackOutline'
import {LoadingBayOutline} from '@/design-system/icons/LoadingBayOutline'
import {MedalTrophyBadgeWinnerWinOutline} from '@/design-system/icons/MedalTrophyBadgeWinnerWinOutline'
import {NewProjectDeveloperOutline} from '@/design-system/icons/NewProjectDeveloperOutline'
import {PeopleBehindUserAvatarGroup3Outline} from '@/design-system/icons/PeopleBehindUserAvatarGroup3Outline'
import {PeopleUserPersonAvatarOutline} from '@/design-system/icons/PeopleUserPersonAvatarOutline'
import {PetOutline} from '@/design-system/icons/PetOutline'
import {RenovatedOutline} from '@/design-system/icons/RenovatedOutline'
import {RoomRoomForRentRoomOnlyOutline} from '@/design-system/icons/RoomRoomForRentRoomOnlyOutline'
import {RulerOutline} from '@/design-system/icons/RulerOutline'
import {Wifi2SpotSignalHotSpotOutline} from '@/design-system/icons/Wifi2SpotSignalHotSpotOutline'
import type {HdbReferenceEntry} from '../../state/params'
import {LdpScreenTestId} from '../../testIds'
import {listingText, type ListingTextKey} from '../../texts/listingText'
import type {Attribute} from '../../ui/Attributes'

/**
 * What every text function receives, whether it needs all of it or not, so that the tables can
 * call them alike.
 */
interface Subject {
  listing: ListingFacts
  buildProfile: BuildProfile
  hdbReferenceData: readonly HdbReferenceEntry[]
  /** Of a developer's project the type of home that the page speaks of. */
  unitType?: UnitTypeRecord
}

/**
 * Any falsy value means "no row". That lets entries be written as `fact && text`, where a count of
 * 0 or a missing fact falls through by itself.
 */
type Text = string | false | 0 | null | undefined
/**
 * Keys must not look like whole numbers, since JavaScript would list those first and break the
 * order of the rows.
 */
type Rows = Readonly<Record<string, readonly [icon: SvgIcon, text: (subject: Subject) => Text]>>
/**
 * Partial, because codes come from the listing and may be absent from a table; the type makes
 * callers deal with undefined.
 */
type Keys = Readonly<Partial<Record<string, ListingTextKey>>>

/**
 * `satisfies` checks that each value is a known text key, while `as const` keeps the exact codes
 * and keys in the exported type.
 */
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

/**
 * Homes word both codes. The room table words only INC and ignores this map.
 */
const airconKeys = {
  INC: 'listing_details_central_aircon_included',
  EXC: 'listing_details_central_aircon_excluded',
} as const satisfies Keys

/**
 * A missing code and an unlisted one both end as undefined, so the row is left out rather than
 * showing a raw code. 'NEAST' finds 'north_east' and gives its text.
 */
const ofCode = (keys: Keys, code = ''): Text => keys[code] && listingText(keys[code])

/** Answers questions whose "no" matters as much; nothing where nobody answered. */
const yesOrNo = (answer: boolean | undefined, yes: ListingTextKey, no: ListingTextKey): Text =>
  answer === undefined ? undefined : listingText(answer ? yes : no)

/**
 * A chosen unit type takes the place of the listing's own sizes and gives a floor size only, so
 * the land row drops out for it. The declared return type lets both branches be read for `land`.
 */
const sizes = ({listing, buildProfile, unitType}: Subject): ReturnType<typeof sizeTexts> =>
  unitType ? {floor: formatUnitSize(unitType)} : sizeTexts(listing, listingText, marketOf(buildProfile))
/**
 * Follows the same choice as `sizes`, so that the price belongs to the area shown. `?? undefined`
 * turns a null into undefined, which gives both branches one shape.
 */
const pricesPerArea = ({listing, buildProfile, unitType}: Subject): ReturnType<typeof pricePerAreaTexts> =>
  unitType ? {floor: formatUnitPsf(unitType) ?? undefined} : pricePerAreaTexts(listing, listingText, marketOf(buildProfile))

/** What is told of a home, in this order: each row's icon and text. Without a text the row is left out. */
const ofHomes: Rows = {
  PropertyType: [HomeOpenHouseOutline, propertyTypeText],
  Condition: [RenovatedOutline, ({listing}) => listing.conditionCode && furnishingText(listing)],
  Furnishing: [FurnishedOutline, ({listing}) => !listing.conditionCode && furnishingText(listing)],
  Built: [DocumentWithLinesListPageFileOutline, ({listing}) => completionText(listing, listingText, 'page')],
  // Of a home to let, Thais would read it as for sale.
  Tenure: [
    CalendarDaysOutline,
    ({listing, buildProfile}) => !(listing.isRent && marketOf(buildProfile) === 'th') && tenureText(listing, listingText),
  ],
  Lease: [
    CheckSmallCheckmarkOutline,
    ({listing}) => listing.leaseTermText && listingText('listing_details_lease', {term: listing.leaseTermText}),
  ],
  DiversityFriendly: [
    EveryoneWelcomeEveryoneWelcomePersonOutline,
    ({listing}) => listing.isDiversityFriendly && listingText('search_results_diversity_friendly_listing'),
  ],
  ListedOn: [
    CalendarTimeClockOutline,
    ({listing}) => listing.lastPosted && listingText('listing_details_listed_on', {date: dayText(listing.lastPosted, 'page')}),
  ],
  Id: [DocumentWithLinesListPageFileOutline, ({listing}) => listingText('listing_details_id', {id: listing.id})],
  FloorSize: [
    RulerOutline,
    subject => {
      const {floor: size, land} = sizes(subject)
      // Next to a land size, the floor size is used as it comes, already worded: '3,007 sqft floor
      // area'. Alone it is a bare '990 sqft' and gets its words here; adding them in both cases
      // would say them twice.
      return land ? size : size && listingText('search_results_floor_area_format', {floorArea: size})
    },
  ],
  LandSize: [AutoSizeAutomaticSizePagePageSizeOutline, subject => sizes(subject).land],
  FloorPsf: [AutoSizeAutomaticSizePagePageSizeOutline, subject => pricesPerArea(subject).floor],
  LandPsf: [AutoSizeAutomaticSizePagePageSizeOutline, subject => pricesPerArea(subject).land],
  Tenanted: [PeopleBehindUserAvatarGroup3Outline, tenancyText],
  MoveInDate: [LoadingBayOutline, ({listing}) => availabilityText(listing, listingText, 'page')],
  PetFriendly: [PetOutline, ({listing}) => listing.petFriendly && listingText('listing_details_pets_allowed')],
  Maintenance: [
    CheckSmallCheckmarkOutline,
    ({listing}) => {
      const amount = thousandSeparator(listing.maintenanceFee)
      // Without a formatted amount there is no row, so the sentence never appears with a gap in
      // it.
      return amount && listingText('listing_details_maintenance_fee', {amount})
    },
  ],
  FloorLevel: [Layers2StackOutline, floorText],
  TitleType: [CheckSmallCheckmarkOutline, ({listing}) => ofCode(TitleTypeTranslationKey, listing.titleType)],
  BumiLot: [CheckSmallCheckmarkOutline, bumiLotText],
  Developer: [
    NewProjectDeveloperOutline,
    ({listing: {propertyDeveloper: developer}}) => Boolean(developer) && listingText('listing_details_developer', {developer}),
  ],
  TotalUnits: [
    BlockOutline,
    ({listing}) => {
      // A plot of land is a project of its own.
      const {totalUnits = 0} = listing
      // A missing count is taken as 0, so neither that nor a single unit gives a row; two units
      // do.
      return totalUnits > 1 && listingText('listing_details_total_units', {units: thousandSeparator(totalUnits)})
    },
  ],
  ElectricitySupply: [CheckSmallCheckmarkOutline, electricityText],
  Parking: [
    CarOutline,
    ({listing: {parkingSpaces: count, parkingFee: fee}}) =>
      count && [listingText('listing_details_parking_spaces', {count}), fee && `(${fee})`].filter(Boolean).join(' '),
  ],
  Ramp: [CheckSmallCheckmarkOutline, ({listing}) => listing.ramp && listingText('listing_details_ramp')],
  HighCeiling: [CheckSmallCheckmarkOutline, ({listing}) => listing.highCeiling && listingText('listing_details_high_ceiling')],
  FloorLoading: [CheckSmallCheckmarkOutline, ({listing}) => ofCode(FloorLoadingTranslationKey, listing.floorLoading)],
  LiftCargo: [
    CheckSmallCheckmarkOutline,
    ({listing}) => listing.liftCargo && listingText('listing_details_cargo_lifts', {count: listing.liftCargo}),
  ],
  LiftPassenger: [
    CheckSmallCheckmarkOutline,
    ({listing}) => listing.liftPassenger && listingText('listing_details_passenger_lifts', {count: listing.liftPassenger}),
  ],
  Aircon: [AirconOutline, ({listing}) => ofCode(airconKeys, listing.aircon)],
  UnitNumber: [CheckSmallCheckmarkOutline, unitNumber],
  RemainingLeaseYear: [
    CheckSmallCheckmarkOutline,
    ({listing}) => {
      // A missing or unreadable value becomes NaN and '0' becomes 0. Both are falsy, so neither
      // gives a row.
      const count = Number(listing.leaseRemaining)
      return count && listingText('listing_details_remaining_lease', {count})
    },
  ],
  Direction: [CheckSmallCheckmarkOutline, ({listing}) => ofCode(DirectionTranslationKey, listing.directionCode)],
  FloorSizeDimension: [CheckSmallCheckmarkOutline, ({listing}) => listing.floorSizeDimension],
  AuctionDate: [MedalTrophyBadgeWinnerWinOutline, ({listing}) => auctionText(listing, listingText)],
}

/** Who rents a room asks first how people live there. */
const ofRooms: Rows = {
  PropertyType: [HomeOpenHouseOutline, propertyTypeText],
  RoomType: [RoomRoomForRentRoomOnlyOutline, ({listing}) => listing.roomType && roomTypeText(listing.roomType, listingText)],
  OwnerStays: [
    PeopleUserPersonAvatarOutline,
    ({listing}) => yesOrNo(listing.ownerStays, 'listing_details_owner_stays', 'listing_details_owner_elsewhere'),
  ],
  CookingType: [CookerOutline, ({listing}) => ofCode(cookingKeys, listing.cookingType)],
  Aircon: [AirconOutline, ({listing}) => listing.aircon === 'INC' && listingText('listing_details_air_conditioned_room')],
  UtilitiesIncluded: [
    DocumentWithLinesListPageFileOutline,
    ({listing}) => yesOrNo(listing.utilitiesIncluded, 'listing_details_utilities_included', 'listing_details_utilities_excluded'),
  ],
  VisitorsAllowed: [
    PeopleBehindUserAvatarGroup3Outline,
    ({listing}) => yesOrNo(listing.visitorsAllowed, 'listing_details_visitors_allowed', 'listing_details_no_visitors'),
  ],
  WifiIncluded: [
    Wifi2SpotSignalHotSpotOutline,
    ({listing}) => yesOrNo(listing.wifiIncluded, 'listing_details_wifi_included', 'listing_details_wifi_excluded'),
  ],
}

/**
 * The tables name this function directly although it stands below them. That works because
 * function declarations are hoisted; as a const arrow function it would not exist yet when the
 * tables are built. The same goes for the other declared functions that they name directly.
 */
function propertyTypeText({listing, hdbReferenceData, unitType}: Subject): Text {
  const {propertyTypeCode, hdbTypeCode, typeText = ''} = listing
  // The chosen unit type's own name comes before the listing's.
  const type = unitType?.propertyTypeText ?? listing.propertyTypeText ?? ''
  // Only an HDB flat is looked up by its kind. '4A' gives '4-room' and so '4-room HDB for rent';
  // an unknown '9Z' gives undefined and falls back to the general type, 'HDB for rent'.
  const flatType = propertyTypeCode === 'HDB' && hdbTypeCode && descriptionOf(hdbTypeCode, hdbReferenceData)
  // Without a type only the offer remains, and trimming removes the gap before it: 'for sale'.
  // With neither, the text is empty and the row goes.
  return listingText('listing_details_property_type', {type: flatType ? `${flatType} HDB` : type, offer: typeText.toLowerCase()}).trim()
}

/**
 * Searches depth first, an entry before its children, and the first match wins. For '4A' it passes
 * 'ALL', goes into its children and returns '4-room' from there.
 */
function descriptionOf(code: string, entries: readonly HdbReferenceEntry[]): string | undefined {
  for (const entry of entries) {
    if (entry.code === code) return entry.description
    const found = descriptionOf(code, entry.children ?? [])
    // Compares with undefined, so that an empty description still counts as found and ends the
    // search.
    if (found !== undefined) return found
  }
  return undefined
}

/** Tenants are not told of in Thailand, and nobody asks for them where nobody can live yet. */
function tenancyText({listing, buildProfile}: Subject): Text {
  const {isSale, tenantedUntilDate: until} = listing
  // Returning undefined leaves the row out, which differs from saying that there are no tenants.
  // Homes to let end here as well.
  if (!isSale || isUnbuilt(listing) || buildProfile === BuildProfile.Thailand) return undefined
  // The date is in seconds and isDateBeforeNow needs milliseconds, hence the factor; dayText below
  // takes the seconds as they are. A listing without a date is told as not tenanted, and a date
  // equal to now still counts as tenanted.
  if (!until || DateService.isDateBeforeNow(until * 1000)) return listingText('not_currently_tenanted')
  return listingText('listing_details_tenanted_until', {date: dayText(until, 'page')})
}

/**
 * Thailand tells the floor by its number, the other markets by its level.
 */
function floorText({listing: {floorPosition, floorLevelCode, floorLevelText}, buildProfile}: Subject): Text {
  // The number is told even when the unit is masked: floor '08' of a masked address reads 'Floor
  // 8'.
  if (buildProfile === BuildProfile.Thailand)
    return floorPosition && listingText('listing_details_floor_position', {floor_position: floorPosition})
  const floorLevel = floorLevelText && asSentence(floorLevelText)
  // A penthouse is a word of its own, so it stands alone, while 'HIGH' becomes 'High' and then
  // 'High floor'.
  return floorLevelCode === 'PENT' ? floorLevel : floorLevel && listingText('listing_details_floor_level', {floorLevel})
}

function bumiLotText({listing: {isBumiLot}, buildProfile}: Subject): Text {
  // Three answers must be kept apart here: undefined gives no row, null gives a row saying that it
  // isn't specified, and true or false give the answer itself. A plain truthiness test would merge
  // them.
  if (marketOf(buildProfile) !== 'my' || isBumiLot === undefined) return undefined
  if (isBumiLot === null) return listingText('bumi_lot_not_specified')
  return listingText(isBumiLot ? 'listing_details_bumi_lot' : 'not_bumi_lot')
}

/**
 * Joins power and phases into one phrase: a supply of 60 with 3 phases reads '60 watt (3-phase)
 * power supply'.
 */
function electricityText({listing: {electricityPhase: count, electricitySupply}}: Subject): Text {
  const phase = count && listingText('listing_details_electricity_phase', {count})
  const watts = electricitySupply && `${thousandSeparator(electricitySupply)} ${listingText('watt')}`
  // With only one of the two known, that one stands without brackets, as in '1-phase power
  // supply'. With neither, `supply` is falsy and there is no row.
  const supply = watts && phase ? `${watts} (${phase})` : watts || phase
  return supply && listingText('listing_details_power_supply', {supply})
}

/**
 * Builds an address such as 'Blk 289H #05-119' from whichever of block, floor and unit are known.
 */
function unitNumber({listing: {maskUnit, block, floor, unit}, buildProfile}: Subject): Text {
  // Masking hides the whole row, the block included, and not just the number of the door.
  if (maskUnit) return undefined
  // Drops leading zeros but keeps the last digit, so '05' becomes '5' and '00' becomes '0'.
  // Padding then starts from the same form, whether the floor came as '5' or '05'.
  const digits = String(floor ?? '').replace(/^0+(?=\d)/, '')
  // "#02-09" stands on doors, "floor 2" doesn't.
  const padded = marketOf(buildProfile) === 'th' ? digits : digits.padStart(2, '0')
  // Tests `digits` and not `padded`, because padding turns a missing floor into '00', which would
  // pass.
  const onFloor = digits && listingText('floor_description', {floor: padded})
  const behind = unit && listingText('unit_description', {unit})
  // The joint form needs both parts; otherwise the one that is known stands alone.
  const door = onFloor && behind ? listingText('door_description', {floor: onFloor, unit: behind}) : onFloor || behind
  // Absent parts are filtered out so that no stray space remains. If nothing is known the result
  // is empty and the row is dropped.
  return [block && listingText('block_description', {block}), door].filter(Boolean).join(' ')
}

/**
 * Serves both Condition and Furnishing. Those two test the condition code in opposite ways, so the
 * text appears once, under one icon or the other. 'FULLY FURNISHED' becomes 'Fully furnished'.
 */
const furnishingText = ({furnishingText: text}: ListingFacts): Text => text && asSentence(text)

/** The outside UI suite knows most rows by their names here. */
const rowIds: Partial<Record<string, string>> = {
  PropertyType: 'type',
  Lease: 'leaseTerm',
  ListedOn: 'listed',
  Id: 'listingId',
  FloorPsf: 'psf',
  Tenanted: 'currentlyTenanted',
  Maintenance: 'maintenanceFee',
}

/** All that is known of a home, as rows in the order in which people ask. */
export function mapPropertyDetails(subject: Subject): Attribute[] {
  // In the order of the first, with the words of the last.
  const rows = isRoomRental(subject.listing) ? {...ofRooms, ...ofHomes, ...ofRooms} : ofHomes
  // A key keeps the place where it was first set, while a later spread replaces its value. So
  // Aircon stays fifth for a room and still ends with the room's text, although the homes' table
  // has set its own in between. Without the last spread, a room would get the homes' wording.
  return Object.entries(rows)
    .flatMap(([name, [icon, text]]) => {
      const description = text(subject)
      // An empty array makes flatMap drop the row. The running ids are given only afterwards, so
      // they have no gaps, but they shift with the rows shown; `rowId` stays the same for a kind.
      // FloorSize becomes 'floorSize', while FloorPsf is listed and becomes 'psf'.
      return description ? {description, icon, rowId: rowIds[name] ?? name[0].toLowerCase() + name.slice(1)} : []
    })
    .map((row, index) => ({...row, id: `${LdpScreenTestId.propertyDetails}-${index}`}))
}
