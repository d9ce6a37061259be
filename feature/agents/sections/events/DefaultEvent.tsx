import {View, type StyleProp, type ViewStyle} from 'react-native'
import {Circle, Path, Rect, Svg} from '@/platform/svg'

/** Stands where an event has no picture: a leaf of a calendar. */
export const DefaultEvent = ({style}: {style?: StyleProp<ViewStyle>}) => (
  <View aria-hidden style={style}>
    <Svg width="100%" height="100%" viewBox="0 0 208 156" preserveAspectRatio="xMidYMid slice">
      <Rect width={208} height={156} fill="#E8EEF1" />
      <Rect x={64} y={38} width={80} height={80} rx={8} fill="#FFFFFF" />
      <Path d="M64 46a8 8 0 0 1 8-8h64a8 8 0 0 1 8 8v14H64z" fill="#BFCDD4" />
      {[82, 104, 126].map(x => [78, 98].map(y => <Circle key={`${x} ${y}`} cx={x} cy={y} r={5} fill="#D5DFE4" />))}
    </Svg>
  </View>
)
