import {asyncStorage} from '@/platform/async-storage'
import {parseJson} from './parseJson'

export const VIEWED_HOMES_KEY = '@storage:recentlyViewedListings'

interface Home {
  id: string | number
}

const isHome = (kept: unknown): kept is Home => typeof kept === 'object' && kept !== null && 'id' in kept

/** What somebody has looked at in the second app, the newest first. Whatever can't be read doesn't count. */
export function viewedHomes<Kept extends Home>(): Kept[] {
  const kept = parseJson(asyncStorage.getItemNow(VIEWED_HOMES_KEY))
  return Array.isArray(kept) ? (kept.filter(isHome) as Kept[]) : []
}
