import {Button} from '@/design-system/button/Button'
import {failureTexts} from './failureTexts'

interface RetryButtonProps {
  onRetry?: () => void
  /** Beside rows that are there. */
  small?: boolean
}

/** The way out of every failure, wherever it shows. */
export const RetryButton = ({onRetry, small}: RetryButtonProps) => (
  <Button {...(small ? {type: 'secondary', size: 'small'} : {style: {alignSelf: 'stretch'}})} onPress={() => onRetry?.()}>
    <Button.Text>{failureTexts().retry}</Button.Text>
  </Button>
)
