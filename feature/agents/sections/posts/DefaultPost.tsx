import {View, type StyleProp, type ViewStyle} from 'react-native'
import {Path, Rect, Svg} from '@/platform/svg'

/** Stands where a post has no picture: one of a house, over three lines of text. */
export const DefaultPost = ({style}: {style?: StyleProp<ViewStyle>}) => (
  <View aria-hidden style={style}>
    <Svg width="100%" height="100%" viewBox="0 0 328 254" preserveAspectRatio="xMidYMid slice">
      <Rect width={328} height={254} fill="#F0F0F0" />
      <Rect x={104} y={48} width={120} height={84} rx={8} fill="#FFFFFF" />
      <Path d="M132 118V92l32-24 32 24v26h-22V98h-20v20z" fill="#BFCDD4" />
      {[120, 96, 60].map((width, line) => (
        <Rect key={width} x={104} y={150 + line * 20} width={width} height={8} rx={4} fill="#D5DFE4" />
      ))}
    </Svg>
  </View>
)
