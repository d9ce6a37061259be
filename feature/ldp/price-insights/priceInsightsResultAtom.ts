/*
 * Runs the comparison for the current listing and holds its Result, which is Loading at first.
 * Where the market supports past transactions for the listing, the run waits until the listing's
 * own transactions have settled; otherwise it starts at once.
 */
import {atom} from 'jotai'
import {selectAtom} from 'jotai/utils'
import {of} from 'rxjs'
import {marketOf} from '@/core/config/BuildProfile'
import {supportsPastTransactionPriceInsights} from '@/core/insights/comparison/supportedInsights'
import {Loading, type Result} from '@/core/network/Result'
import {atomWithResult} from '@/core/use-case/atomWithResult'
import {ownTransactionsResultAtom, withReloads} from '../price-history/pastTransactionsAtoms'
import {getBuildProfileResultAtom} from '../state/listingResults'
import {listingFactsAtom, listingUiAtom} from '../state/listingUi'
import {sameContent} from '../state/sameContent'
import {LoadPriceInsightsUseCase, type PriceInsights} from './LoadPriceInsightsUseCase'

/** A listing that was refreshed isn't compared again for nothing. */
const comparedAtom = selectAtom(
  atom(get => {
    const listing = get(listingFactsAtom)
    const propertyTypeText = get(listingUiAtom).listing.projectMetaDataByType?.property?.type?.text ?? ''
    return {listing, propertyTypeText}
  }),
  compared => compared,
  sameContent,
)

export const priceInsightsResultAtom = atomWithResult<Result<PriceInsights>, typeof Loading>(
  (run, read) => {
    const {listing, propertyTypeText} = read(comparedAtom)
    const hasPastTransactions = supportsPastTransactionPriceInsights(listing, marketOf(read(getBuildProfileResultAtom).data))
    // This branch doesn't read the own transactions, so it needs withReloads for a retry to reach
    // it.
    if (!hasPastTransactions) return withReloads(() => run(LoadPriceInsightsUseCase, listing, propertyTypeText))
    const own = read(ownTransactionsResultAtom)
    // A failure goes into the run as well, since similar listings can be compared without these
    // transactions.
    return own.status === 'loading' ? of(own) : run(LoadPriceInsightsUseCase, listing, propertyTypeText, own)
  },
  {initialValue: Loading},
)
