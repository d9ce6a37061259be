interface Settings {
  clientId: string
  redirectUri: string
}

let settings: Settings | undefined

/** Signing in with Apple, as far as this build goes. */
export const AppleSignIn = {
  async setUp(clientId: string, redirectUri: string) {
    settings = {clientId, redirectUri}
  },

  async signIn(): Promise<never> {
    throw new Error(settings ? 'Signing in with Apple is not available in this build' : 'Signing in with Apple is not set up')
  },
}
