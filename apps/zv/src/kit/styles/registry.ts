/*
 * Turns a style builder into one set of styles per theme. The two themes are made from their
 * palettes first and then bound into createStyle, which style modules call as they load.
 * useTheme's getCurrentThemeStyle later picks a set from the result.
 */
import {StyleSheet, type ImageStyle, type TextStyle, type ViewStyle} from 'react-native'
import {Dark, Light, type KitColors} from './colors'

/**
 * A value and a type under one name, so Theme.Dark works in code and Theme in annotations.
 */
export const Theme = {Default: 'default', Dark: 'dark'} as const
export type Theme = (typeof Theme)[keyof typeof Theme]

export interface KitTheme {
  readonly dark: boolean
  readonly colors: KitColors
}

type NamedStyles = Record<string, ViewStyle | TextStyle | ImageStyle>
export type StyleMap<S> = Readonly<Record<Theme, S>>

export const createDefaultThemeStyles = (colors: Partial<KitColors>, dark: boolean): KitTheme => ({dark, colors: {...colors} as KitColors})

export const DefaultTheme = createDefaultThemeStyles(Light, false)
export const DarkTheme = createDefaultThemeStyles(Dark, true)

export function registerStyles(themes: Readonly<Record<Theme, KitTheme>>) {
  // The builder runs right here for both themes, not at render, so it cannot use props or hooks.
  return function createStyle<S extends NamedStyles>(builder: (theme: KitTheme) => S & NamedStyles): StyleMap<S> {
    return {
      // Only these are ever drawn; the browser turns them into classes once, here.
      [Theme.Default]: StyleSheet.create(builder(themes[Theme.Default]) as S),
      [Theme.Dark]: builder(themes[Theme.Dark]),
    }
  }
}

export const createStyle = registerStyles({[Theme.Default]: DefaultTheme, [Theme.Dark]: DarkTheme})
