import {fontName, type TextStyleToken} from './createTextStyle'

type Fonts = {
  heading: string
  body: string
  weights: {regular: string; semiBold: string}
}

/** One type scale for both brands; only the fonts differ. */
export function createTypography({heading, body, weights}: Fonts) {
  const style = (family: string, weight: string, fontSize: number, lineHeight: number): TextStyleToken => ({
    fontFamily: fontName(family, weight),
    fontSize,
    lineHeight,
    letterSpacing: 0,
  })
  const strong = (size: number, lineHeight: number) => style(heading, weights.semiBold, size, lineHeight)
  const light = (size: number, lineHeight: number) => style(heading, weights.regular, size, lineHeight)
  const plain = (size: number, lineHeight: number) => style(body, weights.regular, size, lineHeight)
  return {
    display: strong(68, 78),
    headline: strong(56, 64),
    title: {xl: strong(48, 56), l: strong(40, 48), m: strong(34, 42), s: strong(28, 36), xs: strong(24, 32)},
    body: {l: plain(24, 32), m: plain(18, 28), s: plain(16, 24), xs: plain(14, 20)},
    label: {l: strong(20, 28), m: strong(16, 24), s: strong(14, 20), xs: light(14, 20)},
    caption: {m: strong(14, 20), s: strong(12, 16), xs: light(12, 16)},
  }
}

export const BaseTypography = createTypography({heading: 'Poppins', body: 'Inter', weights: {regular: '400', semiBold: '600'}})
