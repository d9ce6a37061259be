import {CommonActions} from '@react-navigation/native'
import {useEffect} from 'react'
import {useStore} from '@/core/store/useStore'
import {LoadingScreen} from '@/core/navigation/LoadingScreen'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import type {Authenticator} from '@kvt/user/Authenticator'
import {codeOf} from '@kvt/user/codeOf'
import {userMembers} from '@kvt/user/useUser'
import {t} from './texts'

declare module '@kvt/base/routes' {
  interface RouteParams {
    /** What a link in a letter holds. */
    Confirmation: {section?: string; token?: string}
  }
}

interface Next {
  screen: 'LoginSignUp' | 'ForgotPassword' | 'UpdatePassword'
  params?: object
}

/** Where such a link leads, once the service has judged its token. */
export async function confirmationHandler(
  {section, token}: {section?: string; token?: string},
  authenticator: Authenticator,
): Promise<Next> {
  if (section === 'reset-password') {
    const expired: Next = {screen: 'ForgotPassword', params: {isExpired: true}}
    if (!token) return expired
    try {
      await authenticator.verifyResetPasswordToken(token)
      return {screen: 'UpdatePassword', params: {token}}
    } catch (error) {
      if (codeOf(error) !== 'ERR_USED_TOKEN') return expired
      return {screen: 'LoginSignUp', params: {mode: 'password', notice: t('reset_request_duplicate_message')}}
    }
  }
  const confirmed: Next = {screen: 'LoginSignUp', params: {mode: 'password', notice: t('verified_email_success')}}
  try {
    if (token) await authenticator.verifyEmail(token)
    if (token) return confirmed
  } catch (error) {
    if (codeOf(error) === 'ERR_USED_TOKEN') return confirmed
  }
  return {screen: 'LoginSignUp', params: {mode: 'signUp', notice: t('verified_email_failed')}}
}

/** Shows nothing of its own: it makes way for the page that the link leads to. */
export function ConfirmationScreen({route, navigation}: ScreenProps<'Confirmation'>) {
  const {authenticator} = useStore(userMembers)
  const {section, token} = route.params
  useEffect(() => {
    void confirmationHandler({section, token}, authenticator).then(next => {
      if (!navigation.isFocused()) return
      navigation.dispatch(CommonActions.goBack())
      navigation.navigate('Gating', next)
    })
  }, [section, token, authenticator, navigation])
  return <LoadingScreen />
}
