import {observer} from 'mobx-react-lite'
import {useEffect, useState} from 'react'
import {Form} from '@/core/form/Form'
import {useStore} from '@/core/store/useStore'
import {Button} from '@/design-system/button/Button'
import {logEvent, logScreen} from '@kvt/analytics/logEvent'
import {emailError} from '@kvt/base/validation'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {codeOf} from '@kvt/user/codeOf'
import {userMembers} from '@kvt/user/useUser'
import {EmailField} from './fields'
import {LetterSent} from './LetterSent'
import {SendButton} from './SendButton'
import {SignInPage} from './SignInPage'
import {t} from './texts'

declare module '@kvt/base/routes' {
  interface RouteParams {
    ForgotPassword:
      | {
          email?: string
          /** The account can't be used before. */
          isRequired?: boolean
          /** A link that was sent earlier no longer works. */
          isExpired?: boolean
        }
      | undefined
  }
}

export const ForgotPasswordScreen = observer(function ForgotPasswordScreen({route, navigation}: ScreenProps<'ForgotPassword'>) {
  const {email = '', isRequired = false, isExpired = false} = route.params ?? {}
  const {authenticator, gate} = useStore(userMembers)
  const [sentTo, setSentTo] = useState('')
  const source = isRequired ? 'meUpgradeSystem' : 'meForgotPassword'
  useEffect(() => logScreen(isRequired ? 'upgradeSystem' : 'forgotPassword', source), [isRequired, source])
  const [form] = useState(
    () =>
      new Form({
        values: {email},
        check: ({email: typed}) => ({email: emailError(typed)}),
        async send({email: typed}, refuse) {
          const {triggerPoint, source: asked, target} = gate.purpose
          if (triggerPoint) logEvent('navigation', {category: 'gatingEnquirer', action: 'gatingResetPassword', source: asked, target})
          else logEvent('navigation', {category: 'user', action: 'resetPasswordIntent', source})
          try {
            await authenticator.resetPassword(typed.trim())
            logEvent('navigation', {category: 'user', action: 'resetPasswordSuccess', source})
            setSentTo(typed.trim())
          } catch (error) {
            if (codeOf(error) !== 'ERR_USER_NOT_FOUND') throw error
            refuse({email: t('reset_password_error_message')})
          }
        },
      }),
  )
  function backToLogin() {
    const {triggerPoint, source: asked, target} = gate.purpose
    if (triggerPoint) logEvent('navigation', {category: 'gatingEnquirer', action: 'gatingBackToLogin', source: asked, target})
    // Whoever came by a link has no login behind them.
    if (navigation.getState().index) navigation.goBack()
    else navigation.replace('LoginSignUp')
  }
  if (sentTo) {
    const description = t('forgot_password_success_description', {email: sentTo})
    return <LetterSent title={t('forgot_password_success_title')} description={description} onClose={backToLogin} />
  }
  const description = isExpired ? 'reset_request_expired_description' : `reset_password_${isRequired ? 'required_' : ''}description`
  return (
    <SignInPage
      title={t(isRequired ? 'reset_password_required' : 'forgot_password_question')}
      description={t(description as 'reset_password_description')}
      hasTerms
    >
      <EmailField form={form} />
      <SendButton form={form} title={t('reset_my_password')} />
      <Button type="tertiary" onPress={backToLogin}>
        <Button.Text>{t('back_to_log_in')}</Button.Text>
      </Button>
    </SignInPage>
  )
})
