import {Path, Svg, type SvgProps} from '@/platform/svg'

const STAR =
  'M21.96 10.77l-4.21 3.64 1.28 5.44a1.54 1.54 0 0 1-2.3 1.67l-4.73-2.91-4.74 2.91a1.54 1.54 0 0 1-2.29-1.67l1.29-5.44-4.22-3.64a1.54 1.54 0 0 1 .87-2.71l5.53-.44 2.14-5.17a1.53 1.53 0 0 1 2.84 0l2.13 5.17 5.53 .44a1.54 1.54 0 0 1 .88 2.71z'
const LEFT_HALF =
  'M12 1.5l0 17.11-4.73 2.92c-1.16 .68-2.59-.36-2.3-1.67l1.29-5.45-4.22-3.65c-1-.89-.47-2.56 .88-2.7l5.53-.45 2.12-5.15c.25-.58 .8-.95 1.43-.96z'
const LEAF =
  'M15.71 2.82a.56 .56 0 0 0-.53-.53c-5.35-.31-9.64 1.3-11.47 4.32a6.12 6.12 0 0 0-.89 3.44 7.15 7.15 0 0 0 .46 2.27 .28 .28 0 0 0 .47 .1l5.97-6.07a.56 .56 0 0 1 .8 .8l-6.53 6.63-1 .99a.58 .58 0 0 0-.04 .79 .56 .56 0 0 0 .82 .03l1.18-1.19c.99 .48 2 .74 3 .78q.12 0 .23 .01a6.11 6.11 0 0 0 3.21-.9c3.02-1.83 4.64-6.12 4.32-11.47z'

/** Takes its colour from `color`. */
export const GreyStarIconSVG = (props: SvgProps) => (
  <Svg viewBox="0 0 24 24" {...props}>
    <Path d={STAR} fill="currentColor" />
  </Svg>
)

export const HalfStarIconSVG = (props: SvgProps) => (
  <Svg viewBox="0 0 24 24" {...props}>
    <Path d={STAR} fill="#CCC" />
    <Path d={LEFT_HALF} fill="#FCB40A" />
  </Svg>
)

const leafIcon = (colour: string) => (props: SvgProps) => (
  <Svg viewBox="0 0 18 18" {...props}>
    <Path d={LEAF} fill={colour} />
  </Svg>
)

export const FullLeafIcon = leafIcon('#07A35D')
export const GreyLeafIcon = leafIcon('#84BAA2')
