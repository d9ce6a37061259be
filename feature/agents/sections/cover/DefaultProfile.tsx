import {View, type StyleProp, type ViewStyle} from 'react-native'
import {Path, Rect, Svg} from '@/platform/svg'

/** Stands where an agent shows nothing of their own: a quiet row of houses. */
export const DefaultProfile = ({style}: {style?: StyleProp<ViewStyle>}) => (
  <View aria-hidden style={style}>
    <Svg width="100%" height="100%" viewBox="0 0 376 266" preserveAspectRatio="xMidYMax slice">
      <Rect width={376} height={266} fill="#E8EEF1" />
      <Path d="M0 196h30v-74h46v52h28V86h52v110h24v-58h44v58h20v-96h40v66h36v-42h56v266H0z" fill="#D5DFE4" />
      <Path d="M0 232l44-34 44 34v-12l52-40 52 40v18l40-30 42 30v-14l50-38 52 38v42H0z" fill="#BFCDD4" />
    </Svg>
  </View>
)
