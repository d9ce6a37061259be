import {observer} from 'mobx-react-lite'
import {useEffect, useState} from 'react'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {OtpVerificationType} from '@/core/constants/account'
import {Form} from '@/core/form/Form'
import {isEmailValid} from '@/core/text/validation'
import {Button} from '@/design-system/button/Button'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {TextField} from '@zv/kit/controls/text/TextField'
import type {LoginParams} from '@zv/navigation/RouteParams'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {LoginPage} from './LoginPage'

declare module '@zv/base/routes/routes' {
  interface RouteParams {
    LOGIN: LoginParams
  }
}

/** Where everybody signs in or signs up: the address tells how to go on. */
export const LoginScreen = observer(function LoginScreen({route: {params}, navigation}: ScreenProps<'LOGIN'>) {
  const {t} = useLocale()
  const {trackLogin} = useAnalytics()
  const {userManagementRepository} = useStore()
  const {loginScreen} = useAutomationTest()
  const {productSource} = params

  useEffect(() => trackLogin({eventAction: 'ViewSignInRegistration', productSource}), [trackLogin, productSource])

  const [form] = useState(
    () =>
      new Form({
        values: {email: ''},
        check: () => ({}),
        async send({email}, refuse) {
          const address = email.trim()
          if (!isEmailValid(address)) return refuse({email: t('error_invalid_email_login')})
          trackLogin({eventAction: 'ClickSignInRegistrationSubmitAttempt', productSource})
          const answer = await userManagementRepository.checkUserByEmail(address)
          if (!answer.isSuccessful) return answer
          const {exists, userStatus} = answer.data
          if (userStatus === 'Deleted') return refuse({email: t('login_inactive_account_error')})
          if (!navigation.isFocused()) return
          const verificationType = exists ? OtpVerificationType.Login : OtpVerificationType.SignUp
          navigation.navigate(ROUTES.OTP_SCREEN, {...params, targetAccount: address, verificationType})
        },
      }),
  )
  const {failure} = form

  return (
    <LoginPage
      instruction={params.title ?? t('login_sign_up_description')}
      failure={failure && t(failure === 'offline' ? 'no_network_description' : 'internal_error')}
    >
      <TextField
        label={t('email_address')}
        placeholder={t('email_address')}
        autoFocus
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="email"
        keyboardType="email-address"
        id={loginScreen.emailTextBox}
        {...form.text('email')}
      />
      <Button
        disabled={!form.values.email.trim() || Boolean(form.errorOf('email'))}
        loading={form.isSending}
        onPress={form.submit}
        {...injectViewId(loginScreen.continueBtn)}
      >
        <Button.Text>{t('continue')}</Button.Text>
      </Button>
    </LoginPage>
  )
})
