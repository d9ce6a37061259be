import {memo} from 'react'
import {useVandra} from '@/design-system/theme/useVandra'
import {Path, Svg, type SvgProps} from '@/platform/svg'

/** An icon whose own colour comes from the theme; the drawing scales. */
export const createThemedIcon = (path: string, token: Parameters<ReturnType<typeof useVandra>['color']>[0]) =>
  memo((props: SvgProps) => {
    const {color} = useVandra()
    return (
      <Svg width={24} height={24} viewBox="0 0 24 24" fill={color(token)} {...props}>
        <Path d={path} />
      </Svg>
    )
  })
