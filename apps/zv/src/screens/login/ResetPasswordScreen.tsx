/*
 * Takes an e-mail address, prefilled from the route, and asks the repository to reset its
 * password. The form's send function judges the address, makes the call, and on success shows a
 * toast and goes back. A bad address is refused on the field itself, while other failures return
 * to the form and reach LoginPage.
 */
import {observer} from 'mobx-react-lite'
import {useLayoutEffect, useState} from 'react'
import {Form} from '@/core/form/Form'
import {focusOnArrival} from '@/core/navigation/focusOnArrival'
import {isEmailValid} from '@/core/text/validation'
import {Button} from '@/design-system/button/Button'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {EmailField} from './EmailField'
import {formatAuthErrorMessage} from './formatAuthErrorMessage'
import {LoginPage} from './LoginPage'

declare module '@zv/base/routes/routes' {
  interface RouteParams {
    RESET_PASSWORD_SCREEN: {email: string}
  }
}

/**
 * These statuses are blamed on the address and shown like a malformed one. A 500 is not among
 * them, so it goes back as a general failure.
 */
const REFUSED: unknown[] = [400, 401, 403, 404, 422]

export const ResetPasswordScreen = observer(function ResetPasswordScreen({
  route: {params},
  navigation,
}: ScreenProps<'RESET_PASSWORD_SCREEN'>) {
  const {t} = useLocale()
  const {userManagementRepository} = useStore()

  // The initializer runs once, so the same form, with what was typed, survives every render.
  const [form] = useState(
    () =>
      new Form({
        values: {email: params.email},
        check: () => ({}),
        async send(values, refuse) {
          const email = values.email.trim()
          const wrong = {email: formatAuthErrorMessage('invalid_email', t)}
          if (!isEmailValid(email)) return refuse(wrong)
          const answer = await userManagementRepository.resetPassword(email)
          if (!answer.isSuccessful && REFUSED.includes(answer.data.status)) return refuse(wrong)
          // After a success the user may have left already, and going back would then close
          // another page.
          if (!answer.isSuccessful || !navigation.isFocused()) return answer
          Toast.show({props: {message: t('reset_password_success')}})
          navigation.goBack()
        },
      }),
  )
  useLayoutEffect(() => focusOnArrival({current: form}), [form])

  return (
    <LoginPage
      instruction={t('reset_password_description')}
      failure={form.failure}
      isSending={form.isSending}
      failedText="error_reset_password"
    >
      <EmailField {...form.text('email')} />
      <Button disabled={!form.values.email.trim()} loading={form.isSending} onPress={form.submit}>
        <Button.Text>{t('reset_password_cta')}</Button.Text>
      </Button>
    </LoginPage>
  )
})
