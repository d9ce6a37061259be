import type {ReactNode} from 'react'

export interface ZoomProps {
  /** The place that the picture has. */
  width: number
  height: number
  /** The shape of the picture, which stands whole in the middle: nobody looks for more in the room beside it. */
  aspectRatio: number
  /** Out of sight it shrinks again. */
  isInSight: boolean
  /** Phones only: a pager around it has to stand still meanwhile. In browsers the picture moves to its edge first, and then the pager. */
  onZoom: (isZoomed: boolean) => void
  /** Fills its place. */
  children: ReactNode
}
