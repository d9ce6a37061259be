/*
 * Reports a finished search to analytics. The way it came about and the screen it was opened from
 * together choose the action and the source that logEvent gets, beside the search's own
 * parameters. Text and suggestion searches go to Segment as well, while recent ones don't.
 */
import {logEvent} from '@kvt/analytics/logEvent'
import type {Action, Source, Target} from '@kvt/analytics/vocabulary'
import type {Search} from '@kvt/search/Search'
import {searchParameters} from '@kvt/search/searchParameters'
import {sendSearchEventsToSegment} from '@kvt/search/sendSearchEventsToSegment'

/** Where somebody came from to choose. */
export interface Opener {
  isNavigateFromSearchResults?: boolean
  isNavigateFromSearchFilters?: boolean
}

/**
 * The filters win where both flags are set, and with neither the source is the home search.
 */
export function sourceOf({isNavigateFromSearchFilters, isNavigateFromSearchResults}: Opener) {
  if (isNavigateFromSearchFilters) return 'filterSearch'
  return isNavigateFromSearchResults ? 'srpSearch' : 'homeSearch'
}

const targets: Partial<Record<string, Target>> = {
  property: 'buildings',
  location: 'locations',
  developer: 'developers',
  transportationStation: 'trainStations',
  development: 'newDevelopment',
}

/** What was picked is the target of an event, where anything was. */
export function pickedTarget({suggestion}: Search) {
  // A location and a property picked together give "locations,buildings". With no picks the text
  // is empty, and no target is sent.
  const picked = suggestion.map(({type}) => targets[type ?? ''] ?? '').join(',')
  return picked ? {event_target: picked} : undefined
}

/** How a search came about: typed words, something that was picked for them, or an earlier search. */
export type Way = 'text' | 'suggestion' | 'recent'

export function tellOfSearch(search: Search, way: Way, opener: Opener) {
  // Coming from the filters alone doesn't count as refining: typed words are then told as
  // "tapOnSearch".
  const isRefined = opener.isNavigateFromSearchResults ?? false
  const ways: Record<Way, [Action, Source]> = {
    text: isRefined ? ['search', 'srpTapCustomText'] : ['tapOnSearch', 'homeSearchLocation'],
    suggestion: ['tapOnSuggestedLocation', sourceOf(opener)],
    recent: isRefined ? ['search', 'srpTapOnRecentSearch'] : ['tapOnRecentSearch', 'homeSearch'],
  }
  const [action, source] = ways[way]
  const content = isRefined && way !== 'suggestion' ? 'Listing' : undefined
  logEvent(
    'search',
    {category: 'searchInteractions', action, source, content},
    searchParameters(search),
    way === 'suggestion' ? pickedTarget(search) : undefined,
  )
  if (way !== 'recent') sendSearchEventsToSegment(search, isRefined)
}
