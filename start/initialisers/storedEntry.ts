import {parseJson} from '@/core/storage/parseJson'
import {asyncStorage} from '@/platform/async-storage'
import {tabs} from '@/platform/browser-tabs'

/** What a store of the older layer or the second app has kept; an empty record when it has kept nothing. Fails on an unreadable entry. */
export function storedEntry<Entry extends object>(key: string): Partial<Entry> {
  return JSON.parse(asyncStorage.getItemNow(key) ?? '{}')
}

/**
 * Hands what a store of the older layer had kept by itself over to the one that both layers read now. Where an earlier version has done so
 * before, that one knows better: it has what the user has changed since. What can't be taken stays for the next start.
 */
export async function handOver<Entry extends object>(key: string, take: (entry: Partial<Entry>) => Promise<unknown>) {
  if (!asyncStorage.getItemNow(key)) return
  // Two tabs that start together would each add it.
  await tabs.oneAtATime(key, async () => {
    const mark = `handed-over/${key}`
    const kept = parseJson(asyncStorage.getItemNow(key)) as Partial<Entry> | undefined
    if (kept && !asyncStorage.getItemNow(mark)) await take(kept)
    await asyncStorage.removeItem(key)
    await asyncStorage.removeItem(mark)
  })
}
