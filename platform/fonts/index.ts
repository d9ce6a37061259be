import {loadAsync} from 'expo-font'
import type {FontFile} from './types'

export type * from './types'

/** The phone has them all from the start. */
export const fetchFont = (_family: string, _letters: string) => {}

/** Resolves once text can be drawn in these fonts. */
export const loadFonts = (fonts: readonly FontFile[]) => loadAsync(Object.fromEntries(fonts.map(({family, file}) => [family, file])))

/** Pages in a frame are written in the phone's own font. */
export const fontWithin = async (_family: string) => ''
