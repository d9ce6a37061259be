/*
 * Builds two leaf components from one path, differing only in colour. The `viewBox` of 18 units
 * lets the leaf scale with the width and height passed in.
 */
import {Path, Svg, type SvgProps} from '@/platform/svg'

const LEAF =
  'M15.71 2.82a.56 .56 0 0 0-.53-.53c-5.35-.31-9.64 1.3-11.47 4.32a6.12 6.12 0 0 0-.89 3.44 7.15 7.15 0 0 0 .46 2.27 .28 .28 0 0 0 .47 .1l5.97-6.07a.56 .56 0 0 1 .8 .8l-6.53 6.63-1 .99a.58 .58 0 0 0-.04 .79 .56 .56 0 0 0 .82 .03l1.18-1.19c.99 .48 2 .74 3 .78q.12 0 .23 .01a6.11 6.11 0 0 0 3.21-.9c3.02-1.83 4.64-6.12 4.32-11.47z'

const leafIcon = (colour: string) => (props: SvgProps) => (
  <Svg viewBox="0 0 18 18" {...props}>
    <Path d={LEAF} fill={colour} />
  </Svg>
)

export const FullLeafIcon = leafIcon('#07A35D')
export const GreyLeafIcon = leafIcon('#84BAA2')
