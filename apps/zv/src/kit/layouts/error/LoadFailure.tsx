import {login} from '@/core/account/login'
import {t} from '@/core/i18n/older/t'
import type {FailedProps} from '@/core/loading/Loaded'
import {LiveView} from '@/design-system/internal/Live'
import {Text} from '../../basics/text/Text'
import {useTheme} from '../../styles/theme'
import {CommonError} from './CommonError'
import {dynamicStyle} from './dynamicStyle'
import {NetworkError} from './NetworkError'
import {RetryButton} from './RetryButton'

const messages = {
  offline: 'no_network_error',
  refused: 'refused_message',
  gone: 'gone_message',
  failed: 'common_error_message',
} as const

/** Stands in place of what could not be loaded. */
export function LoadFailure({failure, onRetry, isRow}: FailedProps) {
  const {row} = useTheme().getCurrentThemeStyle(dynamicStyle)
  const isForbidden = failure === 'refused' && login.tokens() !== undefined
  const message = t(isForbidden ? 'no_access_message' : messages[failure])
  if (!isRow) return failure === 'offline' ? <NetworkError onRetry={onRetry} /> : <CommonError message={message} onRetry={onRetry} />
  return (
    <LiveView role="alert" style={row}>
      <Text>{message}</Text>
      <RetryButton small onRetry={onRetry} />
    </LiveView>
  )
}
