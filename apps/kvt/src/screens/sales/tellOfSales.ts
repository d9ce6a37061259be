import {logEvent} from '@kvt/analytics/logEvent'
import type {Action, EventName, ScreenName, Source} from '@kvt/analytics/vocabulary'
import {transactionParameters} from '@kvt/search/transactionParameters'
import type {LocationType, TransactionSearch} from '@kvt/search/TransactionSearch'

/** How events name the page of a place. */
export const sources: Record<LocationType, Source & ScreenName> = {
  COUNTRY: 'transactionCountry',
  STATE: 'transactionDistrict',
  CITY: 'transactionArea',
  TOWNSHIP: 'transactionTownship',
  PROPERTY_NAME: 'transactionBuilding',
}

/** Where on a page somebody pressed. */
type Spot = 'searchAutoSuggest' | 'searchCustomTextSuggest' | 'searchFilters' | 'sort' | 'transactionListResults'

/** Tells what somebody does with the sales of a place. */
export function tellOfSales(
  name: EventName,
  action: Action,
  search: TransactionSearch,
  spot: Spot,
  source: Source = sources[search.locationType],
) {
  const event_source = `${source}-${spot}`
  const chosen = {sortBy: search.sortBy, transactionClick: search.locationId}[action as string]
  const pressed = {event_source, event_label: chosen ?? event_source, ...(chosen && {event_target: chosen})}
  logEvent(name, {category: 'transactionInteractions', action, source}, transactionParameters(search), pressed)
}
