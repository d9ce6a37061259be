import type {SocialSignIn} from './types'

export type {SocialProof, SocialProvider, SocialSignIn} from './types'

const notAvailable = async (provider: string): Promise<never> => {
  throw new Error(`Signing in with ${provider} is not available in this build`)
}

/** The providers' kits need keys, and no build has them yet. */
export const socialSignIn: SocialSignIn = {
  providers: [],
  setUpApple: () => notAvailable('apple'),
  signIn: notAvailable,
}
