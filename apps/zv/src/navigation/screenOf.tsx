import {lateScreen, type LateScreen} from '@/core/navigation/lateScreen'
import {ScreenBoundary} from './ScreenBoundary'
import {loaderOf, type ScreenKey} from './screenTable'
import {UnbuiltScreen} from './UnbuiltScreen'

const made = new Map<ScreenKey, LateScreen>()

/** What a route shows, the same component each time. */
export function screenOf(key: ScreenKey): LateScreen {
  if (!made.has(key)) {
    const load = loaderOf(key)
    made.set(key, load ? lateScreen(load, ScreenBoundary) : () => <UnbuiltScreen name={key} />)
  }
  return made.get(key)!
}
