import {lateScreen, type LateScreen} from '@/core/navigation/lateScreen'
import {ScreenBoundary} from '@/core/navigation/ScreenBoundary'
import {firstIn, loaderOf, type ScreenKey} from './screenTable'

const made = new Map<ScreenKey, LateScreen>()

/** What a route shows, the same component each time. */
export function screenOf(key: ScreenKey): LateScreen {
  if (!made.has(key)) {
    // A stack without its first screen would only be one more page to wait on.
    const loadWithFirst = async () => {
      const [screen] = await Promise.all([loaderOf(key)(), ...firstIn(key).map(first => screenOf(first).preload?.())])
      return screen
    }
    made.set(key, lateScreen(loadWithFirst, ScreenBoundary))
  }
  return made.get(key)!
}
