import {createContext, type ReactNode, useContext, useEffect, useState} from 'react'
import {StatusBar} from 'react-native'
import {parseJson} from '@/core/storage/parseJson'
import {asyncStorage} from '@/platform/async-storage'
import {setColorScheme, useColorScheme} from '@/platform/color-scheme'

const THEME = '@storage:theme'
const FOLLOWS = '@storage:useDeviceSettings'

const kept = (key: string) => parseJson(asyncStorage.getItemNow(key))
const keep = (key: string, value: unknown) => void asyncStorage.setItem(key, JSON.stringify(value))

const followsDevice = () => kept(FOLLOWS) === true

/** Before anything is drawn, so that a dark app doesn't start with a flash. */
export function startTheme() {
  const theme = kept(THEME) === 'dark' ? 'dark' : 'light'
  setColorScheme(followsDevice() ? 'auto' : theme)
}

interface Theme {
  isDarkMode: boolean
  /** Whether it is light and dark with the device. */
  useDeviceSettings: boolean
  /** To the other theme, whatever the device does. */
  switchTheme: () => void
  /** Turns following the device on or off. */
  deviceSettingsOnChange: () => void
}

const ThemeContext = createContext<Theme | undefined>(undefined)

/** Light or dark, as people or their device choose. The colours themselves follow in every token. */
export function ThemeProvider({children}: {children: ReactNode}) {
  const scheme = useColorScheme()
  const [useDeviceSettings, follow] = useState(followsDevice)
  useEffect(() => keep(THEME, scheme), [scheme])

  function choose(choice: Parameters<typeof setColorScheme>[0]) {
    const follows = choice === 'auto'
    keep(FOLLOWS, follows)
    follow(follows)
    setColorScheme(choice)
  }
  const isDarkMode = scheme === 'dark'
  const theme = {
    isDarkMode,
    useDeviceSettings,
    switchTheme: () => choose(isDarkMode ? 'light' : 'dark'),
    deviceSettingsOnChange: () => choose(useDeviceSettings ? scheme : 'auto'),
  }
  return (
    <ThemeContext value={theme}>
      <StatusBar barStyle={isDarkMode ? 'light-content' : 'dark-content'} />
      {children}
    </ThemeContext>
  )
}

export function useTheme() {
  const theme = useContext(ThemeContext)
  if (!theme) throw new Error('useTheme outside of ThemeProvider')
  return theme
}
