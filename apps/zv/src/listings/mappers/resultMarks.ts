/*
 * Works out what a result row shows or sends beyond the listing itself: its badge, its key, its ad
 * links and the number of floor plans. `V5PaginatedListingsMapper` calls these functions after the
 * base listing is mapped, since the badge needs both that record and the raw offerings. Only the
 * country setting and the random key come from outside the arguments.
 */
import {isCorporate} from '@/core/listing/lister'
import type {AdActions, AnswerOfferings} from '@/core/listing/ListingAnswer'
import {buildConfig} from '@/platform/build-config'
import {randomUuid} from '@/platform/random'
import {FlagType} from '../listingConstants'
import type {ListingRecord} from '../ListingRecord'

/** The badge of the listing's card. */
export function extractFlagType({isCommercial, agent, subTypeCode}: ListingRecord, offerings: AnswerOfferings): FlagType {
  // The first match wins, so marks in the offerings outrank whatever the agent's account says.
  if (offerings.isFeaturedListing) return FlagType.Featured
  if (offerings.isPropertySpecialistListing) return buildConfig.COUNTRY === 'sg' && isCommercial ? FlagType.Featured : FlagType.Specialist
  // Null and undefined part ways here: a developer's listing with `subTypeCode` null goes on to
  // the corporate test, one with undefined gets the developer flag.
  if (agent?.account?.accountSubtype?.toLowerCase() === 'developer' && subTypeCode !== null) return FlagType.Developer
  return isCorporate(agent?.account) ? FlagType.Corporate : FlagType.None
}

/** The same listing may stand in a list twice, and every row needs a key of its own. */
export function generateListId(id: number) {
  return `${id}-${randomUuid()}`
}

export function extractPremiumActions(adActions?: AdActions | null, clickUrl?: string | null, impressionUrl?: string | null): AdActions {
  if (!adActions) return {impressionUrl: impressionUrl || '', clickUrl: clickUrl || ''}
  const {callUrl, whatsappUrl, emailUrl, ldpLeadUrl} = adActions
  // The impression link of the offerings comes first and the ad's own is the fallback; the click
  // link is taken from the ad actions, whatever `clickUrl` says.
  return {impressionUrl: impressionUrl || adActions.impressionUrl, clickUrl: adActions.clickUrl, callUrl, whatsappUrl, emailUrl, ldpLeadUrl}
}

export function extractDeveloperFloorPlanCount(list?: ({floorPlans?: unknown[]} | null)[]) {
  // Skips null entries and counts the plans of the first real one; an empty or missing list gives
  // 0.
  return list?.find(Boolean)?.floorPlans?.length ?? 0
}
