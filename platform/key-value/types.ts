/** Texts by key, read and written at once; kept when the app closes. */
export interface Texts {
  get(key: string): string | undefined
  set(key: string, value: string): void
  delete(key: string): void
}
