import {concatMap} from 'rxjs'
import {attempt} from '@/core/async/attempt'
import {backportRecentListingSyncSubject} from '@/core/change-streams/changeStreams'
import {injectable} from '@/core/container/injectable'
import {KEPT_VIEWED, VIEWED_LISTINGS_KEY, viewedListings} from '@/core/storage/viewedListings'
import {asyncStorage} from '@/platform/async-storage'
import {AppInitializer} from './AppInitializer'

interface Listing {
  id: string | number
}

/** Keeps the listings last viewed in the second app, the newest first. */
@injectable()
export class KvtRecentViewInitializer extends AppInitializer {
  async execute() {
    // One after another, or two quick views would lose one.
    backportRecentListingSyncSubject.pipe(concatMap(listing => attempt(() => saveRecentlyViewedListing(listing)))).subscribe()
  }
}

async function saveRecentlyViewedListing(listing: Listing) {
  const others = viewedListings().filter(({id}) => id !== listing.id)
  await asyncStorage.setItem(VIEWED_LISTINGS_KEY, JSON.stringify([listing, ...others].slice(0, KEPT_VIEWED)))
}
