export type SocialProvider = 'facebook' | 'google' | 'apple'

/** What a provider gives somebody to prove who they are. */
export interface SocialProof {
  token?: string
  /** Apple's, to be exchanged for its refresh token. */
  code?: string
}

export interface SocialSignIn {
  /** Those that the build has keys for. */
  readonly providers: readonly SocialProvider[]
  /** Phones that aren't Apple's show its web page, which leads back to the address. */
  setUpApple(clientId: string, redirectUri: string): Promise<void>
  /** Shows the provider's own page. Nothing when somebody changes their mind there. Browsers open it only while they handle a press. */
  signIn(provider: SocialProvider): Promise<SocialProof | undefined>
}
