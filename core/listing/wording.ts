import {DEFAULT_LOCALE} from '@/core/config/markets'
import {DateService} from '@/core/dates/DateService'
import type {KeyOf, TextParams} from '@/core/i18n/tables'
import type {Market} from '@/core/market-data/types'
import {transformListingTitle, unescapeHtml} from '@/core/text/masking'
import {formatThousands} from '@/core/text/numbers'
import {capitalize} from '@/core/text/words'
import {type FloorAndLand, mainPriceOf, tellApart} from './floorAndLand'
import type {AnyListing, ListingFacts, SizeEntry, SizeMap, Station} from './ListingFacts'
import type texts from './texts/en-SG.json'
import {SEARCH_CONFIG} from './units'

/** The text lookup of either layer: both have the texts of this folder. */
export type Say = (key: KeyOf<typeof texts>, params?: TextParams) => string

/** A card has less room than a page. */
const dayFormats = {card: 'D MMM', page: 'D MMM YYYY'}
type Place = keyof typeof dayFormats

/**
 * What a home is called, and where it is. Houses are called by their street: there the number goes into the title, and the second line
 * tells the place instead of the street once more.
 */
export function headingOf({localizedTitle, fullAddress = '', areaText, districtText}: AnyListing) {
  const title = transformListingTitle(localizedTitle)
  const [street, ...place] = fullAddress.split(', ')
  return title && street.endsWith(title)
    ? {title: street, address: place.join(', ') || areaText || districtText}
    : {title, address: fullAddress}
}

/** A day by the market's clock, wherever the phone is. */
export const dayText = (seconds: number, on: Place) => DateService.format(seconds * 1000, dayFormats[on], true)

/** Says from when on a home for rent can be had. */
export function availabilityText(
  {availability, isCommercial}: Pick<ListingFacts, 'availability' | 'isCommercial'>,
  t: Say,
  on: Place,
): string | undefined {
  if (!availability) return undefined
  return DateService.isDateAfterNow(availability * 1000)
    ? t('listing_availability_available_from', {date: dayText(availability, on)})
    : t(isCommercial ? 'ready_for_business' : 'listing_availability_ready_to_move_in')
}

export function auctionText(
  {auctionTimestamp: seconds, auctionDay}: Pick<ListingFacts, 'auctionTimestamp' | 'auctionDay'>,
  t: Say,
): string | undefined {
  const date = seconds ? DateService.format(seconds * 1000, 'ddd D MMM', true) : auctionDay
  return date && t('auction_date_format', {date})
}

/** The month from which on the home stands, or the year where no more is known. */
function completionOf({propertyTopYear, isDeveloperProject, ...listing}: ListingFacts) {
  if (!propertyTopYear) return undefined
  // A project is finished part by part, so its month says little.
  const month = isDeveloperProject ? undefined : listing.propertyTopMonth
  const from = `${propertyTopYear}-${String(month ?? 1).padStart(2, '0')}-01`
  return {from, hasMonth: Boolean(month), isToCome: DateService.isDateAfterNow(from)}
}

export const isUnbuilt = (listing: ListingFacts) => Boolean(completionOf(listing)?.isToCome)

/** When the home was built, or will be. */
export function completionText(listing: ListingFacts, t: Say, on: Place): string | undefined {
  const completion = completionOf(listing)
  if (!completion) return undefined
  const {from, hasMonth, isToCome} = completion
  if (hasMonth && on === 'page')
    return t(isToCome ? 'ready_in_month' : 'built_in_month', {month: DateService.format(from, 'MMM YYYY', true)})
  const year = DateService.format(from, 'YYYY', true)
  return t(isToCome ? 'new_project_constructed_format' : 'search_results_constructed_format', {year})
}

interface Sized {
  isLanded?: boolean
  floorArea?: SizeMap | null
  landArea?: SizeMap | null
}

