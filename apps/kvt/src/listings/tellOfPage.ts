import {logEvent, logScreen} from '@kvt/analytics/logEvent'
import type {Listing} from './Listing'
import {listingParameters} from './listingParameters'
import type {PageSource} from './pageSource'
import {sendEventsToSegment} from './sendEventsToSegment'

/** Tells that somebody reads the page of a home, or of a developer's project; without a listing, that it could not be had. */
export function tellOfPage(listing: Listing | undefined, source: PageSource) {
  const facts = listing && listingParameters(listing)
  const isListing = source === 'pdp'
  if (listing) sendEventsToSegment(isListing ? 'PDP' : 'NPDP', listing)
  logScreen(isListing ? 'property' : 'project', source, facts)
  logEvent('view_item', {category: 'listingInteractions', action: 'viewDetails', source, content: 'Listing'}, facts)
}
