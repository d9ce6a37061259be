/*
 * Derives what the headline shows from the listing's UI state, its facts and its unit type. As a
 * read-only atom it stores nothing, and Jotai works it out again when one of those three changes.
 */
import {atom} from 'jotai'
import {formatUnitPrice} from '@/core/listing/unitTypeWording'
import {auctionText, headingOf} from '@/core/listing/wording'
import {listingFactsAtom, listingUiAtom, unitTypeAtom} from '../../state/listingUi'
import {listingText} from '../../texts/listingText'
import {listingPromptData} from './listingPromptData'

export const headlineUiAtom = atom(get => {
  // The two prompt fields are split off because they leave here only as the result of
  // listingPromptData.
  const {listingPromptType, listingPromptSource, ...listing} = get(listingUiAtom)
  const facts = get(listingFactsAtom)
  // The logo is dropped unless the listing is a developer project, even if the facts carry one.
  return {
    visibility: true,
    projectLogo: listing.isDeveloperProject ? facts.projectLogo : undefined,
    listingTitle: listing.title,
    fullAddress: headingOf(facts).address,
    showStartLabel: listing.showStartLabel,
    isVerified: listing.isVerified,
    isDeveloperProject: listing.isDeveloperProject,
    // Whoever bids can't bargain.
    priceTypeText: facts.isAuction ? auctionText(facts, listingText) : listing.priceTypeText,
    projectPrice: formatUnitPrice(get(unitTypeAtom), listingText),
    priceFormatted: listing.priceFormatted,
    listingPromptData: listingPromptData(listingPromptType, listingPromptSource),
  }
})
