import {createContext, useContext, type ReactNode} from 'react'
import {DefaultTheme, Theme, type KitTheme, type StyleMap} from './registry'

export interface KitThemeValue extends KitTheme {
  getCurrentThemeStyle<S>(styles: StyleMap<S>): S
}

const value: KitThemeValue = {...DefaultTheme, getCurrentThemeStyle: styles => styles[Theme.Default]}

export const ThemeContext = createContext<KitThemeValue | null>(null)

/** The kit has no dark mode: whatever the device says, its light styles are drawn. */
export function ThemeProvider({children}: {children?: ReactNode}) {
  return <ThemeContext value={value}>{children}</ThemeContext>
}

export function useTheme(): KitThemeValue {
  const theme = useContext(ThemeContext)
  if (!theme) throw new Error('useTheme must be used within a ThemeProvider.')
  return theme
}
