import {StyleSheet} from 'react-native'
import type {FailedProps} from '@/core/loading/Loaded'
import {FailureColumn} from '@/core/result-views/FailureColumn'
import {failureTexts} from '@/core/result-views/failureTexts'
import {Button} from '@/design-system/button/Button'
import {LiveView} from '@/design-system/internal/Live'
import {Text} from '@/design-system/text/Text'

/** Stands in place of what could not be loaded. */
export function LoadFailure({failure, onRetry, isRow}: FailedProps) {
  const texts = failureTexts()
  const reason = failure === 'offline' ? texts.connection : texts.notLoaded
  const retry = (
    <Button size={isRow ? 'small' : undefined} onPress={onRetry} style={isRow ? undefined : styles.wide}>
      <Button.Text>{texts.retry}</Button.Text>
    </Button>
  )
  if (!isRow) return <FailureColumn reason={reason}>{retry}</FailureColumn>
  return (
    <LiveView role="alert" style={styles.row}>
      <Text typography="body/xs" style={styles.text}>
        {reason}
      </Text>
      {retry}
    </LiveView>
  )
}

const styles = StyleSheet.create({
  wide: {alignSelf: 'stretch'},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16},
  text: {flex: 1},
})
