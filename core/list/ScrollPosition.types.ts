/** How far the result list is scrolled. What moves along with it follows the platform's own kind of this. */
export interface ScrollPosition {
  set(offset: number): void
}
