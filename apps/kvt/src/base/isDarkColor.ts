import {processColor} from 'react-native'

const channelsOf = (value: number) => [16, 8, 0].map(bits => ((value >> bits) & 255) / 255)
const linear = (channel: number) => (channel <= 0.04 ? channel / 12.92 : ((channel + 0.055) / 1.055) ** 2.4)

/** How bright a colour is to the eye, from 0 to 1; nothing for what is no colour. Agencies and developers write theirs as they like. */
function luminanceOf(color?: string | null): number | undefined {
  const value = color ? processColor(color) : undefined
  if (typeof value !== 'number') return undefined
  const [red, green, blue] = channelsOf(value).map(linear)
  return red * 0.2126 + green * 0.7152 + blue * 0.0722
}

/** White has as much contrast to this one as black. */
const MIDDLE = 0.179

/** Whether white is easier to read on a colour than black. What is no colour draws none. */
export const isDarkColor = (color: string) => (luminanceOf(color) ?? 1) < MIDDLE

/** The words on it. */
export const inkOn = (color: string) => (isDarkColor(color) ? '#FFFFFF' : '#000000')

/** A brand's colour as the ground of a header. White ones are the theme's matter. */
export function groundOf(color?: string | null) {
  const luminance = luminanceOf(color)
  return color && luminance !== undefined && luminance < 1 ? {color, isDark: isDarkColor(color)} : undefined
}
