import {memo} from 'react'
import {Path, Svg, type SvgProps} from '@/platform/svg'

export type IconProps = Pick<SvgProps, 'width' | 'height' | 'fill' | 'id' | 'testID' | 'style'>

/** One picture on a grid of 24, painted in `fill`. */
export const createIcon = (path: string) =>
  memo((props: IconProps) => (
    <Svg width={24} height={24} viewBox="0 0 24 24" {...props}>
      <Path d={path} />
    </Svg>
  ))
