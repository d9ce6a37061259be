/*
 * Asks for an email address and hands it to VerifyCode, which sends the code and checks it. The
 * wording and the events follow gate.purpose, which says what somebody was about to do when they
 * were stopped. Whether they are signed in, and whether their account has an address, decides if
 * the field can be edited, which reason goes along and if logging in is offered instead.
 */
import {observer} from 'mobx-react-lite'
import {useState} from 'react'
import {Form} from '@/core/form/Form'
import {useStore} from '@/core/store/useStore'
import {Button} from '@/design-system/button/Button'
import {Text} from '@/design-system/text/Text'
import {formSourceOf} from '@kvt/analytics/formSourceOf'
import {logEvent} from '@kvt/analytics/logEvent'
import {emailError} from '@kvt/base/validation'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {userMembers} from '@kvt/user/useUser'
import {EmailField} from './fields'
import {SendButton} from './SendButton'
import {SignInPage} from './SignInPage'
import {Or} from './SocialLogin'
import {t} from './texts'

declare module '@kvt/base/routes' {
  interface RouteParams {
    VerifyEmail: {email?: string} | undefined
  }
}

/** Before somebody reaches a lister, the lister may know that they are real. */
export const VerifyEmailScreen = observer(function VerifyEmailScreen({route, navigation}: ScreenProps<'VerifyEmail'>) {
  const {gate, user, authenticator} = useStore(userMembers)
  const {isLoggedIn} = user
  /** Somebody who is signed in proves their own address; with another one they would sign in as somebody else. */
  const own = user.account?.email
  // formSourceOf steps in only where the purpose names no form of its own.
  const {triggerPoint, isListerAgent, source, form: askedBy = formSourceOf(source), target} = gate.purpose
  const tell = (action: 'verifyEmailContinue' | 'verifyEmailLogin') =>
    logEvent('navigation', {category: 'gatingEnquirer', action, source: askedBy, target})
  // Built once, so what is typed survives renders. The account's own address wins over one from
  // the route, and send keeps the isLoggedIn and own of the first render.
  const [form] = useState(
    () =>
      new Form({
        values: {email: own ?? route.params?.email ?? ''},
        check: ({email}) => ({email: emailError(email)}),
        async send({email}, refuse) {
          const recipient = email.trim()
          const hasAccount = Boolean(await authenticator.findAccount(recipient))
          // Only an account without an address gets 'newEmail'. Signed out, or signed in with an
          // address, the reason is 'email'.
          const isNew = isLoggedIn && !own
          // An address that already has an account can't be added to this one, so the field shows
          // the error and no code is sent.
          if (isNew && hasAccount) return refuse({email: t('email_registered')})
          if (navigation.isFocused()) navigation.replace('VerifyCode', {recipient, hasAccount, reason: isNew ? 'newEmail' : 'email'})
        },
      }),
  )
  // Serves both the keyboard's submit key and the button, so that either logs the same event. A
  // second press during sending logs nothing more.
  function goOn() {
    // Also whoever has mistyped it means to go on.
    if (!form.isSending) tell('verifyEmailContinue')
    void form.submit()
  }
  const isReport = triggerPoint === 'reportListing'
  // Nobody replies to a call by email.
  const title = isReport
    ? 'report_listing_verify_email_title'
    : triggerPoint === 'enquiry'
      ? 'verify_email_title'
      : 'verify_email_direct_title'
  const lister = isListerAgent ? 'agent' : 'developer'
  return (
    <SignInPage
      title={t(title, {lister})}
      description={t(isReport ? 'report_listing_verify_email_subTitle' : 'verify_email_subTitle', {lister})}
      hasTerms
    >
      <EmailField form={form} readOnly={Boolean(own)} onSubmitEditing={goOn} />
      <SendButton form={form} title={t('continue')} onPress={goOn} />
      {!isLoggedIn && (
        <>
          <Text typography="body/s" color="text/active/secondary">
            {t('create_account_once_email_verified')}
          </Text>
          <Or />
          <Text style={{textAlign: 'center'}}>{t('have_account_question')}</Text>
          <Button
            type="secondary"
            onPress={() => {
              tell('verifyEmailLogin')
              // Takes along what is in the field at the time of the press, so it needn't be typed
              // again.
              navigation.replace('LoginSignUp', {email: form.values.email})
            }}
          >
            <Button.Text>{t('login_gating')}</Button.Text>
          </Button>
        </>
      )}
    </SignInPage>
  )
})
