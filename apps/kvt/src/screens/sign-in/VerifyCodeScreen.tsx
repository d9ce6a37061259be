import {observer} from 'mobx-react-lite'
import {useEffect, useLayoutEffect, useRef, useState, type ComponentRef} from 'react'
import {View, type TextInput} from 'react-native'
import {OtpTextField} from '@/core/account/OtpTextField'
import {focusOnArrival} from '@/core/navigation/focusOnArrival'
import {useStore} from '@/core/store/useStore'
import {Button} from '@/design-system/button/Button'
import {AnimatedLoadingView} from '@/design-system/spinner/AnimatedLoadingView'
import {Text} from '@/design-system/text/Text'
import {formSourceOf} from '@kvt/analytics/formSourceOf'
import {logEvent} from '@kvt/analytics/logEvent'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {userMembers} from '@kvt/user/useUser'
import {CODE_LENGTH, CodeCheck} from './CodeCheck'
import {SendFailure} from './SendButton'
import {leave, showSuccess, SignInPage} from './SignInPage'
import {t} from './texts'

/** Why somebody is asked for a code, and how events call what becomes of it. */
const reasons = {
  login: {status: 'gatingLoginOtpStatus', resend: 'gatingLoginResendCode'},
  /** Nobody has proved the account's address so far. */
  firstLogin: {status: 'gatingVerifyLoginOtpStatus', resend: 'gatingVerifyLoginResendCode'},
  signup: {status: 'signupOtpStatus', resend: 'signupResendCode'},
  email: {status: 'verifyEmailOtpStatus', resend: 'verifyEmailResendCode'},
  // Of somebody who is signed in already: the code proves what is theirs, and nobody else's login takes the place of their own.
  number: {status: 'verifyEmailOtpStatus', resend: 'mobileOTPResend'},
  /** For an account that has had none. */
  newEmail: {status: 'verifyEmailOtpStatus', resend: 'verifyEmailResendCode'},
  /** For an account that takes none: the address gets one of its own. */
  newAccount: {status: 'verifyEmailOtpStatus', resend: 'verifyEmailResendCode'},
} as const

const sent = {loading: 'verify_code_sending', success: 'verify_code_sent', failure: 'verify_code_not_sent'} as const

declare module '@kvt/base/routes' {
  interface RouteParams {
    VerifyCode: {recipient: string; reason: keyof typeof reasons; hasAccount?: boolean}
  }
}

/** Signs somebody in by a code that only they can read. */
export const VerifyCodeScreen = observer(function VerifyCodeScreen({route, navigation}: ScreenProps<'VerifyCode'>) {
  const {recipient, reason, hasAccount = false} = route.params
  const {user, gate, authenticator} = useStore(userMembers)
  const field = useRef<ComponentRef<typeof TextInput>>(null)
  /** A code counts once, also when what follows has to be tried again. */
  const proved = useRef<string>(undefined)

  function tell(
    action: (typeof reasons)[typeof reason]['resend'] | `${(typeof reasons)[typeof reason]['status']}${'Correct' | 'Invalid'}`,
  ) {
    const {source, form = formSourceOf(source), target} = gate.purpose
    // It is the form that wants a number proved.
    const place = action === 'mobileOTPResend' ? {source: form} : {source, target}
    logEvent('navigation', {category: reason === 'number' ? 'verification' : 'gatingEnquirer', action, ...place})
  }

  async function prove(otpId: string, code: string) {
    const {status} = reasons[reason]
    try {
      if (reason === 'number' || reason === 'newEmail') {
        const {id} = user
        if (proved.current !== otpId) await authenticator.verifyOTP(otpId, code)
        // The next user has an address of their own.
        if (id !== user.id) return
        proved.current = otpId
        if (reason === 'newEmail' && !(await user.addEmail(recipient))) {
          // Another code leads there, for whoever wants to leave this account.
          if (navigation.isFocused()) navigation.replace('VerifyCode', {recipient, reason: 'newAccount'})
          return
        }
        if (navigation.isFocused()) gate.pass('otp')
        leave(navigation)
      } else if (await user.signIn(authenticator.otpLogin(recipient, otpId, code), navigation.isFocused)) {
        showSuccess(navigation, {method: 'otp', hasAccount, isCheck: reason === 'email' || reason === 'newAccount'})
      }
      tell(`${status}Correct`)
    } catch (error) {
      tell(`${status}Invalid`)
      throw error
    }
  }

  const [check] = useState(() => new CodeCheck({authenticator, recipient, prove}))
  const {code, problem, secondsToWait, sending, checking} = check
  useEffect(() => {
    void check.send()
    return check.stop
  }, [check])
  useLayoutEffect(() => focusOnArrival(field), [])
  useEffect(() => {
    // Phones put the keyboard away while a code is checked.
    if (problem) field.current?.focus()
  }, [problem])

  function resend() {
    tell(reasons[reason].resend)
    void check.send()
    field.current?.focus()
  }

  const failure = sending.failure ?? checking.failure
  const isNewAccount = reason === 'newAccount'
  const title = isNewAccount ? 'verify_code_again_title' : reason === 'number' ? 'verify_number_title' : 'verify_code_title'
  const why = isNewAccount
    ? 'verify_code_new_account'
    : reason === 'number' && sending.result.status !== 'failure' && 'verify_number_reason'
  const words = [t(sent[sending.result.status], {recipient}), why && t(why)]
  return (
    <SignInPage title={t(title)} description={words.filter(Boolean).join(' ')}>
      <View style={{gap: 12}}>
        <OtpTextField
          ref={field}
          label={t('one_time_code')}
          length={CODE_LENGTH}
          value={code}
          onValueChange={check.type}
          disabled={checking.isLoading}
          error={Boolean(problem)}
        />
        {checking.isLoading ? (
          <AnimatedLoadingView />
        ) : problem ? (
          <Text role="alert" typography="body/xs" color="text/error/primary">
            {t(problem)}
          </Text>
        ) : failure ? (
          <SendFailure failure={failure} />
        ) : reason === 'number' ? null : (
          <Text typography="body/xs" color="text/active/secondary">
            {t('check_spam')}
          </Text>
        )}
      </View>
      {checking.failure && (
        <Button onPress={check.check}>
          <Button.Text>{t('try_again')}</Button.Text>
        </Button>
      )}
      <Button type="secondary" disabled={secondsToWait > 0 || sending.isLoading} onPress={resend}>
        <Button.Text>{secondsToWait > 0 ? t('resend_code_in', {seconds: secondsToWait}) : t('resend_code')}</Button.Text>
      </Button>
      {hasAccount && (
        <Button type="tertiary" onPress={() => navigation.navigate('LoginWithPassword', {email: recipient})}>
          <Button.Text>{t('use_password')}</Button.Text>
        </Button>
      )}
      {/* Who is signed in proves the address that they have. */}
      {(reason === 'newEmail' || (reason !== 'number' && !user.isLoggedIn)) && (
        <Button
          type="tertiary"
          onPress={() =>
            navigation.replace(['email', 'newEmail', 'newAccount'].includes(reason) ? 'VerifyEmail' : 'LoginSignUp', {email: recipient})
          }
        >
          <Button.Text>{t('change_email')}</Button.Text>
        </Button>
      )}
    </SignInPage>
  )
})
