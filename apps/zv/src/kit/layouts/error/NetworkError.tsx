import type {StyleProp, ViewStyle} from 'react-native'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {View} from '../../basics/view/View'

interface NetworkErrorProps {
  onRetry?: () => void
  styles?: StyleProp<ViewStyle>
}

/** The device is not connected. */
export const NetworkError = ({onRetry, styles}: NetworkErrorProps) => (
  <View style={styles}>
    <LoadFailure failure="offline" onRetry={() => onRetry?.()} />
  </View>
)
