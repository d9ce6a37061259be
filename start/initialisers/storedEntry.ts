import {parseJson} from '@/core/storage/parseJson'
import {asyncStorage} from '@/platform/async-storage'

/** What a store of the older layer or the second app has kept; an empty record when it has kept nothing. Fails on an unreadable entry. */
export function storedEntry<Entry extends object>(key: string): Partial<Entry> {
  return JSON.parse(asyncStorage.getItemNow(key) ?? '{}')
}

/**
 * Hands what a store of the older layer had kept by itself over to the one that both layers read now. Where an earlier version has done so
 * before, that one knows better: it has what the user has changed since.
 */
export async function handOver<Entry extends object>(key: string, take: (entry: Partial<Entry>) => Promise<unknown>) {
  const mark = `handed-over/${key}`
  const kept = parseJson(asyncStorage.getItemNow(key)) as Partial<Entry> | undefined
  if (kept && !asyncStorage.getItemNow(mark)) await take(kept)
  await asyncStorage.removeItem(key)
  await asyncStorage.removeItem(mark)
}
