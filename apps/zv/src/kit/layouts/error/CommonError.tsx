import type {ReactNode} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import {t} from '@/core/i18n/older/t'
import {Button} from '../../controls/buttons/vandra-button/Button'
import {EmptyPage} from '../../display/empty-state/EmptyPage'
import {ErrorState} from '../../display/error-state/ErrorState'
import {ErrorState as ErrorPicture} from '../../images/images'
import {useTheme} from '../../styles/theme'
import {dynamicStyle} from './dynamicStyle'
import {RetryButton} from './RetryButton'

interface CommonErrorProps {
  onRetry?: () => void
  styles?: StyleProp<ViewStyle>
  /** The text in the older design. */
  message?: string
  /** Both only in the new design. */
  id?: string
  children?: ReactNode
  newDesign?: boolean
}

/** Something went wrong; the user may try again. */
export function CommonError({
  onRetry,
  styles: style,
  message = t('common_error_message'),
  newDesign = false,
  id,
  children,
}: CommonErrorProps) {
  const styles = useTheme().getCurrentThemeStyle(dynamicStyle)
  if (newDesign) {
    return (
      <ErrorState id={id} style={[styles.centred, style]}>
        <ErrorState.Illustration imageSource={ErrorPicture} />
        <ErrorState.Content text={t('general_error_message')} style={styles.spaced}>
          <Button type="secondary" style={styles.spaced} onPress={() => onRetry?.()}>
            <Button.Text>{t('refresh')}</Button.Text>
          </Button>
          {children}
        </ErrorState.Content>
      </ErrorState>
    )
  }
  return (
    <EmptyPage imageSource={ErrorPicture} title={t('common_error_title')} body={message} style={style}>
      <RetryButton onRetry={onRetry} />
    </EmptyPage>
  )
}
