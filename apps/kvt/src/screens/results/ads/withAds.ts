import {once} from '@/core/async/once'
import {webLink} from '@/core/enquiry/contactLinks'
import type {Listing} from '@kvt/listings/Listing'
import {fetchAd, type NativeAd} from './fetchAd'

/** So many homes stand between two advertisements, */
const INTERVAL = 4
/** of which a page has so many at most. */
const MOST = 4

/** A place for an advertisement among the results. */
export interface AdItem {
  id: string
  load: () => Promise<NativeAd | undefined>
  /** Somebody has it before them. */
  view: (ad: NativeAd) => void
}

export const isAd = (item: Listing | AdItem): item is AdItem => 'load' in item

function adItem(id: string, first: Listing, slot: number): AdItem {
  let isViewed = false
  return {
    id,
    load: once(() => fetchAd(first, slot)),
    view({viewedImp}) {
      const address = webLink(viewedImp)
      // A bare request: nothing of the user's, and none of our keys, goes to whoever sells the space.
      if (address && !isViewed) void fetch(address, {credentials: 'omit'}).catch(() => {})
      isViewed = true
    },
  }
}

/** A page of results with the places for its advertisements. */
export function withAds(listings: readonly Listing[], page: number): (Listing | AdItem)[] {
  return listings.flatMap((listing, index) => {
    const slot = (index + 1) / INTERVAL - 1
    return Number.isInteger(slot) && slot < MOST ? [listing, adItem(`ad-${page}-${slot}`, listings[0], slot)] : [listing]
  })
}
