/*
 * Sets a new password with the token of a reset link. The form checks both entries, then send
 * trades token and password for an answer from the authenticator, and that answer picks the next
 * page: login with a notice, or a request for another link. Errors that say nothing about the
 * token go back to the form, so the page stays open for another try.
 */
import {observer} from 'mobx-react-lite'
import {useEffect, useState} from 'react'
import {Form} from '@/core/form/Form'
import {useStore} from '@/core/store/useStore'
import {logEvent, logScreen} from '@kvt/analytics/logEvent'
import {emptyError} from '@kvt/base/validation'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {codeOf} from '@kvt/user/codeOf'
import {userMembers} from '@kvt/user/useUser'
import {PasswordField, passwordError} from './fields'
import {SendButton} from './SendButton'
import {SignInPage} from './SignInPage'
import {t} from './texts'

declare module '@kvt/base/routes' {
  interface RouteParams {
    /** The token of a link; it is nobody else's business. */
    UpdatePassword: {token: string}
  }
}

export const UpdatePasswordScreen = observer(function UpdatePasswordScreen({route, navigation}: ScreenProps<'UpdatePassword'>) {
  const {token} = route.params
  const {authenticator} = useStore(userMembers)
  function logIn(notice: string) {
    // Whoever has moved on by the time the answer comes is left where they are. Replacing also
    // keeps Back from returning to a form whose token is spent.
    if (navigation.isFocused()) navigation.replace('LoginSignUp', {mode: 'password', notice})
  }
  useEffect(() => logScreen('updatePassword', 'meUpdatePassword'), [])
  const [form] = useState(
    () =>
      new Form({
        values: {password: '', again: ''},
        // An empty repetition gets the error for empty fields, not the one for a mismatch: the two
        // entries are compared only once emptyError has nothing to say.
        check: ({password, again}) => ({
          password: passwordError(password),
          again: emptyError(again) ?? (again === password ? undefined : t('update_password_error')),
        }),
        async send({password}) {
          logEvent('navigation', {category: 'user', action: 'changePasswordIntent', source: 'meUpdatePassword'})
          try {
            await authenticator.updatePassword(token, password)
          } catch (error) {
            const refusal = codeOf(error)
            // An answer that got lost on its way here has changed it all the same.
            if (refusal === 'ERR_USED_TOKEN') return logIn(t('reset_request_duplicate_message'))
            // A lost connection, for one, is no verdict on the link, so it is thrown on to the
            // form. Just these two refusals lead to asking for a new link.
            if (refusal !== 'ERR_INVALID_TOKEN' && refusal !== 'ERR_EXPIRED_TOKEN') throw error
            if (navigation.isFocused()) navigation.replace('ForgotPassword', {isExpired: true})
            return
          }
          // Reached only if the update itself was answered well; a token reported as used has
          // returned above, without this event.
          logEvent('navigation', {category: 'user', action: 'resetPasswordSuccess', source: 'meUpdatePassword'})
          logIn(t('update_password_success_title'))
        },
      }),
  )
  return (
    <SignInPage title={t('update_your_password')} description={t('invalid_password')} hasTerms>
      <PasswordField form={form} label={t('new_password')} isNew />
      <PasswordField form={form} name="again" label={t('confirm_new_password')} isNew />
      <SendButton form={form} title={t('change_password')} />
    </SignInPage>
  )
})
