import type {FontSource} from 'expo-font'

export interface FontFile {
  /** The name that text styles use. */
  family: string
  file: FontSource
  /** In the browser, the characters that this file has, as CSS ranges; several files may share a family. */
  characters?: string
  /** In the browser, a system font at this percentage of its size stands in until the font is there, so that lines keep their length. */
  standInSize?: number
  /** In the browser, draw nothing until the font is there: a stand-in would show boxes for the icons of an icon font. */
  blank?: boolean
}
