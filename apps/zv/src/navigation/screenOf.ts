import {isFirstScreenUp} from '@/core/first-screen/firstScreen'
import {lateScreen, type LateScreen} from '@/core/navigation/lateScreen'
import {ScreenBoundary} from '@/core/navigation/ScreenBoundary'
import {firstIn, loaderOf, type ScreenKey} from './screenTable'

const made = new Map<ScreenKey, LateScreen>()

/** What a route shows, the same component each time. */
export function screenOf(key: ScreenKey): LateScreen {
  if (!made.has(key)) {
    const loadWithFirst = async () => {
      const first = firstIn(key).map(async screen => screenOf(screen).preload?.())
      const stack = await loaderOf(key)()
      // Without its first screen it would only be one more page to wait on. Where the app opens, it asks for what that screen will show.
      if (isFirstScreenUp()) await Promise.all(first)
      return stack
    }
    made.set(key, lateScreen(loadWithFirst, ScreenBoundary))
  }
  return made.get(key)!
}
