import {loadAsync} from 'expo-font'
import type {FontFile} from './types'

export type * from './types'

/** Resolves once text can be drawn in these fonts. */
export const loadFonts = (fonts: readonly FontFile[]) => loadAsync(Object.fromEntries(fonts.map(({family, file}) => [family, file])))
