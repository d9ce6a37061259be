import {kebabCase} from '@/core/text/words'
import {preferredPrice} from '@kvt/base/price'
import type {Listing} from '../Listing'
import {resolvePriceType} from '../listingFacts'

// Each band begins where the one before ends.
const salePrices = [0, 250_000, 500_000, 750_000, 1_000_000, 1_500_000, 2_000_000, 3_000_000, 5_000_000]
const rentPrices = [0, 1000, 1500, 2000, 3000, 5000, 8000, 12_000]
const sizes = [0, 500, 800, 1000, 1500, 2000, 3000, 5000]

function bandOf(bands: readonly number[], value?: number | null): string | undefined {
  const at = bands.findLastIndex(from => from <= (value ?? NaN))
  if (at < 0) return undefined
  return at === bands.length - 1 ? `${bands[at]}-up` : `${bands[at]}-${bands[at + 1]}`
}

/** Whom an advertisement next to a home may interest, in the words that its space is sold by. */
export function targetingOf(listing: Listing) {
  const {attributes, propertyType, multilanguagePlace, prices} = listing
  const {level1, level2, level3} = multilanguagePlace?.enGB ?? {}
  const place = (name?: string | null) => (name ? kebabCase(name) : undefined)
  const type = resolvePriceType(listing)
  // A project has one price list, whatever its prices are called.
  const price = type === 'new' ? prices?.[0] : preferredPrice(prices ?? [], type === 'rent' ? 'rent' : 'sale')
  return {
    bedroom: attributes?.bedroom ?? '0',
    propertytype: kebabCase(propertyType ?? ''),
    location1: place(level1),
    location2: place(level2),
    location3: place(level3),
    ...(type === 'rent' ? {rentprice: bandOf(rentPrices, price?.min)} : {saleprice: bandOf(salePrices, price?.min)}),
    size: attributes?.builtUp ? bandOf(sizes, Number(attributes.builtUp.replaceAll(',', ''))) : undefined,
    lang: 'en',
    sect: type === 'rent' ? 'rent' : 'buy',
  }
}
