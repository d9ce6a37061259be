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
  const stored = (key: string) => `${buildConfig.BUILD_PROFILE}/${id}/${key}`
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
  }
}
