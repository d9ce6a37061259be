import {buildConfig} from '@/platform/build-config'
import type {Texts} from './types'

/** Blocked cookies block this storage too; the app then remembers until the page closes. */
function storageOfThePage(): Pick<Storage, 'getItem' | 'setItem' | 'removeItem'> {
  try {
    if (globalThis.localStorage) return globalThis.localStorage
  } catch {}
  const values = new Map<string, string>()
  return {getItem: key => values.get(key) ?? null, setItem: (key, value) => values.set(key, value), removeItem: key => values.delete(key)}
}

const storage = storageOfThePage()

export function openTexts(id: string): Texts {
  // All products may be served from one address, where they share one storage.
  const stored = (key: string) => `${buildConfig.BUILD_PROFILE}/${id}/${key}`
  return {
    get: key => storage.getItem(stored(key)) ?? undefined,
    set: (key, value) => storage.setItem(stored(key), value),
    delete: key => storage.removeItem(stored(key)),
  }
}
