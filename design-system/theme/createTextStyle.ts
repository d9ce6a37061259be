export type TextStyleToken = {
  readonly fontFamily: string
  readonly fontSize: number
  readonly lineHeight: number
  readonly letterSpacing: number
}

type TextStyleSpec = {
  family: string
  weight: string
  size: number
  letterSpacingPercent: number
  /** A ratio: 1.5 is one and a half times the size. */
  lineHeightPercent: number
}

const weightNames: Record<string, string> = {'700': 'Bold', '600': 'SemiBold'}

/** The weight is part of the font's name, so a text style never sets a font weight of its own. */
export const fontName = (family: string, weight: string) => `${family}-${weightNames[weight] ?? 'Regular'}`

export function createTextStyle({family, weight, size, letterSpacingPercent, lineHeightPercent}: TextStyleSpec): TextStyleToken {
  return {
    fontFamily: fontName(family, weight),
    fontSize: size,
    lineHeight: size * lineHeightPercent,
    letterSpacing: (size * letterSpacingPercent) / 100,
  }
}
