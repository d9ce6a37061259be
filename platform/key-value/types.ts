/** Texts by key, read and written at once; kept when the app closes. */
export interface Texts {
  get(key: string): string | undefined
  set(key: string, value: string): void
  delete(key: string): void
  keys(): string[]
  /** Tells every key that another tab of the browser changes. */
  followOtherTabs?(tell: (key: string) => void): void
}
