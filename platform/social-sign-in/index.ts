/*
 * Signs people in with Facebook, Google or Apple and returns what proves who they are. Build keys
 * and the platform decide once, on loading, which ways exist, and `signIn` runs the chosen one.
 * Facebook and Google trade a code for tokens, while Apple answers with its token directly, from
 * the system on iPhones or from its web page elsewhere. That page needs `setUpApple` to have run
 * before. Turning back gives `undefined`, and failures reject.
 */
import {AppleAuthenticationScope, signInAsync} from 'expo-apple-authentication'
import {Platform} from 'react-native'
import {appInfo} from '@/platform/app-info'
import {buildConfig} from '@/platform/build-config'
import {randomUuid} from '@/platform/random'
import {askForTokens, askProvider, checkNonce} from './askProvider'
import type {SocialProof, SocialProvider, SocialSignIn} from './types'

export type {SocialProof, SocialProvider, SocialSignIn} from './types'

const isApples = Platform.OS === 'ios'
const facebookId = buildConfig.FACEBOOK_APP_ID
const googleId = isApples ? buildConfig.SIGN_IN_WITH_GOOGLE_IOS_CLIENT_ID : buildConfig.SIGN_IN_WITH_GOOGLE_ANDROID_CLIENT_ID
const returnTo = `${appInfo.bundleId}:/sign-in`
/**
 * Empty until `setUpApple` fills it. Only `onApplesSite` reads it, at the moment of signing in.
 */
let appleSite = {client_id: '', redirect_uri: ''}

async function withFacebook(): Promise<SocialProof | undefined> {
  const tokens = await askForTokens({
    page: 'https://www.facebook.com/dialog/oauth',
    tokens: 'https://graph.facebook.com/oauth/access_token',
    question: {client_id: facebookId!, scope: 'openid email'},
    returnTo: `fb${facebookId}://authorize`,
  })
  // `tokens` is undefined when somebody turned back, and that is passed on. Facebook's proof is
  // the access token, Google's the ID token.
  return tokens && {token: tokens.access_token}
}

async function withGoogle(): Promise<SocialProof | undefined> {
  // With this ID the token is made out to the service instead of the app. Without it, no
  // `audience` is sent.
  const audience = buildConfig.SIGN_IN_WITH_GOOGLE_WEB_CLIENT_ID
  const tokens = await askForTokens({
    page: 'https://accounts.google.com/o/oauth2/v2/auth',
    tokens: 'https://oauth2.googleapis.com/token',
    // Whoever signed in before may want to do so as somebody else now.
    question: {client_id: googleId!, scope: 'openid email profile', prompt: 'select_account', ...(audience && {audience})},
    returnTo,
  })
  return tokens && {token: tokens.id_token}
}

/** The phone itself knows who it is. */
async function withApple(): Promise<SocialProof | undefined> {
  const [state, nonce] = [randomUuid(), randomUuid()]
  const requestedScopes = [AppleAuthenticationScope.FULL_NAME, AppleAuthenticationScope.EMAIL]
  // Only turning back is swallowed, which leaves `answer` undefined. Any other error goes on to
  // the caller.
  const answer = await signInAsync({requestedScopes, state, nonce}).catch((error: {code?: string}) => {
    if (error.code !== 'ERR_REQUEST_CANCELED') throw error
  })
  if (!answer) return undefined
  if (answer.state !== state) throw new Error('This answers another question')
  // `state` ties the answer to this request, the nonce ties the token itself to it. Both must
  // match before the token is handed out.
  checkNonce(answer.identityToken!, nonce)
  return {token: answer.identityToken!, code: answer.authorizationCode!}
}

/** Apple posts its answer to our own service, which hands it on to the app. */
async function onApplesSite(): Promise<SocialProof | undefined> {
  const nonce = randomUuid()
  const said = await askProvider({
    page: 'https://appleid.apple.com/auth/authorize',
    question: {...appleSite, response_type: 'code id_token', response_mode: 'form_post', scope: 'name email', nonce},
    returnTo,
  })
  // `get` gives null for a missing parameter, while a proof leaves it undefined.
  const [token, code] = [said?.get('id_token') ?? undefined, said?.get('code') ?? undefined]
  if (token) checkNonce(token, nonce)
  return said && {token, code}
}

/**
 * `false` marks a way that this build can't offer. `providers` and `signIn` both read this table
 * and so can't disagree: an iPhone build with just a Google ID offers google and apple.
 */
const ways: Record<SocialProvider, false | (() => Promise<SocialProof | undefined>)> = {
  facebook: Boolean(facebookId) && withFacebook,
  google: Boolean(googleId) && withGoogle,
  apple: isApples ? withApple : Boolean(buildConfig.SIGN_IN_WITH_APPLE_ANDROID_CLIENT_ID) && onApplesSite,
}

export const socialSignIn: SocialSignIn = {
  providers: (['facebook', 'google', 'apple'] as const).filter(provider => ways[provider]),
  async setUpApple(clientId, redirectUri) {
    appleSite = {client_id: clientId, redirect_uri: redirectUri}
  },
  async signIn(provider) {
    const way = ways[provider]
    if (!way) throw new Error(`Signing in with ${provider} is not available in this build`)
    return way()
  },
}
