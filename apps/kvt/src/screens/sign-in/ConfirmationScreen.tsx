import {useFocusEffect, useNavigation} from '@react-navigation/native'
import {useCallback, useEffect, useState} from 'react'
import {Load} from '@/core/loading/Load'
import {Loaded} from '@/core/loading/Loaded'
import {LoadingScreen} from '@/core/navigation/LoadingScreen'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {useStore} from '@/core/store/useStore'
import {messages} from '@kvt/kit/messages'
import type {AppNavigation, ScreenProps} from '@kvt/navigation/ScreenProps'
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
  /** The same for who is signed in. */
  news?: [title: string, text: string]
}

/** What the service finds wrong with a link. That it can't be asked says nothing about the link, and stays a failure. */
async function refusalOf(check: Promise<unknown>): Promise<string | undefined> {
  try {
    await check
    return undefined
  } catch (error) {
    const refusal = codeOf(error)
    if (!refusal) throw error
    return refusal
  }
}

/** Where such a link leads, once the service has judged its token. */
async function confirmationHandler({section, token}: {section?: string; token?: string}, authenticator: Authenticator): Promise<Next> {
  if (section === 'reset-password') {
    const refusal = token ? await refusalOf(authenticator.verifyResetPasswordToken(token)) : 'ERR_INVALID_TOKEN'
    if (!refusal) return {screen: 'UpdatePassword', params: {token}}
    if (refusal !== 'ERR_USED_TOKEN') return {screen: 'ForgotPassword', params: {isExpired: true}}
    return {screen: 'LoginSignUp', params: {mode: 'password', notice: t('reset_request_duplicate_message')}}
  }
  const refusal = token ? await refusalOf(authenticator.verifyEmail(token)) : 'ERR_INVALID_TOKEN'
  const isConfirmed = !refusal || refusal === 'ERR_DUPLICATED_EMAIL_SIGNUP_CONFIRM'
  if (!isConfirmed) {
    const news: Next['news'] = [t('email_not_confirmed'), t('email_not_confirmed_text')]
    return {screen: 'LoginSignUp', params: {mode: 'signUp', notice: t('verified_email_failed')}, news}
  }
  const news: Next['news'] = [t('email_confirmed'), t('email_confirmed_text')]
  return {screen: 'LoginSignUp', params: {mode: 'password', notice: t('verified_email_success')}, news}
}

/** Leads on as soon as nothing covers the page any more. */
function LeadOn({to: {screen, params, news}}: {to: Next}) {
  const navigation = useNavigation<AppNavigation>()
  const {user} = useStore(userMembers)
  useFocusEffect(
    useCallback(() => {
      navigation.goBack()
      // Who is signed in has only to know.
      if (user.isLoggedIn && news) messages.show(...news)
      else navigation.navigate('Gating', {screen, params})
    }, [navigation, user, screen, params, news]),
  )
  return <LoadingScreen />
}

/** Shows nothing of its own, unless the service can't be reached: it makes way for the page that the link leads to. */
export function ConfirmationScreen({route}: ScreenProps<'Confirmation'>) {
  const {authenticator} = useStore(userMembers)
  const {section, token} = route.params
  const [judging] = useState(() => new Load((link: {section?: string; token?: string}) => confirmationHandler(link, authenticator)))
  useEffect(() => {
    void judging.start({section, token})
    return () => judging.reset()
  }, [judging, section, token])
  return (
    <Loaded load={judging} loading={<LoadingScreen />} failed={LoadFailure} empty={null}>
      {next => <LeadOn to={next} />}
    </Loaded>
  )
}
