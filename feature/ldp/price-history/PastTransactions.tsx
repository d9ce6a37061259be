/*
 * Shows the section about past prices on the listing page: the controls, a short preview of the
 * rows and, if there are more, a button to a full screen with all of them. The section and the
 * full screen read the same result atom, so opening the latter needs no request of its own. A
 * retry goes through the shared reload action.
 */
import {useAtomValue, useSetAtom} from 'jotai'
import {useState} from 'react'
import {TransactionsToCome} from '@/core/insights/transactions/TransactionsToCome'
import {succeededOr} from '@/core/network/Result'
import {BriefFailure} from '@/core/result-views/BriefFailure'
import {ResultLoader} from '@/core/result-views/ResultLoader'
import {useVandra} from '@/design-system/theme/useVandra'
import {LdpScreenTestId} from '../testIds'
import {listingText} from '../texts/listingText'
import {ListingAttributePreview} from '../ui/ListingAttributePreview'
import {HistoryControls} from './HistoryControls'
import {pastTransactionsResultAtom, reloadActionAtom} from './pastTransactionsAtoms'
import {PastTransactionsFullScreenModal} from './PastTransactionsFullScreenModal'
import {Transactions} from './Transactions'
import {usePriceWidgetEvent} from './usePriceWidgetEvent'

/**
 * Limits the preview and decides about the button. With 7 transactions, 5 are shown and the button
 * offers all 7; with exactly 5 there is no button.
 */
const PREVIEW_ROWS = 5

/** What neighbours paid. */
export function PastTransactions() {
  // Counts as 0 while loading or after a failure, which keeps the button away until there is
  // something to open.
  const count = succeededOr(useAtomValue(pastTransactionsResultAtom), undefined)?.transactions.length ?? 0
  // Kept here, outside the loader, so a new tab or filter doesn't close the full screen.
  const [isOpen, setOpen] = useState(false)
  const report = usePriceWidgetEvent()
  const {spacing} = useVandra()
  return (
    <ListingAttributePreview withPadding={false} style={{gap: spacing('x3')}}>
      <ListingAttributePreview.Title style={{marginHorizontal: spacing('x4'), marginBottom: 0}}>
        {listingText('past_transactions.price_history')}
      </ListingAttributePreview.Title>
      <HistoryControls />
      <ResultLoader
        atom={pastTransactionsResultAtom}
        LoadingComponent={TransactionsToCome}
        FailureComponent={BriefFailure}
        onRetry={useSetAtom(reloadActionAtom)}
      >
        <Transactions limit={PREVIEW_ROWS} />
      </ResultLoader>
      {count > PREVIEW_ROWS && (
        <ListingAttributePreview.Button
          text={listingText('past_transactions.see_all_transactions', {count})}
          testID={LdpScreenTestId.viewPastTransactionsLink}
          style={{marginHorizontal: spacing('x4'), marginTop: 0}}
          onPress={() => {
            report('Click See All Transactions')
            setOpen(true)
          }}
        />
      )}
      <PastTransactionsFullScreenModal isVisible={isOpen} onBackPress={() => setOpen(false)} />
    </ListingAttributePreview>
  )
}
