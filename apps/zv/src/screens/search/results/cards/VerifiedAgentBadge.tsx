/*
 * Draws a shield with a white tick, coloured by a gradient from left to right, at the size asked
 * for.
 */
import {Defs, LinearGradient, Path, Stop, Svg} from '@/platform/svg'

export function VerifiedAgentBadge({width = 24, height = 24}: {width?: number; height?: number}) {
  // The paths lie on a 24 by 24 grid that viewBox scales, so a width of 14 needs no new paths.
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24">
      <Defs>
        <LinearGradient id="verified-agent" x1="0" y1="0" x2="1" y2="0">
          <Stop offset="0" stopColor="#0071EA" />
          <Stop offset="1" stopColor="#144386" />
        </LinearGradient>
      </Defs>
      <Path d="M12 1.5 3.5 4.6v6.2c0 5.4 3.6 9.8 8.5 11.7 4.9-1.9 8.5-6.3 8.5-11.7V4.6z" fill="url(#verified-agent)" />
      <Path d="m7.5 12 3 3 6-6" stroke="#FFFFFF" strokeWidth={2.4} fill="none" />
    </Svg>
  )
}
