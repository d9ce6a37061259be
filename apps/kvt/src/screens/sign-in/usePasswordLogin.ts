import {useStore} from '@/core/store/useStore'
import type {AppNavigation} from '@kvt/navigation/ScreenProps'
import {codeOf} from '@kvt/user/codeOf'
import {userMembers} from '@kvt/user/useUser'
import {showSuccess} from './SignInPage'
import {t} from './texts'

interface Login {
  email: string
  password: string
  refuse: (errors: {password: string}) => void
}

/**
 * Signs somebody in with their password, and tells whether it was the right one. Nothing for who has left meanwhile, or first has to choose a
 * new one.
 */
export function usePasswordLogin(navigation: AppNavigation) {
  const {user, authenticator} = useStore(userMembers)
  return async ({email, password, refuse}: Login): Promise<boolean | undefined> => {
    try {
      if (!(await user.signIn(authenticator.emailLogin(email, password), navigation.isFocused))) return undefined
      showSuccess(navigation, {method: 'password', hasAccount: true})
      return true
    } catch (error) {
      const refusal = codeOf(error)
      if (refusal === 'ERR_MIGRATED_USER') {
        navigation.navigate('ForgotPassword', {email, isRequired: true})
        return undefined
      }
      if (refusal !== 'ERR_INVALID_CREDENTIAL') throw error
      refuse({password: t('login_error_message_gating')})
      return false
    }
  }
}
