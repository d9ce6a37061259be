/** How far a list or a row of pages is scrolled. What moves along with it follows the platform's own kind of this. */
export interface ScrollPosition {
  readonly value: number
  set(offset: number): void
}
