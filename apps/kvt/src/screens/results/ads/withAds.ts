import {once} from '@/core/async/once'
import {fetchNativeAd, type NativeAd, tellAdIsSeen} from '@kvt/listings/ads/fetchAd'
import type {Listing} from '@kvt/listings/Listing'

/** So many homes stand between two advertisements, */
const INTERVAL = 4
/** of which a page has so many at most. */
const MOST = 4

/** A place for an advertisement among the results. */
export interface AdItem {
  id: string
  load: () => Promise<NativeAd | undefined>
  /** Somebody has it before them. */
  see: () => Promise<void>
}

export const isAd = (item: Listing | AdItem): item is AdItem => 'load' in item

function adItem(id: string, first: Listing, slot: number): AdItem {
  const load = once(() => fetchNativeAd(first, slot))
  const see = once(async () => {
    const ad = await load()
    if (ad) tellAdIsSeen(ad)
  })
  return {id, load, see}
}

/** A page of results with the places for its advertisements. */
export function withAds(listings: readonly Listing[], page: number): (Listing | AdItem)[] {
  return listings.flatMap((listing, index) => {
    const slot = (index + 1) / INTERVAL - 1
    return Number.isInteger(slot) && slot < MOST ? [listing, adItem(`ad-${page}-${slot}`, listings[0], slot)] : [listing]
  })
}
