import type {StyleProp, ViewStyle} from 'react-native'
import {t} from '@/core/i18n/older/t'
import {Image} from '../../basics/image/Image'
import {Text} from '../../basics/text/Text'
import {View} from '../../basics/view/View'
import {ServerErrorImage} from '../../images/images'
import {useTheme} from '../../styles/theme'
import {dynamicStyle} from './dynamicStyle'
import {RetryButton} from './RetryButton'

interface NetworkErrorProps {
  onRetry?: () => void
  styles?: StyleProp<ViewStyle>
}

/** The device is not connected. */
export function NetworkError({onRetry, styles: style}: NetworkErrorProps) {
  const styles = useTheme().getCurrentThemeStyle(dynamicStyle)
  return (
    <View style={[styles.container, style]}>
      <Image source={ServerErrorImage} contentFit="contain" style={styles.picture} />
      <Text type={Text.types.BodyTextBigBold} style={styles.title}>
        {t('no_network_error')}
      </Text>
      <Text type={Text.types.BodyTextSmallRegular} style={styles.description}>
        {t('no_network_description')}
      </Text>
      <RetryButton onRetry={onRetry} />
    </View>
  )
}
