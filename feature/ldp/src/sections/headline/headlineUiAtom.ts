import {atom} from 'jotai'
import {PriceType} from '@/core/market-data/codes'
import type {UnitType} from '@/core/storage/app/tables/ListingEntity'
import {listingUiAtom} from '../../state/listingUi'
import {listingPromptData} from './listingPromptData'

export const headlineUiAtom = atom(get => {
  const {listingPromptType, listingPromptSource, ...listing} = get(listingUiAtom)
  return {
    visibility: true,
    listingTitle: listing.title,
    fullAddress: listing.fullAddress,
    showStartLabel: listing.showStartLabel,
    isVerified: listing.isVerified,
    isDeveloperProject: listing.isDeveloperProject,
    priceTypeText: listing.priceTypeText,
    projectPrice: projectPrice(listing.unitTypes?.[0]),
    priceFormatted: listing.priceFormatted,
    listingPromptData: listingPromptData(listingPromptType, listingPromptSource),
  }
})

export function projectPrice({priceType, minPrice, maxPrice}: UnitType = {}): string {
  const texts: Partial<Record<string, string>> = {
    [PriceType.Ask]: priceType?.text,
    [PriceType.Start]: minPrice?.text,
    [PriceType.Range]: [minPrice?.text, maxPrice?.text].flatMap(unbroken).join(' - '),
  }
  return texts[priceType?.code ?? ''] ?? ''
}

/** A long range takes two lines, but never between a currency and its amount. */
const unbroken = (text?: string) => text?.replaceAll(' ', '\u00a0') || []
