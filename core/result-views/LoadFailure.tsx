import {StyleSheet} from 'react-native'
import {login} from '@/core/account/login'
import {sharedId} from '@/core/automation/sharedId'
import type {FailedProps} from '@/core/loading/Loaded'
import {LiveView} from '@/design-system/internal/Live'
import {Text} from '@/design-system/text/Text'
import {appLanguage} from '@/platform/app-language'
import {FailureColumn} from './FailureColumn'
import {failureTexts} from './failureTexts'
import {RetryButton} from './RetryButton'

const texts = {
  en: {
    unconnected: 'No internet connection',
    offline: 'Please check your connection and try again.',
    refused: 'Please log in to see this.',
    forbidden: 'This account can’t see this.',
    gone: 'This is no longer available.',
  },
  th: {
    unconnected: 'ไม่มีการเชื่อมต่ออินเทอร์เน็ต',
    offline: 'โปรดตรวจสอบการเชื่อมต่อแล้วลองอีกครั้ง',
    refused: 'โปรดเข้าสู่ระบบก่อน',
    forbidden: 'บัญชีนี้ไม่มีสิทธิ์ดูข้อมูลนี้',
    gone: 'ข้อมูลนี้ไม่มีแล้ว',
  },
}

interface LoadFailureProps extends FailedProps {
  /** Hears whether it is tried by itself, since there is a connection again. */
  onRetry: (isByItself?: boolean) => void
  testIDs?: {picture?: string; title?: string; reason?: string; retry?: string}
}

/** Stands in place of what could not be loaded. */
export function LoadFailure({failure, onRetry, isRow, testIDs}: LoadFailureProps) {
  const words = texts[appLanguage.current]
  const isOffline = failure === 'offline'
  const title = isOffline ? words.unconnected : undefined
  const isGuest = !login.tokens()
  // Who is signed in is taken for a guest while their login can't be renewed.
  const isUnknown = failure === 'failed' || (failure === 'refused' && !isGuest)
  const reason = isUnknown ? failureTexts().notLoaded : words[failure === 'forbidden' && isGuest ? 'refused' : failure]
  if (!isRow) {
    return (
      <FailureColumn title={title} reason={reason} testIDs={testIDs}>
        <RetryButton isOffline={isOffline} onRetry={onRetry} testID={testIDs?.retry} />
      </FailureColumn>
    )
  }
  return (
    <LiveView role="alert" style={styles.row}>
      <Text typography="body/xs" style={styles.text} {...sharedId(testIDs?.reason)}>
        {title ?? reason}
      </Text>
      <RetryButton small isOffline={isOffline} onRetry={onRetry} testID={testIDs?.retry} />
    </LiveView>
  )
}

/** The same among other things, where the rest of the screen is there. */
export const FailureRow = (props: FailedProps) => <LoadFailure {...props} isRow />

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16},
  text: {flex: 1},
})
