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

function useGate() {
  const navigation = useNavigation<AppNavigation>()
  const {gate} = useStore(userMembers)
  return (purpose: Purpose, screen: string, params?: object): Promise<SignInMethod | undefined> => {
    const answer = gate.open(purpose)
    navigation.navigate('Gating', {screen, params})
    return answer.finally(navigation.addListener('focus', gate.turnBack))
  }
}

/** Lets somebody sign in, and tells how they did once they are back where they were; nothing when they turned back. */
export function useSignIn() {
  const pass = useGate()
  // Wherever they do so of their own accord, events call it by one name.
  return () => pass({source: 'meLogin'}, 'LoginSignUp')
}

/** Phones do these without us. */
const isDirect = ({triggerPoint}: Purpose) => triggerPoint !== 'enquiry' && triggerPoint !== 'reportListing'

/** Whether who is signed in has an address that is known to be theirs. Where the service can't tell, nobody is kept from a call. */
export function useIsConfirmed() {
  const {user, authenticator} = useStore(userMembers)
  return async () => {
    try {
      const email = (await user.whenKnown())?.email
      return email !== undefined && (await authenticator.isEmailVerified(email))
    } catch {
      return user.isLoggedIn
    }
  }
}

/**
 * Whether somebody may reach a lister: at once when the service knows their address to be theirs, else after they have proved it.
 *
 *   const mayGoOn = useEmailCheck()
 *   if (await mayGoOn({triggerPoint: 'call', isListerAgent, source: 'srp', target: 'call'})) call()
 */
export function useEmailCheck() {
  const navigation = useNavigation<AppNavigation>()
  const {gate, user, authenticator} = useStore(userMembers)
  const pass = useGate()
  /** `onGate` hears that somebody has to prove it first. The answer tells how they did. */
  return async (purpose: Purpose, onGate?: () => void): Promise<boolean | SignInMethod> => {
    const isLastPress = gate.press()
    const isWanted = () => isLastPress() && navigation.isFocused()
    let email: string | undefined
    try {
      email = (await user.whenKnown())?.email
      if (email && (await authenticator.isEmailVerified(email))) return isWanted()
    } catch (error) {
      if (user.isLoggedIn && isDirect(purpose)) return isWanted()
      const isOffline = failureKindOf(error) === 'offline'
      const isReport = purpose.triggerPoint === 'reportListing'
      if (isWanted()) navigation.navigate('Gating', {screen: 'ErrorScreen', params: {isOffline, isReport}})
      return false
    }
    // Who has left the page meanwhile has changed their mind.
    if (!isWanted()) return false
    onGate?.()
    const method = await pass(purpose, 'VerifyEmail', {email: email ?? purpose.email})
    return method !== undefined && isLastPress() && method
  }
}

/** Whether a number is somebody's own: they type the code that is sent there. Who is signed in stays so. */
export function useNumberCheck() {
  const pass = useGate()
  return async (recipient: string, purpose: Purpose): Promise<boolean> =>
    (await pass(purpose, 'VerifyCode', {recipient, reason: 'number'})) !== undefined
}
