import {Animated} from 'react-native'
import type {Progress} from '@/core/navigation/stack/CardProgress'
import {ROUTES} from '@zv/base/routes/routes'
import type {VisibilityKey, VisibilityValues} from './tabBarVisibility.types'

/** How the progress of a screen's card moves the tab bar: towards hidden or back towards shown. */
const Operations = {
  [ROUTES.SEARCH_OPTIONS_TAB_STACK]: Animated.add,
  [ROUTES.SEARCH_RESULT]: Animated.subtract,
} as const

export function visibilityOf(values: VisibilityValues): Progress | undefined {
  const given = (Object.keys(Operations) as VisibilityKey[]).filter(key => values[key])
  if (!given.length) return undefined
  return given.reduce((sum, key) => Operations[key](sum, values[key]!) as Progress, new Animated.Value(1) as unknown as Progress)
}
