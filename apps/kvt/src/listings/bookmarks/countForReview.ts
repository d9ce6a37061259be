import {asyncStorage} from '@/platform/async-storage'
import {storeReview} from '@/platform/store-review'

const COUNTER = '@storage:inAppRating:starredListingCounter'
const ENOUGH = 3

/** Whoever has saved their third home likes the app well enough to be asked for a review; once on each device. */
export function countForReview() {
  const count = Number(asyncStorage.getItemNow(COUNTER) ?? 0) + 1
  if (count > ENOUGH) return
  void asyncStorage.setItem(COUNTER, String(count))
  if (count === ENOUGH) void storeReview.ask().catch(() => {})
}
