/*
 * Paints a dark rounded square, a white speech bubble and dark letters, in that order, since each
 * layer covers the one before. Each shape sets its own colours, so a caller's `fill` has no
 * effect.
 */
import {memo} from 'react'
import {Path, Rect, Svg, type SvgProps} from '@/platform/svg'

const BUBBLE =
  'M11.28 19.4l.14-.9c.07-.31 .11-.76-.15-1.01-.43-.4-1.19-.35-1.73-.49-.78-.22-1.52-.54-2.18-.99-1.51-1.01-2.61-2.66-2.6-4.53 .02-4.53 5.33-6.53 9.14-5.68 2.06 .46 4.05 1.74 4.9 3.75 .51 1.19 .48 2.56 .17 3.81-.15 .64-.38 1.33-.75 1.87-.83 1.23-2.11 2.19-3.3 3.06-.58 .41-1.17 .81-1.79 1.18-.43 .25-.89 .56-1.37 .71-.56 .16-.56-.39-.48-.78z'
/**
 * Open lines that are stroked, not filled; the E takes two of them, the last being its middle bar.
 */
const LETTERS = 'M7.68 9.89v2.92h1.39M10.45 9.89v2.92M12.53 12.81v-2.92l1.95 2.92v-2.92M17.06 9.89h-1.39v2.92h1.39M15.67 11.35h1.25'

/** The LINE mark in one colour. */
export const LineIcon = memo((props: SvgProps) => (
  <Svg width={24} height={24} {...props}>
    <Rect x={1.5} y={1.5} width={21} height={21} rx={5.25} fill="#0D1011" />
    <Path d={BUBBLE} fill="#fff" />
    <Path d={LETTERS} fill="none" stroke="#0D1011" strokeWidth={0.84} strokeLinecap="round" strokeLinejoin="round" />
  </Svg>
))
