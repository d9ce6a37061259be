import {useNavigation} from '@react-navigation/native'
import {failureKindOf} from '@/core/loading/failureKindOf'
import {useStore} from '@/core/store/useStore'
import type {AppNavigation} from '@kvt/navigation/ScreenProps'
import type {Purpose, SignInMethod} from './Gate'
import {userMembers} from './useUser'

declare module '@kvt/base/routes' {
  interface RouteParams {
    Gating: {screen?: string; params?: object}
  }
}

/** Lets somebody sign in, and tells how they did once they are back where they were; nothing when they turned back. */
export function useSignIn() {
  const navigation = useNavigation<AppNavigation>()
  const {gate} = useStore(userMembers)
  return (purpose: Purpose = {source: 'meLogin'}): Promise<SignInMethod | undefined> => {
    const answer = gate.open(purpose)
    navigation.navigate('Gating', {screen: 'LoginSignUp'})
    return answer
  }
}

/**
 * Whether somebody may reach a lister: at once when the service knows their address to be theirs, else after they have proved it.
 *
 *   const mayGoOn = useLeadGate()
 *   if (await mayGoOn({triggerPoint: 'call', isListerAgent, source: 'srp', target: 'call'})) call()
 */
export function useLeadGate() {
  const navigation = useNavigation<AppNavigation>()
  const {gate, user, authenticator} = useStore(userMembers)
  /** `onGate` hears that somebody has to prove it first. */
  return async (purpose: Purpose, onGate?: () => void): Promise<boolean> => {
    const isLastPress = gate.press()
    const isWanted = () => isLastPress() && navigation.isFocused()
    let email: string | undefined
    try {
      email = (await user.whenKnown())?.email
      if (email && (await authenticator.isEmailVerified(email))) return isWanted()
    } catch (error) {
      const isOffline = failureKindOf(error) === 'offline'
      if (isWanted()) navigation.navigate('Gating', {screen: 'ErrorScreen', params: {isOffline}})
      return false
    }
    // Who has left the page meanwhile has changed their mind.
    if (!isWanted()) return false
    onGate?.()
    const answer = gate.open(purpose)
    navigation.navigate('Gating', {screen: 'VerifyEmail', params: {email: email ?? purpose.email}})
    return (await answer) !== undefined && isLastPress()
  }
}

/** Whether a number is somebody's own: they type the code that is sent there. Who is signed in stays so. */
export function useNumberCheck() {
  const navigation = useNavigation<AppNavigation>()
  const {gate} = useStore(userMembers)
  return async (recipient: string, purpose: Purpose): Promise<boolean> => {
    const answer = gate.open(purpose)
    navigation.navigate('Gating', {screen: 'VerifyCode', params: {recipient, reason: 'number'}})
    return (await answer) !== undefined
  }
}
