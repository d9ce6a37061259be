/** What lies below the status bar. */
export interface Ground {
  color: string
  /** White can be read on it. */
  isDark: boolean
}
