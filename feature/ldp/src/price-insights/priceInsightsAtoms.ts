import {atom} from 'jotai'
import {selectAtom} from 'jotai/utils'
import {of} from 'rxjs'
import {marketOf} from '@/core/config/BuildProfile'
import {supportsPastTransactionPriceInsights, supportsSimilarListingPriceInsights} from '@/core/insights/comparison/priceInsights'
import {Loading, type Result} from '@/core/network/Result'
import {atomWithResult} from '@/core/use-case/atomWithResult'
import {ownTransactionsResultAtom} from '../price-history/pastTransactionsAtoms'
import {listingFactsAtom, listingUiAtom} from '../state/listingUi'
import {getBuildProfileResultAtom} from '../state/results'
import {sameContent} from '../state/sameContent'
import {LoadPriceInsightsUseCase, type PriceInsights} from './LoadPriceInsightsUseCase'

/** Set when the page has come near. */
export const isPriceInsightsWantedAtom = atom(false)

/** The parts that the comparison reads, so that a refreshed listing isn't compared again for nothing. */
const comparedAtom = selectAtom(
  atom(get => {
    const listing = get(listingFactsAtom)
    const market = marketOf(get(getBuildProfileResultAtom).data)
    return {
      listing,
      propertyTypeText: get(listingUiAtom).listing.projectMetaDataByType?.property?.type?.text ?? '',
      // Without a price of its own there is nothing to compare.
      isSupported: Number(listing.rawPrice) > 0 && supportsSimilarListingPriceInsights(listing, market),
      hasPastTransactions: supportsPastTransactionPriceInsights(listing, market),
    }
  }),
  compared => compared,
  sameContent,
)

export const priceInsightsResultAtom = atomWithResult<Result<PriceInsights>, typeof Loading>(
  (run, read) => {
    const {listing, propertyTypeText, isSupported, hasPastTransactions} = read(comparedAtom)
    if (!isSupported || !read(isPriceInsightsWantedAtom)) return of(Loading)
    if (!hasPastTransactions) return run(LoadPriceInsightsUseCase, listing, propertyTypeText)
    const own = read(ownTransactionsResultAtom)
    return own.status === 'success' ? run(LoadPriceInsightsUseCase, listing, propertyTypeText, own.data) : of(own)
  },
  {initialValue: Loading},
)

export const priceInsightsUiAtom = atom(get => ({visibility: get(comparedAtom).isSupported}))
