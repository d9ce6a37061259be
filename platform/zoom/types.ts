import type {ReactNode} from 'react'

export interface ZoomProps {
  /** The place that the picture has. */
  width: number
  height: number
  /** The shape of the picture, which stands whole in the middle: nobody looks for more in the room beside it. */
  aspectRatio: number
  /** A picture that goes out of sight shrinks again. */
  isInSight: boolean
  /** Told on phones, where a pager around it has to stand still meanwhile. In browsers the picture moves to its edge first, then the pager. */
  onZoom: (isZoomed: boolean) => void
  /** Told of a single tap, once it is sure that no second one follows. */
  onTap?: () => void
  /** Fills its place. */
  children: ReactNode
}
