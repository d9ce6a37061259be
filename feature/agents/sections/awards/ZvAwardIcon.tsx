import {Circle, Defs, LinearGradient, Path, Stop, Svg} from '@/platform/svg'

/** A medal with a house on it. */
export const ZvAwardIcon = () => (
  <Svg width={64} height={64} viewBox="0 0 64 64">
    <Defs>
      <LinearGradient id="award-disc" x1="0" y1="0" x2="0" y2="1">
        <Stop offset="0" stopColor="#FFFFFF" />
        <Stop offset="1" stopColor="#E6E6E6" />
      </LinearGradient>
      <LinearGradient id="award-ring" x1="0" y1="0" x2="1" y2="1">
        <Stop offset="0" stopColor="#D7120B" />
        <Stop offset="1" stopColor="#FF8A3D" />
      </LinearGradient>
    </Defs>
    <Circle cx={32} cy={32} r={31} fill="url(#award-disc)" />
    <Circle cx={32} cy={32} r={26} fill="none" stroke="url(#award-ring)" strokeWidth={2} />
    <Path d="M32 18l14 12v16H36V36h-8v10H18V30z" fill="url(#award-ring)" />
  </Svg>
)
