import {asyncStorage} from '@/platform/async-storage'

/** What a store of the older layer or the second app has kept; an empty record when it has kept nothing. Fails on an unreadable entry. */
export function storedEntry<Entry extends object>(key: string): Partial<Entry> {
  return JSON.parse(asyncStorage.getItemNow(key) ?? '{}')
}

/**
 * Hands an older entry over to the modular data, once on a device: later changes arrive on the change streams, and the older entry would
 * bring back what the user has changed or deleted since.
 */
export async function handOverOnce<Entry extends object>(key: string, take: (entry: Partial<Entry>) => Promise<unknown>) {
  const mark = `handed-over/${key}`
  if (!asyncStorage.getItemNow(key) || asyncStorage.getItemNow(mark)) return
  await take(storedEntry<Entry>(key))
  await asyncStorage.setItem(mark, 'true')
}
