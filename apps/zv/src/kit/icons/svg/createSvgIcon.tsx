import {memo} from 'react'
import {Path, Svg, type SvgProps} from '@/platform/svg'

export interface SvgIconLook {
  width?: number
  height?: number
  fill?: string
  /** A colour that the caller's `fill` does not replace. */
  fixed?: string
  /** The drawing follows the size that it is given. The others keep theirs: a larger size only adds space. */
  scales?: boolean
}

export const createSvgIcon = (path: string, {width = 24, height = 24, fill = '#0D1011', fixed, scales}: SvgIconLook) =>
  memo((props: SvgProps) => (
    <Svg width={width} height={height} viewBox={scales ? `0 0 ${width} ${height}` : undefined} fill={fill} {...props}>
      <Path d={path} {...(fixed && {fill: fixed})} />
    </Svg>
  ))
