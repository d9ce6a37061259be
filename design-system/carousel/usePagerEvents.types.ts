export interface PagerEvents {
  onMove: (offset: number) => void
  /** The list has come to rest. */
  onSettle: (offset: number) => void
  onDrag: () => void
  /** Called in browsers only: phones report rest at once, so that nobody touches a page that is still to move. */
  onTouch: () => void
}
