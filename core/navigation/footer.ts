import {useFocusEffect} from '@react-navigation/native'
import {useCallback, useSyncExternalStore} from 'react'

const NO_FOOTER = {height: 0}
let footer = NO_FOOTER
const listeners = new Set<() => void>()

function set(next: typeof footer) {
  footer = next
  listeners.forEach(listener => listener())
}

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/** Tells how much of the screen its buttons take at the foot, until the returned function is called. */
export function showFooter(height: number) {
  const own = {height}
  set(own)
  // The next screen may have said its own before this one is left.
  return () => {
    if (footer === own) set(NO_FOOTER)
  }
}

/** For what stands at the foot of a screen: passing messages leave it free. */
export const useFooter = (height: number) => useFocusEffect(useCallback(() => showFooter(height), [height]))

const getHeight = () => footer.height

export const useFooterHeight = () => useSyncExternalStore(subscribe, getHeight, getHeight)
