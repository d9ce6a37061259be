import {CryptoDigestAlgorithm, CryptoEncoding, digestStringAsync} from 'expo-crypto'
import {openAuthSessionAsync} from 'expo-web-browser'
import {randomUuid} from '@/platform/random'

interface Provider {
  /** Where people sign in, and what it is asked for. */
  page: string
  question: Record<string, string>
  /** The app's own address, to which the page leads back. */
  returnTo: string
}

/** Shows a provider's page. Nothing when somebody turns back there. */
export async function askProvider({page, question, returnTo}: Provider): Promise<URLSearchParams | undefined> {
  const state = randomUuid()
  const answer = await openAuthSessionAsync(`${page}?${new URLSearchParams({...question, state})}`, returnTo)
  if (answer.type !== 'success') return undefined
  const said = new URL(answer.url).searchParams
  // Any app and any page may open the address.
  if (said.get('state') !== state) throw new Error('This answers another question')
  const error = said.get('error')
  if (error && !/denied|cancel/.test(error)) throw new Error(`The provider says "${error}"`)
  return error ? undefined : said
}

interface Tokens {
  id_token?: string
  access_token?: string
}

/** Gets tokens for a code, which is worth nothing to whoever catches it on its way. */
export async function askForTokens({question, ...provider}: Provider & {tokens: string}): Promise<Tokens | undefined> {
  const [nonce, verifier] = [randomUuid(), randomUuid() + randomUuid()]
  const digest = await digestStringAsync(CryptoDigestAlgorithm.SHA256, verifier, {encoding: CryptoEncoding.BASE64})
  const code_challenge = digest.replaceAll('+', '-').replaceAll('/', '_').replace(/=+$/, '')
  const said = await askProvider({
    ...provider,
    question: {...question, response_type: 'code', redirect_uri: provider.returnTo, nonce, code_challenge, code_challenge_method: 'S256'},
  })
  if (!said) return undefined
  const body = new URLSearchParams({
    grant_type: 'authorization_code',
    client_id: question.client_id,
    redirect_uri: provider.returnTo,
    code: said.get('code') ?? '',
    code_verifier: verifier,
    // Google makes them for the service that is to take them, and wants to hear it twice.
    ...(question.audience && {audience: question.audience}),
  })
  const answer = await fetch(provider.tokens, {
    method: 'POST',
    headers: {'content-type': 'application/x-www-form-urlencoded'},
    body: body.toString(),
  })
  if (!answer.ok) throw new Error(`The provider gives no token: ${answer.status}`)
  const tokens: Tokens = await answer.json()
  if (tokens.id_token) checkNonce(tokens.id_token, nonce)
  return tokens
}

/** A token that was made for another sign-in may be stolen. */
export function checkNonce(token: string, nonce: string) {
  const payload = atob(token.split('.')[1].replaceAll('-', '+').replaceAll('_', '/'))
  if ((JSON.parse(payload) as {nonce?: string}).nonce !== nonce) throw new Error('This token was made for another sign-in')
}
