import type {SocialSignIn} from './types'

export type {SocialProof, SocialProvider, SocialSignIn} from './types'

/** The providers' kits need keys, and no build has them yet. */
export const socialSignIn: SocialSignIn = {
  providers: [],
  signIn: async provider => {
    throw new Error(`Signing in with ${provider} is not available in this build`)
  },
}
