/*
 * Takes somebody from the press on a provider's button to leaving the login screen, as one `Load`
 * that is started with the provider. The provider's page yields a proof, and `enter` checks it,
 * exchanges the code if there is one, and logs in with the token. Failed results are handed back
 * to the load, and the auth model is written only after both answers have succeeded.
 */
import {useNavigation} from '@react-navigation/native'
import {useState} from 'react'
import {Load} from '@/core/loading/Load'
import {unknownError} from '@/core/older/network/errorRecords'
import {failedResult} from '@/core/older/network/OlderResult'
import {type SocialProof, type SocialProvider, socialSignIn} from '@/platform/social-sign-in'
import {useLoader} from '@zv/base/hooks/useLoader'
import {useStore} from '@zv/base/hooks/useStore'
import type {LoginParams} from '@zv/navigation/RouteParams'
import {useLeaveLogin} from './useLeaveLogin'
import {useLoginEvents} from './useLoginEvents'

const events = {
  facebook: {press: 'ClickFacebookSignInRegistrationSubmitAttempt', success: 'FacebookLoginSuccessful'},
  google: {press: 'ClickGoogleSignInRegistrationSubmitAttempt', success: 'GoogleLoginSuccessful'},
  apple: {press: 'ClickAppleSignInRegistrationSubmitAttempt', success: 'AppleLoginSuccessful'},
} as const

/** Signs in with what a provider knows of somebody. Who turns back on the provider's page is where they were. */
export function useSocialLogin(params: LoginParams) {
  const navigation = useNavigation()
  const {authModel, userManagementRepository} = useStore()
  const track = useLoginEvents(params)
  const leave = useLeaveLogin(params)
  const {setIsLoading} = useLoader()

  // Made on the first render and kept, so that a press and its outcome belong to the same load
  // across renders.
  const [load] = useState(
    () =>
      new Load(async (provider: SocialProvider) => {
        track(events[provider].press)
        const proof = await socialSignIn.signIn(provider)
        // Turning back is no failure, and the loader hasn't been shown yet, so there is nothing to
        // undo.
        if (!proof) return
        setIsLoading(true)
        try {
          // Without `await` here, `finally` would take the loader away while `enter` is still
          // asking.
          return await enter(provider, proof)
        } finally {
          setIsLoading(false)
        }
      }),
  )

  async function enter(provider: SocialProvider, {token, code}: SocialProof) {
    // Without a token the service would have to guess who it is, and without Apple's code the account could never be deleted there.
    if (!token || (provider === 'apple' && !code)) return failedResult(unknownError)
    const vendor = code ? await userManagementRepository.exchangeVendorToken(code) : undefined
    if (vendor && !vendor.isSuccessful) return vendor
    const answer = await userManagementRepository.loginSocial(provider, token)
    // A success that arrives when the screen has lost focus is returned without touching the auth
    // model or navigating.
    if (!answer.isSuccessful || !navigation.isFocused()) return answer
    authModel.setAuthData(answer.data)
    if (vendor) authModel.setAppleToken(vendor.data.refreshToken)
    track(events[provider].success)
    leave(provider)
  }
  return load
}