/** What there is to say of floor and land, in the market's units. */
function floorAndLandOf({isLanded, floorArea, landArea}: Sized, market: Market, textOf: (size?: SizeEntry) => string): FloorAndLand {
  const {FLOOR_AREA_UNIT, LAND_AREA_UNIT} = SEARCH_CONFIG[DEFAULT_LOCALE[market].en]
  const floorSize = floorArea?.[FLOOR_AREA_UNIT]
  const floor = textOf(floorSize)
  // A flat with a garden is as large as the flat.
  const land = isLanded || !floorSize ? textOf(landArea?.[LAND_AREA_UNIT]) : ''
  return {floor, land}
}

export const sizeTexts = (listing: Sized, t: Say, market: Market) =>
  tellApart(
    floorAndLandOf(listing, market, size => grouped(size?.prettyArea)),
    t,
  )

export const pricePerAreaTexts = (listing: Sized, t: Say, market: Market) =>
  tellApart(
    floorAndLandOf(listing, market, size => unescapeHtml(size?.prettyPricePerArea ?? '')),
    t,
    'floor_price_format',
  )

/** "3,000 sqft floor area, 5,000 sqft land" */
export const sizeText = (...home: Parameters<typeof sizeTexts>) => Object.values(sizeTexts(...home)).join(', ')

export const pricePerAreaText = (...home: Parameters<typeof pricePerAreaTexts>) => mainPriceOf(pricePerAreaTexts(...home))

/** Some services send "1200 sqft", others "1,200 sqft". */
const grouped = (area = '') =>
  unescapeHtml(area).replace(/\d[\d,]*(\.\d+)?/g, number => formatThousands(number.replaceAll(',', ''), 'en-SG', true))

const METRES_A_MINUTE = 80

/** "5 min (400 m) walk to Orchard" */
export function walkText({name = '', walkingDistanceKm: km = 0, walkingDurationMins = (km * 1000) / METRES_A_MINUTE}: Station, t: Say) {
  const params = {count: Math.round(walkingDurationMins) || 1, mrt: name.split(' Station')[0]}
  return km >= 1
    ? t('text_mrt_info_km', {...params, walkingDistance: Math.round(km * 10) / 10})
    : t('text_mrt_info_m', {...params, walkingDistance: Math.round(km * 1000) || 1})
}

/** The older and the newer service each have their own codes. */
const rooms = {
  COMMON: 'common_room',
  COM: 'common_room',
  SHARED: 'shared_room',
  SHARE: 'shared_room',
  MASTER: 'master_room',
  MAS: 'master_room',
} as const

export const roomTypeText = (roomType: string | undefined, t: Say) => t(rooms[roomType as keyof typeof rooms] ?? 'room')

const genders = {MALE: 'tenant_male', FEMALE: 'tenant_female', FEMA: 'tenant_female'} as const

/** How many people may live in a room for rent, and who. */
export function tenantsText({maxTenants, tenantGender}: Pick<ListingFacts, 'maxTenants' | 'tenantGender'>, t: Say): string | undefined {
  if (!maxTenants) return undefined
  const gender = genders[tenantGender as keyof typeof genders]
  return t('max_pax_tenants', {count: maxTenants, maxTenants, tenantGenderText: gender ? t(gender) : ''})
}

/** Codes and some texts come in capitals. */
export const asSentence = (text: string) => capitalize(text.toLowerCase())

export function tenureText({propertyTenure: text, propertyTenureCode: code}: ListingFacts, t: Say): string | undefined {
  if (!text) return undefined
  return code === 'F' ? t('freehold_tenure') : code === 'L' ? t('leasehold_tenure') : asSentence(text)
}

/** What kind of home it is, in a few words each, the most telling first. */
export function kindTexts(listing: ListingFacts, t: Say): string[] {
  const {propertyTypeText: type, furnishingText} = listing
  const built = completionText(listing, t, 'card')
  const tenure = tenureText(listing, t)
  const texts = listing.isNewLaunch ? [built, type, tenure] : listing.isRent ? [type, furnishingText, built] : [type, tenure, built]
  return texts.flatMap(text => text || [])
}

/** Says what is counted, to people who don't see the picture beside the number. A studio says so itself. */
export function countName(what: 'bedrooms' | 'bathrooms' | 'parking_spaces', number: string, t: Say) {
  return /\d/.test(number) ? t(what, {number}) : undefined
}
