/*
 * Paints three layers in order: the badge, a disc over it, and the tick on top. `fill` colours
 * both badge and tick, `fillSecondary` the disc.
 */
import {memo} from 'react'
import {Circle, Path, Svg, type SvgProps} from '@/platform/svg'

/**
 * Twelve arcs whose ends lie 15.6 from the centre (17.5, 17.5), which the disc shares.
 */
const BADGE =
  'M33.1 17.5a4.52 4.52 0 0 1-2.09 7.8 4.52 4.52 0 0 1-5.71 5.71 4.52 4.52 0 0 1-7.8 2.09 4.52 4.52 0 0 1-7.8-2.09 4.52 4.52 0 0 1-5.71-5.71 4.52 4.52 0 0 1-2.09-7.8 4.52 4.52 0 0 1 2.09-7.8 4.52 4.52 0 0 1 5.71-5.71 4.52 4.52 0 0 1 7.8-2.09 4.52 4.52 0 0 1 7.8 2.09 4.52 4.52 0 0 1 5.71 5.71 4.52 4.52 0 0 1 2.09 7.8z'

/** A scalloped badge that holds a tick. */
export const CheckWrappedInStar = memo(({fillSecondary = '#E5FFFF', ...props}: SvgProps & {fillSecondary?: string}) => {
  const {fill = '#009194'} = props
  return (
    <Svg width={35} height={35} {...props}>
      <Path d={BADGE} fill={fill} />
      <Circle cx={17.5} cy={17.5} r={10} fill={fillSecondary} />
      <Path d="M13 17.8l3.1 3.1 6.2-6.2" fill="none" stroke={fill} strokeWidth={2.2} strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
  )
})
