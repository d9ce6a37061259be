/*
 * Signs in with a password for the address that came with the route. The form sends both to the
 * service; a good answer is stored, tracked and followed by leaving the login, in that order. A
 * wrong password is refused at its field, while other failures go back to the form as they are.
 * Two more buttons lead to resetting the password or to a one-time code instead.
 */
import {observer} from 'mobx-react-lite'
import {useLayoutEffect, useState} from 'react'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {Form} from '@/core/form/Form'
import {focusOnArrival} from '@/core/navigation/focusOnArrival'
import {Button} from '@/design-system/button/Button'
import {MarkedText} from '@/design-system/text/MarkedText'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {DividerWithText} from '@zv/kit/display/dividers/DividerWithText'
import type {LoginParams} from '@zv/navigation/RouteParams'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {formatAuthErrorMessage} from './formatAuthErrorMessage'
import {LoginPage} from './LoginPage'
import {PasswordField} from './PasswordField'
import {useLeaveLogin} from './useLeaveLogin'
import {useLoginEvents} from './useLoginEvents'

declare module '@zv/base/routes/routes' {
  interface RouteParams {
    LOGIN_WITH_PASSWORD_SCREEN: LoginParams & {email: string}
  }
}

/**
 * Statuses that are read as a wrong password. A 503, for one, is not among them and does not blame
 * what was typed.
 */
const REFUSED: unknown[] = [400, 401, 403]

export const LoginWithPasswordScreen = observer(function LoginWithPasswordScreen({
  route: {params},
  navigation,
}: ScreenProps<'LOGIN_WITH_PASSWORD_SCREEN'>) {
  const {email} = params
  const {t} = useLocale()
  const {authModel, userManagementRepository} = useStore()
  const {loginScreen} = useAutomationTest()
  const track = useLoginEvents(params, {cancel: 'LoginCancelAttempt'})
  const leave = useLeaveLogin(params)

  const [form] = useState(
    () =>
      new Form({
        values: {password: ''},
        check: () => ({}),
        async send({password}, refuse) {
          track('LoginSubmitAttempt', 'Password')
          // Sent as typed, spaces included; only the button looks at the trimmed text, to stay
          // disabled while there is nothing but blanks.
          const answer = await userManagementRepository.loginPassword(email, password)
          // Other failures say nothing about the password.
          if (!answer.isSuccessful && REFUSED.includes(answer.data.status))
            return refuse({password: formatAuthErrorMessage('incorrect_password', t)})
          // A good answer that comes after people have left the page is handed back too, before
          // any token is stored, so it signs nobody in.
          if (!answer.isSuccessful || !navigation.isFocused()) return answer
          authModel.setAuthData(answer.data)
          track('LoginSuccessful', 'Password')
          leave('password')
        },
      }),
  )
  useLayoutEffect(() => focusOnArrival({current: form}), [form])

  // The instruction is an element here, so LoginPage shows it as it is, without the text style and
  // test id that it gives to a string.
  return (
    <LoginPage
      instruction={
        <MarkedText typography="body/m" marked={{typography: 'label/m'}}>
          {t('login_with_password_description', {email})}
        </MarkedText>
      }
      failure={form.failure}
      isSending={form.isSending}
    >
      <PasswordField {...form.text('password')} />
      <Button
        disabled={!form.values.password.trim()}
        loading={form.isSending}
        onPress={form.submit}
        {...injectViewId(loginScreen.loginBtn)}
      >
        <Button.Text>{t('login')}</Button.Text>
      </Button>
      <Button
        type="tertiary"
        onPress={() => navigation.navigate(ROUTES.RESET_PASSWORD_SCREEN, {email})}
        {...injectViewId(loginScreen.forgotPasswordLink)}
      >
        <Button.Text>{t('forgot_password')}</Button.Text>
      </Button>
      <DividerWithText text={t('or')} />
      <Button
        type="secondary"
        onPress={() => navigation.navigate(ROUTES.OTP_SCREEN, {...params, targetAccount: email})}
        {...injectViewId(loginScreen.loginWithOtpBtn)}
      >
        <Button.Text>{t('login_otp_title')}</Button.Text>
      </Button>
    </LoginPage>
  )
})
