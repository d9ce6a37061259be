/*
 * Asks for an e-mail address and sends people on to the page that fits it: password, sign-up or
 * one-time code. The form calls `send`, which checks the address, asks the service about it and
 * then refuses it at the field, hands back the failed answer or navigates. What the screen was
 * opened with travels along, except the title. A social login works beside the form and shares the
 * page's failure and sending state.
 */
import {observer} from 'mobx-react-lite'
import {useEffect, useLayoutEffect, useState} from 'react'
import {useReasonForLogin} from '@/core/account/endedLogin'
import {OtpVerificationType} from '@/core/account/oneTimeCode'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {Form} from '@/core/form/Form'
import {focusOnArrival} from '@/core/navigation/focusOnArrival'
import {captureException} from '@/core/report/captureException'
import {isEmailValid} from '@/core/text/validation'
import {Button} from '@/design-system/button/Button'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import type {LoginParams} from '@zv/navigation/RouteParams'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {usePreload} from '@zv/navigation/usePreload'
import {Agreement} from './Agreement'
import {EmailField} from './EmailField'
import {formatAuthErrorMessage} from './formatAuthErrorMessage'
import {loginMembers} from './loginMembers'
import {LoginPage} from './LoginPage'
import {SocialButtons} from './SocialButtons'
import {useLoginEvents} from './useLoginEvents'
import {useSocialLogin} from './useSocialLogin'

/**
 * Merges the params of this route into the shared interface, so that they are declared beside the
 * screen that reads them.
 */
declare module '@zv/base/routes/routes' {
  interface RouteParams {
    LOGIN: LoginParams
  }
}

/** What for, where somebody is asked to on the way. */
const reasons = {
  LeadGating: 'login_for_lead',
  Shortlist: 'login_for_shortlist',
  HideListing: 'login_for_hiding',
  ReportListing: 'login_for_report',
  SaveSearch: 'login_for_search',
} as const

/** Where everybody signs in or signs up: the address tells how to go on. */
export const LoginScreen = observer(function LoginScreen({route: {params}, navigation}: ScreenProps<'LOGIN'>) {
  const {t} = useLocale()
  const {userManagementRepository, loginViewModel} = useStore(loginMembers)
  const {loginScreen} = useAutomationTest()
  // The next page has a title of its own.
  const {title, ...onward} = params
  const track = useLoginEvents(params, {view: 'ViewSignInRegistration'})
  const social = useSocialLogin(params)
  const reason = useReasonForLogin()
  usePreload('OTP_SCREEN', 'LOGIN_WITH_PASSWORD_SCREEN', 'SIGN_UP_SCREEN')
  // Returned, not called: it runs as the cleanup when this screen goes, so the ticks outlast trips
  // to later pages and back. It works detached because the model binds its methods.
  useEffect(() => loginViewModel.clearModel, [loginViewModel])

  // Made once, so `send` keeps the params, `t` and `track` of the first render.
  const [form] = useState(
    () =>
      new Form({
        values: {email: ''},
        check: () => ({}),
        async send(values, refuse) {
          const email = values.email.trim()
          if (!isEmailValid(email)) return refuse({email: formatAuthErrorMessage('invalid_email', t)})
          // Counted after the address has passed, so a malformed one is no attempt.
          track('ClickSignInRegistrationSubmitAttempt')
          const answer = await userManagementRepository.checkUserByEmail(email)
          if (!answer.isSuccessful) {
            captureException(answer)
            return answer
          }
          const {exists, showOTPFlow, userStatus} = answer.data
          if (userStatus === 'Deleted') return refuse({email: formatAuthErrorMessage('account_inactive', t)})
          // The answer may come after people have left this page, and must not pull them to
          // another one.
          if (!navigation.isFocused()) return
          // Only an explicit false leads to the password; a known address without the flag gets a
          // code. A new address goes to sign-up, except in the gated lead flow, where it gets a
          // code of the sign-up kind at once.
          if (exists && showOTPFlow === false) return navigation.navigate(ROUTES.LOGIN_WITH_PASSWORD_SCREEN, {...onward, email})
          if (!exists && !params.isGatingLeadFlow) return navigation.navigate(ROUTES.SIGN_UP_SCREEN, {...onward, email})
          const verificationType = exists ? OtpVerificationType.Login : OtpVerificationType.SignUp
          navigation.navigate(ROUTES.OTP_SCREEN, {...onward, targetAccount: email, verificationType})
        },
      }),
  )
  useLayoutEffect(() => focusOnArrival({current: form}), [form])

  return (
    <LoginPage
      instruction={reason ?? title ?? t(params.productSource ? reasons[params.productSource] : 'login_sign_up_description')}
      failure={form.failure ?? social.failure}
      isSending={form.isSending || social.isLoading}
    >
      <EmailField {...form.text('email')} />
      <Button
        disabled={!form.values.email.trim() || Boolean(form.errorOf('email'))}
        loading={form.isSending}
        onPress={form.submit}
        {...injectViewId(loginScreen.continueBtn)}
      >
        <Button.Text>{t('continue')}</Button.Text>
      </Button>
      <SocialButtons login={social} disabled={form.isSending} />
      <Agreement />
    </LoginPage>
  )
})
