import {merge, Subject, type Observable} from 'rxjs'
import {KeyValueStore} from '@/platform/key-value'

const store = new KeyValueStore('async-storage')
const replaced = new Subject<string>()

/** Larger texts that nobody waits for at once. Built on the fast store, so that phones encrypt them too. */
export const asyncStorage = {
  getItem: async (key: string): Promise<string | null> => store.getString(key) ?? null,
  setItem: async (key: string, value: string): Promise<void> => store.set(key, value),
  async removeItem(key: string): Promise<void> {
    if (!store.contains(key)) return
    store.delete(key)
    replaced.next(key)
  },
  /** Sets an entry that isn't the caller's own: whoever keeps something there takes it over. */
  replaceItem(key: string, value: string) {
    store.set(key, value)
    replaced.next(key)
  },
  /** Reads at once, for stores that must hold what was kept before anybody sees them. */
  getItemNow: (key: string): string | null => store.getString(key) ?? null,
  keysNow: (): string[] => store.keys(),
  /** The key of each entry that is removed or replaced. */
  replacements: replaced as Observable<string>,
  /** Also of those that another tab of the browser has set or removed. */
  replacementsInAllTabs: merge(replaced, store.changesElsewhere),
}
