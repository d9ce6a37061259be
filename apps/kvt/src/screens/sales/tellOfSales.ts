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

/** Tells what somebody does with the sales of a place. */
export function tellOfSales(name: EventName, action: Action, search: TransactionSearch, source: Source = sources[search.locationType]) {
  const order = action === 'sortBy' ? {event_label: search.sortBy, event_target: search.sortBy} : undefined
  logEvent(name, {category: 'transactionInteractions', action, source}, transactionParameters(search), order)
}
