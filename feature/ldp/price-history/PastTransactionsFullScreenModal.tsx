/*
 * Shows the price history on a full screen, with the same controls and result as the section on
 * the page, but without a limit on the rows. The header stays in place while the controls and rows
 * scroll together. The controls stand outside the loader, so they can still be used while a result
 * loads or after it has failed.
 */
import {useSetAtom} from 'jotai'
import {ScrollView, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {TransactionsToCome} from '@/core/insights/transactions/TransactionsToCome'
import {BriefFailure} from '@/core/result-views/BriefFailure'
import {ResultLoader} from '@/core/result-views/ResultLoader'
import {useVandra} from '@/design-system/theme/useVandra'
import {listingText} from '../texts/listingText'
import {FullScreenHeader} from '../ui/FullScreenHeader'
import {FullScreenSheet} from '../ui/FullScreenSheet'
import {HistoryControls} from './HistoryControls'
import {pastTransactionsResultAtom, reloadActionAtom} from './pastTransactionsAtoms'
import {Transactions} from './Transactions'

/** All transactions that were found. It stays open while others are looked for. */
export function PastTransactionsFullScreenModal({isVisible, onBackPress}: {isVisible: boolean; onBackPress: () => void}) {
  // Runs the requests again on all open pages, not just for this sheet.
  const reload = useSetAtom(reloadActionAtom)
  // Added to the padding below the content, so the last row can be scrolled clear of the system's
  // own area at the bottom.
  const {bottom} = useSafeAreaInsets()
  const {spacing} = useVandra()
  const title = listingText('past_transactions.price_history')
  return (
    <FullScreenSheet title={title} isVisible={isVisible} onClose={onBackPress}>
      <View style={styles.page}>
        <FullScreenHeader title={title} onBack={onBackPress} />
        <ScrollView
          style={styles.page}
          contentContainerStyle={{gap: spacing('x3'), paddingTop: spacing('x3'), paddingBottom: bottom + spacing('x4')}}
        >
          <HistoryControls />
          <ResultLoader
            atom={pastTransactionsResultAtom}
            LoadingComponent={TransactionsToCome}
            FailureComponent={BriefFailure}
            onRetry={reload}
          >
            <Transactions />
          </ResultLoader>
        </ScrollView>
      </View>
    </FullScreenSheet>
  )
}

/**
 * Used by the page and the scroll view: the first fills the sheet, the second takes the height
 * that the header leaves.
 */
const styles = StyleSheet.create({page: {flex: 1}})
