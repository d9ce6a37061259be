/** A "#RRGGBB" colour at an opacity from 0 to 1, as "#RRGGBBAA". */
export function withAlpha(color: string, alpha: number) {
  return (
    color +
    Math.round(alpha * 255)
      .toString(16)
      .padStart(2, '0')
      .toUpperCase()
  )
}
