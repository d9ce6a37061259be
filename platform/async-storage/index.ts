import {KeyValueStore} from '@/platform/key-value'

const store = new KeyValueStore('async-storage')

/** Larger texts that nobody waits for at once. Built on the fast store, so that phones encrypt them too. */
export const asyncStorage = {
  getItem: async (key: string): Promise<string | null> => store.getString(key) ?? null,
  setItem: async (key: string, value: string): Promise<void> => store.set(key, value),
  removeItem: async (key: string): Promise<void> => store.delete(key),
  /** For stores that must hold what was kept before anybody sees them. */
  getItemNow: (key: string): string | null => store.getString(key) ?? null,
}
