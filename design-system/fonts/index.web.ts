import {loadFonts, type FontFile} from '@/platform/fonts'

const latin =
  'U+0000-00FF,U+0131,U+0152-0153,U+02BB-02BC,U+02C6,U+02DA,U+02DC,U+0304,U+0308,U+0329,U+2000-206F,U+20AC,U+2122,U+2191,U+2193,U+2212,U+2215,U+FEFF,U+FFFD'
const thai = 'U+0E01-0E5B,U+25CC'

const family = (name: string, file: string, standInSize: number, thaiFile: string): FontFile[] => [
  {family: name, file, characters: latin, standInSize},
  {family: name, file: thaiFile, characters: thai},
]

const thaiRegular: string = require('./browser/NotoSansThai-Regular.woff2')
const thaiSemiBold: string = require('./browser/NotoSansThai-SemiBold.woff2')

/** The fonts of both brands, with Thai letters: a few kilobytes each, and only those that a page's text needs are fetched. */
export const loadTextFonts = () =>
  loadFonts([
    ...family('Poppins-SemiBold', require('./browser/Poppins-SemiBold.woff2'), 113, thaiSemiBold),
    ...family('Poppins-Regular', require('./browser/Poppins-Regular.woff2'), 111, thaiRegular),
    ...family('Inter-Regular', require('./browser/Inter-Regular.woff2'), 106, thaiRegular),
    ...family('Mulish-SemiBold', require('./browser/Mulish-SemiBold.woff2'), 106, thaiSemiBold),
    ...family('Mulish-Regular', require('./browser/Mulish-Regular.woff2'), 105, thaiRegular),
  ])
