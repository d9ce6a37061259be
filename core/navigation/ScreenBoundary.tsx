import {useNavigation} from '@react-navigation/native'
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {ErrorBoundary} from '@/core/result-views/ErrorBoundary'
import {failureReason} from '@/core/result-views/failureReason'
import {failureTexts} from '@/core/result-views/failureTexts'
import {ResultFailure} from '@/core/result-views/ResultFailure'
import {Button} from '@/design-system/button/Button'

interface ScreenBoundaryProps {
  onRetry(): void
  children: ReactNode
}

/** A screen that fails, or whose code can't be fetched, leaves the rest of the app usable. */
export function ScreenBoundary({onRetry, children}: ScreenBoundaryProps) {
  const navigation = useNavigation()
  const texts = failureTexts()
  return (
    <ErrorBoundary
      fallback={({error, reset}) => (
        <View style={styles.page}>
          <ResultFailure
            exception={error}
            reason={failureReason(error, () => texts.notLoaded)}
            retry={() => {
              onRetry()
              reset()
            }}
          />
          {navigation.canGoBack() && (
            <Button type="tertiary" onPress={() => navigation.goBack()}>
              <Button.Text>{texts.back}</Button.Text>
            </Button>
          )}
        </View>
      )}
    >
      {children}
    </ErrorBoundary>
  )
}

const styles = StyleSheet.create({page: {flex: 1, paddingBottom: 24}})
