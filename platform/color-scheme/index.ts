import {useSyncExternalStore} from 'react'
import {useColorScheme as useDeviceScheme} from 'react-native'
import {tellDevice} from './tellDevice'

export type ColorScheme = 'light' | 'dark'

let chosen: ColorScheme | 'auto' = 'light'
const listeners = new Set<() => void>()

/** How the app shows itself from now on; "auto" is as the device does. */
export function setColorScheme(choice: ColorScheme | 'auto') {
  chosen = choice
  tellDevice(choice)
  for (const listener of listeners) listener()
}

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

export function useColorScheme(): ColorScheme {
  const device = useDeviceScheme()
  const choice = useSyncExternalStore(subscribe, () => chosen)
  if (choice !== 'auto') return choice
  return device === 'dark' ? 'dark' : 'light'
}
