import {Subject, type Observable} from 'rxjs'
import {KeyValueStore} from '@/platform/key-value'

const store = new KeyValueStore('async-storage')
const removed = new Subject<string>()

/** Larger texts that nobody waits for at once. Built on the fast store, so that phones encrypt them too. */
export const asyncStorage = {
  getItem: async (key: string): Promise<string | null> => store.getString(key) ?? null,
  setItem: async (key: string, value: string): Promise<void> => store.set(key, value),
  async removeItem(key: string): Promise<void> {
    if (!store.contains(key)) return
    store.delete(key)
    removed.next(key)
  },
  /** Reads at once, for stores that must hold what was kept before anybody sees them. */
  getItemNow: (key: string): string | null => store.getString(key) ?? null,
  keysNow: (): string[] => store.keys(),
  /** The key of each entry that is removed. */
  removals: removed as Observable<string>,
  /** The key of each entry that another tab of the browser has set or removed. */
  changesElsewhere: store.changesElsewhere,
}
