import {Platform} from 'react-native'
import {apiEnvironment} from '@/core/config/apiEnvironment'
import {operatorSettings} from '@/core/config/operatorSettings'
import {serviceAddress} from '@/core/network/serviceAddress'
import {encodeQuery} from '@/core/older/network/encodeQuery'
import {kebabCase} from '@/core/text/words'
import type {Listing} from '@kvt/listings/Listing'
import {resolvePriceType} from '@kvt/listings/listingFacts'

/** An advertisement that the app draws itself. */
export interface NativeAd {
  description: string
  CTAText: string
  CTAURL: string
  logoURL?: string
  propertyImageURL?: string
  /** Hears once that somebody has seen it. */
  viewedImp?: string
}

/** Whom it may interest: what the page's first home is like. */
function targetingOf(listing: Listing) {
  const {attributes, propertyType, multilanguagePlace} = listing
  const {level1, level2, level3} = multilanguagePlace?.enGB ?? {}
  const place = (name?: string | null) => (name ? kebabCase(name) : undefined)
  return {
    bedroom: attributes?.bedroom ?? '0',
    propertytype: kebabCase(propertyType ?? ''),
    location1: place(level1),
    location2: place(level2),
    location3: place(level3),
    lang: 'en',
    sect: resolvePriceType(listing) === 'rent' ? 'rent' : 'buy',
  }
}

/** The advertisement of a place among the results; nothing where none is sold, or none that the app can draw. */
export async function fetchAd(listing: Listing, slot: number): Promise<NativeAd | undefined> {
  const query = encodeQuery({
    iu: `/${operatorSettings.adNetworkCode}/kelmora_my_${Platform.OS}_mobile/srchresult/leaderboard${slot + 1}`,
    c: Math.floor(Math.random() * 1e9),
    tile: slot + 1,
    sz: '750x447|300x250',
    t: encodeQuery(targetingOf(listing)),
  })
  try {
    const answer = await fetch(`${serviceAddress('ads', apiEnvironment())}/gampad/adx?${query}`)
    const ad = answer.ok && (JSON.parse(await answer.text()) as NativeAd | null)
    return ad && ad.CTAURL ? ad : undefined
  } catch {
    // A banner of the server's own markup, or no server at all.
    return undefined
  }
}
