import {View} from 'react-native'
import {Surface} from '@/design-system/surface/Surface'

/** Holds the place of a comparison and its graph. */
export const InsightsToCome = () => (
  <View role="progressbar">
    <Surface aria-hidden backgroundColor="fill/neutral/primary" borderRadius="medium" style={{height: 260}} />
  </View>
)
