/*
 * Tries the sign-in on a simulated phone whose provider pages, token addresses and Apple dialog
 * are played by `play`. `build` loads the service anew with a set of keys, and `play` sets how the
 * providers answer, honestly or with something odd. The tests then check the proof, or the refusal
 * when state or nonce don't fit. They run for iOS and Android alike, with `phone.OS` deciding what
 * to expect of Apple.
 */
import 'expo'
import {leave, phone, see, start, tap} from '../../scripts/phone/person'
import type {SocialProvider, SocialSignIn} from './types'

const {createHash} = jest.requireActual<typeof import('node:crypto')>('node:crypto')

/**
 * The service reads its keys once, while its module loads. So the modules are dropped and the keys
 * set before the `require`.
 */
function build(keys: object): SocialSignIn {
  jest.resetModules()
  Object.assign(phone.build, keys)
  return (require('.') as typeof import('.')).socialSignIn
}

/**
 * Only the middle part is ever decoded here, so head and signature can be plain words.
 */
const tokenWith = (claims: object) => `head.${btoa(JSON.stringify(claims))}.signature`

/** A provider that gives its tokens only to whoever asked for the code, unless something `odd` happens on the way. */
function play(odd: {state?: string; nonce?: string; error?: string} = {}) {
  // Shared by the two halves of the play: visiting the page fills it, and `give` later compares
  // the token request with it.
  let asked = new URLSearchParams()
  phone.visit = page => {
    asked = new URL(page).searchParams
    // `odd` comes last and so replaces the true state. An `error` travels along beside the code.
    const answer = {code: 'c1', state: asked.get('state')!, ...odd}
    return `${asked.get('redirect_uri')}?${new URLSearchParams(answer)}`
  }
  const give = (sent: string) => {
    const {code, code_verifier, client_id, audience = client_id} = Object.fromEntries(new URLSearchParams(sent))
    // The app sent only the hash of its verifier to the page. Whoever asks for tokens must know
    // the verifier that gives this hash.
    expect(createHash('sha256').update(code_verifier).digest('base64url')).toBe(asked.get('code_challenge'))
    const nonce = odd.nonce ?? asked.get('nonce')
    return JSON.stringify({id_token: tokenWith({nonce, aud: audience, email: 'demo@zorvani.example'}), access_token: `access for ${code}`})
  }
  phone.elsewhere['https://oauth2.googleapis.com/token'] = give
  phone.elsewhere['https://graph.facebook.com/oauth/access_token'] = give
  phone.askApple = ({state, nonce}) => ({
    user: 'u1',
    state: odd.state ?? state,
    identityToken: tokenWith({nonce: odd.nonce ?? nonce}),
    authorizationCode: 'a1',
  })
}

const keys = {FACEBOOK_APP_ID: '12', SIGN_IN_WITH_GOOGLE_IOS_CLIENT_ID: 'for-ios', SIGN_IN_WITH_GOOGLE_ANDROID_CLIENT_ID: 'for-android'}
const apples: SocialProvider[] = phone.OS === 'ios' ? ['apple'] : []

test('only those that the build has keys for are offered; iPhones need none for Apple', async () => {
  expect(build({}).providers).toEqual(apples)
  expect(build(keys).providers).toEqual(['facebook', 'google', ...apples])
})

test('each proves who somebody is, and nobody takes the answer for a link into the app', async () => {
  const service = build(keys)
  const follow = jest.fn()
  // Listens for links into the app, because providers also lead back through an address of the
  // app.
  const stop = (require('../linking') as typeof import('../linking')).linking.subscribe(follow)
  play()
  expect(await service.signIn('facebook')).toEqual({token: 'access for c1'})
  const {token} = (await service.signIn('google'))!
  expect(atob(token!.split('.')[1])).toContain(`for-${phone.OS}`)
  // The same Google sign-in, but with an ID for the service: the audience in the token changes
  // from the app's to 'for-service'.
  const forService = (await build({...keys, SIGN_IN_WITH_GOOGLE_WEB_CLIENT_ID: 'for-service'}).signIn('google'))!.token!
  expect(atob(forService.split('.')[1])).toContain('for-service')
  if (apples.length) expect(await service.signIn('apple')).toEqual({token: expect.stringContaining('head.'), code: 'a1'})
  stop()
  expect(follow).not.toHaveBeenCalled()
})

test('Apple’s site does it for Android, by way of our own service', async () => {
  const service = build({SIGN_IN_WITH_APPLE_ANDROID_CLIENT_ID: 'site'})
  if (phone.OS === 'ios') return
  await service.setUpApple('site', 'https://auth.example/social/apple')
  // Plays two steps in one: Apple posts to the service's address, and the service leads back to
  // the app with state, code and token.
  phone.visit = page => {
    const {state, nonce, redirect_uri} = Object.fromEntries(new URL(page).searchParams)
    expect(redirect_uri).toBe('https://auth.example/social/apple')
    return `com.example.app:/sign-in?${new URLSearchParams({state, code: 'a1', id_token: tokenWith({nonce})})}`
  }
  expect(await service.signIn('apple')).toEqual({token: expect.stringContaining('head.'), code: 'a1'})
})

test('somebody signs in to the app with Google', async () => {
  build(keys)
  play()
  start()
  await tap('Account')
  await tap('Log in')
  await tap('Continue with Google')
  await tap('DM')
  await see('Dana Morel')
  expect(phone.problems).toEqual([])
  await leave()
}, 600_000)

test('nobody is let in by an answer to somebody else, and whoever turns back hears nothing', async () => {
  const service = build(keys)
  // The state is checked as soon as the page leads back, the nonce only once a token is there,
  // hence the two different messages.
  for (const provider of ['google', 'facebook', ...apples] as const) {
    play({state: 'stolen'})
    await expect(service.signIn(provider)).rejects.toThrow('another question')
    play({nonce: 'stolen'})
    await expect(service.signIn(provider)).rejects.toThrow('another sign-in')
  }
  // An error that speaks of denial counts as turning back, and so does a page closed without any
  // answer, as below.
  play({error: 'access_denied'})
  expect(await service.signIn('google')).toBeUndefined()
  phone.visit = () => undefined
  expect(await service.signIn('google')).toBeUndefined()
  phone.askApple = () => {
    throw Object.assign(new Error('Turned back'), {code: 'ERR_REQUEST_CANCELED'})
  }
  if (apples.length) expect(await service.signIn('apple')).toBeUndefined()
})
