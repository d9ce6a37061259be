/*
 * Derives single facts about a listing, such as its price text, badge, kind of land, row key and
 * ad links. The functions stand alone and don't call one another. Three of them follow
 * `buildConfig.COUNTRY`, read at the time of the call, so the same listing can give different
 * results by country.
 */
import {LISTING_TYPE_GROUP_LAND, LISTING_TYPE_LANDED_LIST, LISTING_TYPE_LAND_ONLY, ListingTypeCode} from '@/core/market-data/codes'
import {buildConfig} from '@/platform/build-config'
import {randomUuid} from '@/platform/random'
import type {PremiumActions} from '../ListingRecord'
import {FlagType} from '../listingConstants'

/** What a listing without a price says of it: its price type, such as "price on ask". */
export function extractPrettyPrice(formatted?: string, priceType?: string): string | null {
  // An empty string counts as no price too: `('', 'Guide')` gives `'Guide'`.
  return formatted || priceType || null
}

interface FlagSource {
  isFeaturedListing?: boolean
  isPropertySpecialistListing?: boolean
  isCommercial: boolean
  accountTypeCode?: string
  accountSubTypeCode?: string
  subTypeCode?: string | null
}

/** The badge of the listing's card. */
export function extractFlagType(listing: FlagSource): FlagType {
  // The order of the tests is the order of rank: a featured listing stays featured even if it is a
  // specialist's or a developer's as well.
  if (listing.isFeaturedListing) return FlagType.Featured
  if (listing.isPropertySpecialistListing) {
    return buildConfig.COUNTRY === 'sg' && listing.isCommercial ? FlagType.Featured : FlagType.Specialist
  }
  // Only null shuts out the developer flag; an undefined `subTypeCode` lets it through. With null,
  // a developer with a corporate account falls to the next line and gets the corporate flag.
  if (listing.accountSubTypeCode?.toLowerCase() === 'developer' && listing.subTypeCode !== null) return FlagType.Developer
  return listing.accountTypeCode?.toLowerCase() === 'corporate' ? FlagType.Corporate : FlagType.None
}

export function extractIsLanded(group = '') {
  return buildConfig.COUNTRY === 'sg' ? group === LISTING_TYPE_GROUP_LAND : LISTING_TYPE_LANDED_LIST.includes(group)
}

export function extractIsLandOnly(group?: string, type?: string) {
  // The same group code that marks landed homes in `sg` marks bare land elsewhere, so `sg` has to
  // look at the type instead.
  return buildConfig.COUNTRY === 'sg' ? type === LISTING_TYPE_LAND_ONLY : group === LISTING_TYPE_GROUP_LAND
}

export function extractAvailability(typeCode: string | undefined, timestamp: number | undefined) {
  // Null says that the date does not apply; undefined says that a rental came without one.
  return typeCode === ListingTypeCode.Rent ? timestamp : null
}

/** The same listing may stand in a list twice, and every row needs a key of its own. */
export function generateListId(id: number) {
  // The random part is new at every call, so mapping the same listing again gives another key.
  return `${id}-${randomUuid()}`
}

const auctionDay = new Intl.DateTimeFormat('en-GB', {weekday: 'short', day: 'numeric', month: 'short'})

/** Such as "Sat 5 Jul", where the device is. */
export function formatDate(milliseconds: number) {
  // Takes out the comma that the formatter may put after the weekday, then keeps weekday, day and
  // month: "Sat, 5 Jul" becomes "Sat 5 Jul".
  return auctionDay.format(milliseconds).replace(',', '').split(' ').slice(0, 3).join(' ')
}

export function extractPremiumActions(adActions?: PremiumActions | null, clickUrl?: string, impressionUrl?: string): PremiumActions {
  // Without ad actions both links are at least empty strings. With them, a given `impressionUrl`
  // still wins, but the `clickUrl` argument is ignored in favour of the one in `adActions`.
  if (!adActions) return {impressionUrl: impressionUrl || '', clickUrl: clickUrl || ''}
  const {callUrl, whatsappUrl, emailUrl, ldpLeadUrl} = adActions
  return {impressionUrl: impressionUrl || adActions.impressionUrl, clickUrl: adActions.clickUrl, callUrl, whatsappUrl, emailUrl, ldpLeadUrl}
}

export function extractDeveloperFloorPlanCount(list?: ({floorPlans?: unknown[]} | null)[]) {
  // Counts the plans of the first entry that isn't null: `[null, {floorPlans: [a, b]}]` gives 2.
  // Later entries are not added up.
  return list?.find(Boolean)?.floorPlans?.length ?? 0
}
