/*
 * Works out from the listing and its market whether the price history is shown, and hands both on
 * so that its readers share them.
 */
import {atom} from 'jotai'
import {marketOf} from '@/core/config/BuildProfile'
import {isTransactionHistoryEnabled} from '@/core/insights/transactions/isTransactionHistoryEnabled'
import {getBuildProfileResultAtom} from '../state/listingResults'
import {listingFactsAtom} from '../state/listingUi'

export const pastTransactionsUiAtom = atom(get => {
  const listing = get(listingFactsAtom)
  const market = marketOf(get(getBuildProfileResultAtom).data)
  return {visibility: isTransactionHistoryEnabled(listing, market), listing, market}
})
