import {processColor} from 'react-native'

/** Whether white can be read on a colour. Agencies write theirs as they like; what is no colour draws none. */
export function isDarkColor(color: string): boolean {
  const value = processColor(color)
  if (typeof value !== 'number') return false
  const [red, green, blue] = [16, 8, 0].map(bits => (value >> bits) & 255)
  return red * 0.299 + green * 0.587 + blue * 0.114 < 150
}
