import {asyncStorage} from '@/platform/async-storage'
import {parseJson} from './parseJson'

export const VIEWED_LISTINGS_KEY = '@storage:recentlyViewedListings'
export const KEPT_VIEWED = 10

interface Viewed {
  id: string | number
}

const isViewed = (kept: unknown): kept is Viewed => typeof kept === 'object' && kept !== null && 'id' in kept

/** What somebody has looked at in the second app, the newest first. Whatever can't be read doesn't count. */
export function viewedListings<Kept extends Viewed>(): Kept[] {
  const kept = parseJson(asyncStorage.getItemNow(VIEWED_LISTINGS_KEY))
  return Array.isArray(kept) ? (kept.filter(isViewed).slice(0, KEPT_VIEWED) as Kept[]) : []
}
