import {observer} from 'mobx-react-lite'
import {useState} from 'react'
import {Form} from '@/core/form/Form'
import {useStore} from '@/core/store/useStore'
import {Button} from '@/design-system/button/Button'
import {logEvent} from '@kvt/analytics/logEvent'
import {emptyError} from '@kvt/base/validation'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {userMembers} from '@kvt/user/useUser'
import {PasswordField} from './fields'
import {SendButton} from './SendButton'
import {SignInPage} from './SignInPage'
import {t} from './texts'
import {usePasswordLogin} from './usePasswordLogin'

declare module '@kvt/base/routes' {
  interface RouteParams {
    LoginWithPassword: {email: string}
  }
}

/** For people who remember their password, and for those whose code doesn't come. */
export const LoginWithPasswordScreen = observer(function LoginWithPasswordScreen({route, navigation}: ScreenProps<'LoginWithPassword'>) {
  const {email} = route.params
  const {gate} = useStore(userMembers)
  const logIn = usePasswordLogin(navigation)
  const [form] = useState(
    () =>
      new Form({
        values: {password: ''},
        check: ({password}) => ({password: emptyError(password)}),
        async send({password}, refuse) {
          const {source, target} = gate.purpose
          const isRight = await logIn({email, password, refuse})
          if (isRight === undefined) return
          const action = `gatingLoginPasswordStatus${isRight ? 'Correct' : 'Invalid'}` as const
          logEvent('navigation', {category: 'gatingEnquirer', action, source, target})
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
