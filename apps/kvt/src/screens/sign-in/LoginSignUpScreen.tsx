import {observer} from 'mobx-react-lite'
import {useState} from 'react'
import {Form} from '@/core/form/Form'
import {useStore} from '@/core/store/useStore'
import {Alert} from '@/design-system/alert/Alert'
import {Button} from '@/design-system/button/Button'
import {logEvent} from '@kvt/analytics/logEvent'
import {emailError, emptyError} from '@kvt/base/validation'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {codeOf} from '@kvt/user/codeOf'
import {userMembers} from '@kvt/user/useUser'
import {EmailField, PasswordField, passwordError} from './fields'
import {LetterSent} from './LetterSent'
import {SendButton} from './SendButton'
import {showSuccess, SignInPage} from './SignInPage'
import {Or, SocialLogin} from './SocialLogin'
import {t} from './texts'
import {usePasswordLogin} from './usePasswordLogin'

declare module '@kvt/base/routes' {
  interface RouteParams {
    LoginSignUp:
      | {
          email?: string
          /** With a password right away: for a new account, or after the password was changed. */
          mode?: 'signUp' | 'password'
          /** What became of the link that led here. */
          notice?: string
        }
      | undefined
  }
}

const words = {
  code: {description: 'login_description', button: 'continue'},
  password: {description: 'login_password_description', button: 'login'},
  signUp: {description: 'sign_up_description', button: 'sign_up'},
} as const

/** Where people come in: an address is enough, and the service knows whether it is new. */
export const LoginSignUpScreen = observer(function LoginSignUpScreen({route, navigation}: ScreenProps<'LoginSignUp'>) {
  const {email = '', mode, notice} = route.params ?? {}
  const {gate, authenticator} = useStore(userMembers)
  const logIn = usePasswordLogin(navigation)
  const [sentTo, setSentTo] = useState('')
  const {purpose} = gate
  const tell = (action: 'gatingLoginContinue' | 'gatingForgotPassword' | 'forgotPassword') =>
    logEvent('navigation', {
      category: purpose.triggerPoint ? 'gatingEnquirer' : 'user',
      action,
      label: purpose.source,
      source: purpose.source,
      target: purpose.target,
    })

  const [form] = useState(
    () =>
      new Form({
        values: {email, password: ''},
        check: ({email: typed, password}) => ({
          email: emailError(typed),
          password: mode === 'signUp' ? passwordError(password) : mode && emptyError(password),
        }),
        async send({email: typed, password}, refuse) {
          const address = typed.trim()
          if (mode === 'signUp') await signUp(address, password, refuse)
          else if (mode === 'password') await logIn({email: address, password, refuse})
          else await sendCode(address)
        },
      }),
  )

  async function signUp(address: string, password: string, refuse: (errors: {email: string}) => void) {
    try {
      await authenticator.signUp(address, password)
      setSentTo(address)
    } catch (error) {
      if (!['ERR_EMAIL_REGISTERED', 'ERR_PENDING_CONFIRMATION'].includes(codeOf(error) ?? '')) throw error
      refuse({email: t('email_registered')})
    }
  }

  async function sendCode(address: string) {
    if (purpose.triggerPoint) tell('gatingLoginContinue')
    const account = await authenticator.findAccount(address)
    const reason = !account ? 'signup' : account.isEmailVerified ? 'login' : 'firstLogin'
    if (navigation.isFocused()) navigation.replace('VerifyCode', {recipient: address, hasAccount: Boolean(account), reason})
  }

  if (sentTo)
    return <LetterSent title={t('sign_up_sent_title')} description={t('sign_up_sent', {email: sentTo})} onClose={navigation.goBack} />
  const {description, button} = words[mode ?? 'code']
  return (
    <SignInPage title={t('login_in_or_sign_up')} description={t(description)} hasTerms>
      {notice ? (
        <Alert color="light">
          <Alert.Layout>
            <Alert.Layout.BodyText numberOfLines={undefined}>{notice}</Alert.Layout.BodyText>
          </Alert.Layout>
        </Alert>
      ) : null}
      <EmailField form={form} />
      {mode && <PasswordField form={form} isNew={mode === 'signUp'} />}
      <SendButton form={form} title={t(button)} />
      {mode && (
        <Button type="tertiary" onPress={() => navigation.replace('LoginSignUp', {email: form.values.email})}>
          <Button.Text>{t('use_code')}</Button.Text>
        </Button>
      )}
      <Or />
      <SocialLogin onSignedIn={(method, hasAccount) => showSuccess(navigation, {method, hasAccount})} />
      <Button
        type="tertiary"
        onPress={() => {
          tell(purpose.triggerPoint ? 'gatingForgotPassword' : 'forgotPassword')
          navigation.navigate('ForgotPassword', {email: form.values.email})
        }}
      >
        <Button.Text>{t('forgot_password_question')}</Button.Text>
      </Button>
    </SignInPage>
  )
})
