import {memo} from 'react'
import {Path, Svg, type SvgProps} from '@/platform/svg'

/** The body of a map pin; what it marks is drawn over it. */
export const SvgMapPinBase = memo((props: SvgProps) => (
  <Svg width={38} height={40} viewBox="0 0 38 40" fill="#1C1F22" {...props}>
    <Path
      d="M19 1.5a16.5 16.5 0 0 1 5.2 32.15L19 38.5l-5.2-4.85A16.5 16.5 0 0 1 19 1.5z"
      stroke="#fff"
      strokeWidth={2}
      strokeLinejoin="round"
    />
  </Svg>
))
