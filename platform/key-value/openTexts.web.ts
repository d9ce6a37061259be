import {buildConfig} from '@/platform/build-config'
import type {Texts} from './types'

/** Nothing where cookies are blocked: that blocks this storage too. */
function storageOfThePage(): Storage | undefined {
  try {
    return globalThis.localStorage
  } catch {}
}

const storage = storageOfThePage()

export function openTexts(id: string): Texts {
  // All products may be served from one address, where they share one storage.
  const prefix = `${buildConfig.BUILD_PROFILE}/${id}/`
  const stored = (key: string) => prefix + key
  // What a blocked or full storage doesn't take lasts until the page closes.
  const unstored = new Map<string, string>()
  return {
    get: key => unstored.get(key) ?? storage?.getItem(stored(key)) ?? undefined,
    set(key, value) {
      try {
        storage!.setItem(stored(key), value)
        unstored.delete(key)
      } catch {
        unstored.set(key, value)
      }
    },
    delete(key) {
      unstored.delete(key)
      storage?.removeItem(stored(key))
    },
    keys() {
      const kept = Object.keys(storage ?? {}).filter(name => name.startsWith(prefix))
      return [...new Set([...kept.map(name => name.slice(prefix.length)), ...unstored.keys()])]
    },
    followOtherTabs(tell) {
      globalThis.addEventListener?.('storage', ({key}) => {
        if (key?.startsWith(prefix)) tell(key.slice(prefix.length))
      })
    },
  }
}
