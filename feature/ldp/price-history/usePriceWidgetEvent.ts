/*
 * Builds the function that reports price widget events, filling in the tab and the filters from
 * shared atoms unless the caller passes its own.
 */
import {useAtomValue} from 'jotai'
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import type {AppliedFilters, Intent} from '@/core/insights/filters/filters'
import {ListingIntent} from '@/core/market-data/codes'
import {useCommonTracker} from '../state/useCommonTracker'
import {appliedFiltersAtom, selectedTabIdAtom} from './pastTransactionsAtoms'

export const tabName = (tab: Intent) => (tab === ListingIntent.Sale ? 'Buy' : 'Rent')

interface Change {
  tab?: Intent
  filters?: AppliedFilters
  filterMethod?: 'chip' | 'modal'
}

/** Reports what people do with the price history, and what they look at after it. */
export function usePriceWidgetEvent() {
  const track = useScreenEventTracker()
  const tracker = useCommonTracker()
  const current = {tab: useAtomValue(selectedTabIdAtom), filters: useAtomValue(appliedFiltersAtom)}
  // A caller that has just changed the tab or the filters passes the new value, since `current`
  // still holds what the last render read.
  return (action: string, {tab = current.tab, filters = current.filters, filterMethod}: Change = {}) => {
    const {bedroom: bed, hdbFlatType: hdbType, maxSize, minSize} = filters
    // Spreading an undefined filterMethod adds nothing, so the key is then left out.
    const eventData = {bed, ...(filterMethod && {filterMethod}), hdbType, maxSize, minSize, tab: tabName(tab)}
    track('priceWidget', {...tracker, action, eventData})
  }
}
