/*
 * Connects the tab and filter controls to the atoms that the transactions query is built from, so
 * a choice made here changes what is loaded.
 */
import {useAtom, useAtomValue} from 'jotai'
import {TransactionControls} from '@/core/insights/filters/TransactionControls'
import {insightText} from '../texts/listingText'
import {appliedFiltersAtom, selectedTabIdAtom} from './pastTransactionsAtoms'
import {pastTransactionsUiAtom} from './pastTransactionsUiAtom'
import {tabName, usePriceWidgetEvent} from './usePriceWidgetEvent'

/** The section and its full screen share the choice. */
export function HistoryControls() {
  const {listing, market} = useAtomValue(pastTransactionsUiAtom)
  const [tab, selectTab] = useAtom(selectedTabIdAtom)
  // Reading leaves out a bedroom filter that the current tab doesn't offer, but the choice itself
  // is kept and counts again on a tab that does.
  const [filters, setFilters] = useAtom(appliedFiltersAtom)
  const report = usePriceWidgetEvent()
  return (
    <TransactionControls
      listing={listing}
      market={market}
      say={insightText}
      selectedTabId={tab}
      onChangeTab={pressed => {
        // The pressed tab is passed along because tab still holds the former one.
        report(`Click ${tabName(pressed)}`, {tab: pressed})
        selectTab(pressed)
      }}
      filters={filters}
      onApplyFilters={(next, filterMethod) => {
        report('Apply Filter', {filters: next, filterMethod})
        setFilters(next)
      }}
      onResetFilters={setFilters}
    />
  )
}
