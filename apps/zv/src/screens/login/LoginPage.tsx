import type {ReactNode} from 'react'
import {ScrollView, StyleSheet} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {NoticeRoom} from '@/core/form/NoticeRoom'
import type {TextKey} from '@/core/i18n/older/TextKey'
import type {FailureKind} from '@/core/loading/failureKindOf'
import {RetryButton} from '@/core/result-views/RetryButton'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Banner} from '@zv/kit/display/banner/Banner'

interface LoginPageProps {
  /** What to do here. */
  instruction: ReactNode
  /** Why the services could not do what was asked of them. */
  failure?: FailureKind
  isSending?: boolean
  /** What that was, unless the login. */
  failedText?: TextKey
  /** Where no button of the page does it. */
  onRetry?: () => void
  children: ReactNode
}

/** What the screens of the login have in common. Everything stays in reach while the keyboard is up. */
export function LoginPage({instruction, failure, isSending = false, failedText = 'internal_error', onRetry, children}: LoginPageProps) {
  const {t} = useLocale()
  const {bottom} = useSafeAreaInsets()
  const {loginPageLabel} = useAutomationTest().loginScreen
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="interactive"
      contentContainerStyle={[styles.content, {paddingBottom: bottom + 24}]}
    >
      {typeof instruction === 'string' ? (
        <Text typography="body/m" {...injectViewId(loginPageLabel)}>
          {instruction}
        </Text>
      ) : (
        instruction
      )}
      <NoticeRoom isSending={isSending}>
        {failure ? (
          <Banner title={t(failure === 'offline' ? 'no_network_description' : failedText)}>
            {onRetry ? <RetryButton small onRetry={onRetry} /> : null}
          </Banner>
        ) : null}
      </NoticeRoom>
      {children}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  content: {flexGrow: 1, gap: 24, paddingTop: 16, paddingHorizontal: 16},
})
