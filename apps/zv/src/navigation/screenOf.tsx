import {lateScreen, type LateScreen} from '@/core/navigation/lateScreen'
import {ScreenBoundary} from './ScreenBoundary'
import {loaderOf, routesIn, type ScreenKey, type StackKey} from './screenTable'
import {UnbuiltScreen} from './UnbuiltScreen'

const made = new Map<ScreenKey, LateScreen>()

/** What a route shows, the same component each time. */
export function screenOf(key: ScreenKey): LateScreen {
  if (!made.has(key)) {
    const load = loaderOf(key)
    const loadWithFirst = () => {
      preloadFirstIn(key)
      return load!()
    }
    made.set(key, load ? lateScreen(loadWithFirst, ScreenBoundary) : () => <UnbuiltScreen name={key} />)
  }
  return made.get(key)!
}

/** The code of a stack and of the screen that it opens with, the first in the table, travel side by side. */
function preloadFirstIn(key: ScreenKey) {
  const [first] = routesIn(key as StackKey)
  if (first) screenOf(first).preload?.()
}
