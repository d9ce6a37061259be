/** Whether white can be read on a colour such as "#12355B". */
export function isDarkColor(hex: string): boolean {
  const [red, green, blue] = [1, 3, 5].map(at => parseInt(hex.slice(at, at + 2), 16))
  return red * 0.299 + green * 0.587 + blue * 0.114 < 150
}
