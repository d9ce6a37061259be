/*
 * Gives back a handler that logs an earlier search, passes it on to Segment and opens the results
 * with the same search. The content is told only for the full history; for the list on the home
 * page it stays undefined.
 */
import {logEvent} from '@kvt/analytics/logEvent'
import {usePush} from '@kvt/navigation/usePush'
import type {Search} from '@kvt/search/Search'
import {searchParameters} from '@kvt/search/searchParameters'
import {sendSearchEventsToSegment} from '@kvt/search/sendSearchEventsToSegment'

/** Runs an earlier search once more. `source` says which list it stood in. */
export function useSearchAgain(source: 'homeRecentlySearched' | 'searchAllHistory') {
  const openResults = usePush('SearchResults')
  return (search: Search) => {
    const content = source === 'searchAllHistory' ? 'Listing' : undefined
    logEvent('search', {category: 'searchInteractions', action: 'tapOnRecentSearch', source, content}, searchParameters(search))
    sendSearchEventsToSegment(search, false)
    openResults({search})
  }
}
