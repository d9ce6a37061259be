export interface PagerEvents {
  onMove: (offset: number) => void
  /** The list has come to rest. */
  onSettle: (offset: number) => void
  onDrag: () => void
}
