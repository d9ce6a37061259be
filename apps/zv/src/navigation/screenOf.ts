import {lateScreen, type LateScreen} from '@/core/navigation/lateScreen'
import {ScreenBoundary} from '@/core/navigation/ScreenBoundary'
import {firstIn, loaderOf, type ScreenKey} from './screenTable'

const made = new Map<ScreenKey, LateScreen>()

/** What a route shows, the same component each time. */
export function screenOf(key: ScreenKey): LateScreen {
  if (!made.has(key)) {
    const loadWithFirst = () => {
      for (const first of firstIn(key)) void screenOf(first).preload?.()
      return loaderOf(key)()
    }
    made.set(key, lateScreen(loadWithFirst, ScreenBoundary))
  }
  return made.get(key)!
}
