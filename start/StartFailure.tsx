/*
 * Shows a failure page with a way to retry, for an error that may be of any type.
 */
import {useLayoutEffect} from 'react'
import {ScrollView, StyleSheet} from 'react-native'
import {failureReason} from '@/core/result-views/failureReason'
import {ResultFailure} from '@/core/result-views/ResultFailure'
import {hideLaunchImage} from '@/platform/launch-image'

/** What the user sees when the app could not start, or broke down altogether. */
export function StartFailure({error, retry}: {error: unknown; retry: () => void}) {
  // A start that fails early may still have the launch image up, which would cover this page and
  // its retry button.
  useLayoutEffect(hideLaunchImage, [])
  const reason = failureReason(error, exception => (exception instanceof Error ? exception.message : undefined))
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <ResultFailure exception={error} reason={reason} retry={retry} />
    </ScrollView>
  )
}

const styles = StyleSheet.create({page: {flexGrow: 1, justifyContent: 'center'}})
