const LETTER = 6
const GAP = 8

/** Whether a dialog's buttons may stand side by side, by an estimate of their widths. */
export function fitsInRow(titles: readonly string[], windowWidth: number) {
  const letters = titles.reduce((sum, title) => sum + title.length, 0)
  return letters * LETTER + (titles.length - 1) * GAP < windowWidth * 0.4
}
