import {StyleSheet, type ImageStyle, type TextStyle, type ViewStyle} from 'react-native'
import {useVandra} from './useVandra'
import type {Vandra} from './Vandra'

type NamedStyles = Record<string, ViewStyle | TextStyle | ImageStyle>

/** A hook for styles made of tokens. They are made once for each theme: the rows of a long list only name them. */
export function themedStyles<Styles extends NamedStyles>(build: (vandra: Vandra) => Styles & NamedStyles) {
  const made = new WeakMap<Vandra, Styles>()
  return function useThemedStyles(): Styles {
    const vandra = useVandra()
    let styles = made.get(vandra)
    if (!styles) made.set(vandra, (styles = StyleSheet.create(build(vandra)) as Styles))
    return styles
  }
}
