import type {StyleProp, ViewStyle} from 'react-native'
import {t} from '@/core/i18n/older/t'
import {EmptyPage} from '../../display/empty-state/EmptyPage'
import {ServerErrorImage} from '../../images/images'
import {RetryButton} from './RetryButton'

interface NetworkErrorProps {
  onRetry?: () => void
  styles?: StyleProp<ViewStyle>
}

/** The device is not connected. */
export const NetworkError = ({onRetry, styles}: NetworkErrorProps) => (
  <EmptyPage imageSource={ServerErrorImage} title={t('no_network_error')} body={t('no_network_description')} style={styles}>
    <RetryButton onRetry={onRetry} />
  </EmptyPage>
)
