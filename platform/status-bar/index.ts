import {StatusBar} from 'react-native'
import type {Ground} from './types'

export type * from './types'

/** The phone writes time and battery so that they can be read on that ground, until the answer is called. */
export function standOn({isDark}: Ground) {
  const entry = StatusBar.pushStackEntry({barStyle: isDark ? 'light-content' : 'dark-content', animated: true})
  return () => StatusBar.popStackEntry(entry)
}
