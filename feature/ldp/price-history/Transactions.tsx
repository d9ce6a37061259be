/*
 * Shows the loaded transactions with the notes that belong to them, for the preview and the full
 * screen alike. It reads the result itself and expects a loader around it to deal with loading and
 * failure. The tab decides whether rows are read as rents or sales, and the location level in the
 * result tells how far from the home they were found.
 */
import {useAtomValue} from 'jotai'
import {View} from 'react-native'
import {hasFilters} from '@/core/insights/filters/filters'
import {PriceHistoryExplainer} from '@/core/insights/transactions/PriceHistoryExplainer'
import {TransactionList} from '@/core/insights/transactions/TransactionList'
import {ListingIntent} from '@/core/market-data/codes'
import {useVandra} from '@/design-system/theme/useVandra'
import {ownPartsAtom} from '../state/ownParts'
import {insightText} from '../texts/listingText'
import {appliedFiltersAtom, pastTransactionsResultAtom, selectedTabIdAtom} from './pastTransactionsAtoms'
import {pastTransactionsUiAtom} from './pastTransactionsUiAtom'
import {usePriceWidgetEvent} from './usePriceWidgetEvent'

/** The rows that were found, or the first of them, and where they come from. */
export function Transactions({limit}: {limit?: number}) {
  const result = useAtomValue(pastTransactionsResultAtom)
  const {listing, market} = useAtomValue(pastTransactionsUiAtom)
  const isRent = useAtomValue(selectedTabIdAtom) === ListingIntent.Rent
  const filters = useAtomValue(appliedFiltersAtom)
  // Optional: without it the list gets no openSales, and no disclaimer follows.
  const pastSales = useAtomValue(ownPartsAtom)?.pastSales
  const report = usePriceWidgetEvent()
  const {spacing} = useVandra()
  // Stands below the hooks, which must run in the same order on every render. Past this line the
  // data is known to be there.
  if (result.status !== 'success') return null
  // The limit cuts only the rows passed to the list: of 7 transactions, slice(0, 5) leaves 5,
  // while an undefined limit leaves all 7.
  const {transactions, isPartOnSite, lastUsedLocationLevel} = result.data
  const context = {listing, market, isRent, say: insightText}
  return (
    <View style={{gap: spacing('x3')}}>
      <TransactionList
        data={transactions.slice(0, limit)}
        context={context}
        priceFilterKey={lastUsedLocationLevel}
        isPartOnSite={isPartOnSite}
        hasFilters={hasFilters(filters)}
        openSales={pastSales && (() => pastSales.open(listing, lastUsedLocationLevel))}
        handleMarlixBannerPress={() => report('Click Marlix Banner')}
      />
      {transactions.length > 0 && (
        <View style={{paddingHorizontal: spacing('x4')}}>
          <PriceHistoryExplainer context={context} priceFilterKey={lastUsedLocationLevel} />
        </View>
      )}
      {pastSales?.disclaimer}
    </View>
  )
}
