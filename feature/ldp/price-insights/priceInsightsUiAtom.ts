/*
 * Decides whether the price comparison is shown, from the listing's price and its market.
 */
import {atom} from 'jotai'
import {marketOf} from '@/core/config/BuildProfile'
import {supportsSimilarListingPriceInsights} from '@/core/insights/comparison/supportedInsights'
import {getBuildProfileResultAtom} from '../state/listingResults'
import {listingFactsAtom} from '../state/listingUi'

/** Without a price of its own there is nothing to compare. */
export const priceInsightsUiAtom = atom(get => {
  const listing = get(listingFactsAtom)
  const market = marketOf(get(getBuildProfileResultAtom).data)
  // A price that isn't a number becomes NaN, which fails the test just as 0 does.
  return {visibility: Number(listing.rawPrice) > 0 && supportsSimilarListingPriceInsights(listing, market)}
})
