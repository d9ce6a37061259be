import {observer} from 'mobx-react-lite'
import {useState} from 'react'
import {Form} from '@/core/form/Form'
import {useStore} from '@/core/store/useStore'
import {Button} from '@/design-system/button/Button'
import {logEvent} from '@kvt/analytics/logEvent'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {codeOf} from '@kvt/user/codeOf'
import {userMembers} from '@kvt/user/useUser'
import {PasswordField} from './fields'
import {SendButton} from './SendButton'
import {showSuccess, SignInPage} from './SignInPage'
import {t} from './texts'

declare module '@kvt/base/routes' {
  interface RouteParams {
    LoginWithPassword: {email: string}
  }
}

/** For people who remember their password, and for those whose code doesn't come. */
export const LoginWithPasswordScreen = observer(function LoginWithPasswordScreen({route, navigation}: ScreenProps<'LoginWithPassword'>) {
  const {email} = route.params
  const {user, gate, authenticator} = useStore(userMembers)
  const [form] = useState(
    () =>
      new Form({
        values: {password: ''},
        check: ({password}) => ({password: password.trim() ? undefined : t('empty_field_error')}),
        async send({password}, refuse) {
          const {source, target} = gate.purpose
          const tell = (action: 'gatingLoginPasswordStatusCorrect' | 'gatingLoginPasswordStatusInvalid') =>
            logEvent('navigation', {category: 'gatingEnquirer', action, source, target})
          try {
            if (!(await user.signIn(authenticator.emailLogin(email, password), navigation.isFocused))) return
            tell('gatingLoginPasswordStatusCorrect')
            showSuccess(navigation, {method: 'password', hasAccount: true})
          } catch (error) {
            const refusal = codeOf(error)
            if (refusal === 'ERR_MIGRATED_USER') return navigation.navigate('ForgotPassword', {email, isRequired: true})
            if (refusal !== 'ERR_INVALID_CREDENTIAL') throw error
            tell('gatingLoginPasswordStatusInvalid')
            refuse({password: t('login_error_message_gating')})
          }
        },
      }),
  )
  return (
    <SignInPage title={t('login')} description={t('input_password', {email})} hasTerms>
      <PasswordField form={form} />
      <SendButton form={form} title={t('login')} />
      <Button type="tertiary" onPress={() => navigation.navigate('ForgotPassword', {email})}>
        <Button.Text>{t('forgot_password_question')}</Button.Text>
      </Button>
    </SignInPage>
  )
})
