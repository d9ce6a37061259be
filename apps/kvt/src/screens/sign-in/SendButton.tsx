import {observer} from 'mobx-react-lite'
import {useLayoutEffect} from 'react'
import {View} from 'react-native'
import type {Form} from '@/core/form/Form'
import type {FailureKind} from '@/core/loading/failureKindOf'
import {focusOnArrival} from '@/core/navigation/focusOnArrival'
import {Button} from '@/design-system/button/Button'
import {Text} from '@/design-system/text/Text'
import {t} from './texts'

/** Why a form could not be sent, where that is no matter of a field. */
export const SendFailure = ({failure}: {failure?: FailureKind}) =>
  failure ? (
    <Text role="alert" typography="body/xs" color="text/error/primary">
      {t(failure === 'offline' ? 'error_no_connection' : 'error_continuation_unknown_title')}
    </Text>
  ) : null

interface SendButtonProps {
  form: Form<any>
  title: string
  /** There is nothing to type: the keyboard stays away. */
  isFilledIn?: boolean
  /** Nothing brings back what it takes away. */
  isDestructive?: boolean
  /** In place of sending it at once. */
  onPress?: () => void
}

/** Sends a form, and says below it why that has failed. Whoever opens the page can type at once. */
export const SendButton = observer(function SendButton({
  form,
  title,
  isFilledIn = false,
  isDestructive = false,
  onPress = () => void form.submit(),
}: SendButtonProps) {
  useLayoutEffect(() => (isFilledIn ? undefined : focusOnArrival({current: form})), [form, isFilledIn])
  return (
    <View style={{gap: 12}}>
      <Button appearance={isDestructive ? 'destructive' : 'brand'} loading={form.isSending} onPress={onPress}>
        <Button.Text>{title}</Button.Text>
      </Button>
      <SendFailure failure={form.failure} />
    </View>
  )
})
