import {t} from '@/core/i18n/older/t'
import {Button} from '@/design-system/button/Button'

interface RetryButtonProps {
  onRetry?: () => void
  /** Beside rows that are there. */
  small?: boolean
}

/** The way out of every failure, wherever it shows. */
export const RetryButton = ({onRetry, small}: RetryButtonProps) => (
  <Button {...(small ? {type: 'secondary', size: 'small'} : {style: {alignSelf: 'stretch'}})} onPress={() => onRetry?.()}>
    <Button.Text>{t('retry')}</Button.Text>
  </Button>
)
