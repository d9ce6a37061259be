/*
 * Draws one leaf in a square of `size`, or nothing for a type that has no drawing.
 */
import {FullLeafIcon, GreyLeafIcon} from './drawings'

interface LeafIconProps {
  type: 'full' | 'grey'
  size?: number
}

const drawings = {full: FullLeafIcon, grey: GreyLeafIcon}

/** One leaf of a rating. */
export function LeafIcon({type, size = 50}: LeafIconProps) {
  const Leaf = drawings[type]
  return Leaf ? <Leaf width={size} height={size} /> : null
}
