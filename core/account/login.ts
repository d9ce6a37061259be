import {BehaviorSubject, map, type Observable, Subject} from 'rxjs'
import {apiEnvironment} from '@/core/config/apiEnvironment'
import {XClientAuth} from '@/core/config/XClientAuth'
import {blockedByCloudflare, HTTPError, isWebPage} from '@/core/network/errors'
import {serviceAddress} from '@/core/network/serviceAddress'
import {transport} from '@/core/network/transport'
import {getUserAgent} from '@/core/network/userAgent'
import {forgetUntold, forgetUser} from '@/core/storage/forgetUser'
import {AuthRecord, type TokenPair} from '@/core/storage/key-value/AuthRecord'
import {CurrentUserIdRecord} from '@/core/storage/key-value/CurrentUserIdRecord'
import {tabs} from '@/platform/browser-tabs'
import {buildConfig} from '@/platform/build-config'
import {keyValueStore} from '@/platform/key-value'

const pair = new AuthRecord(keyValueStore)
const userId = new CurrentUserIdRecord(keyValueStore)
let renewal: Promise<string | undefined> | undefined
const answers = new Set<Promise<unknown>>()
/** Whose login a service has ended. They may come back. */
const ENDED_FOR = 'ENDED_USER_ID'
const ENDED_AT = 'LOGIN_ENDED_AT'
/** For so long what they left undone waits for them. */
const COMING_BACK_MS = 30 * 24 * 3_600_000
/** Outlasts the app: whoever closes it first is told at its next start. */
const END_UNTOLD = 'LOGIN_END_UNTOLD'

/**
 * Who is signed in, for both layers and both apps. The device holds the tokens once, and nobody else keeps a copy that could outlive them:
 * whoever gets a pair from a service hands it over here before asking for anything else.
 */
export const login = {
  /** A service has ended the login, and its user hasn't heard of it yet. */
  hasEnded: new BehaviorSubject(keyValueStore.contains(END_UNTOLD)),

  /** Emits when a user has left: they have logged out, or somebody else signs in. Whose login has ended by itself may come back. */
  left: new Subject<void>(),

  /** Nothing while nobody is signed in. */
  tokens(): TokenPair | undefined {
    const tokens = pair.get()
    return tokens.refreshToken ? tokens : undefined
  },

  /** Who is signed in, or whose login has ended by itself: what they left undone waits for them. */
  owner(): string | undefined {
    return userId.get() ?? keyValueStore.getString(ENDED_FOR)
  },

  /** The tokens now and after every change, also by another tab of the browser. */
  observe(): Observable<TokenPair | undefined> {
    return pair.observe().pipe(map(() => login.tokens()))
  },

  /** The user is named when they sign in. */
  keep(tokens: TokenPair, user?: string) {
    const last = login.owner()
    const isSignedIn = userId.get() !== undefined
    pair.set(tokens)
    if (!user) return
    userId.set(user)
    forgetEnd()
    if (last === undefined || last === user) return
    forgetUntold()
    // Pages of the web site let somebody sign in over another user.
    if (isSignedIn) void forgetUser()
    login.left.next()
  },

  /** For services that renew a login with any answer: until it is here, the refresh token may be spent. */
  async mayRenew<Answer>(answer: Promise<Answer>): Promise<Answer> {
    answers.add(answer)
    try {
      return await answer
    } finally {
      answers.delete(answer)
    }
  },

  /** The access token in place of one that a service has refused; nothing when there is none to be had. */
  async renewed(refused: string): Promise<string | undefined> {
    const {accessToken} = pair.get()
    if (accessToken !== refused) return accessToken || undefined
    const asker = userId.get()
    renewal ??= tabs.oneAtATime('login', () => renew(refused)).finally(() => (renewal = undefined))
    const token = await renewal
    return userId.get() === asker ? token : undefined
  },

  /** Signs out. Nothing of the user stays on the device. */
  async end() {
    pair.delete()
    userId.delete()
    forgetEnd()
    const forgotten = forgetUser()
    login.left.next()
    await forgotten
  },
}

function forgetEnd() {
  keyValueStore.delete(ENDED_FOR)
  keyValueStore.delete(ENDED_AT)
  login.hasEnded.next(false)
}

/** Its service has refused the login for good, which nobody has asked for. */
async function endByItself() {
  const user = userId.get()
  if (user) keyValueStore.set(ENDED_FOR, user)
  keyValueStore.set(ENDED_AT, String(Date.now()))
  pair.delete()
  userId.delete()
  login.hasEnded.next(true)
  await forgetUser({mayComeBack: true})
}

function forgetWhoStaysAway() {
  if (!keyValueStore.contains(ENDED_FOR)) return
  const endedAt = keyValueStore.getString(ENDED_AT)
  // Earlier versions kept no date.
  if (!endedAt) keyValueStore.set(ENDED_AT, String(Date.now()))
  else if (Date.now() - Number(endedAt) > COMING_BACK_MS) {
    keyValueStore.delete(ENDED_FOR)
    keyValueStore.delete(ENDED_AT)
    forgetUntold()
  }
}

forgetWhoStaysAway()
login.hasEnded.subscribe(hasEnded => (hasEnded ? keyValueStore.set(END_UNTOLD, 'true') : keyValueStore.delete(END_UNTOLD)))
keyValueStore.changesElsewhere.subscribe(key => {
  // What this tab has in memory is another user's.
  if (key === userId.key) tabs.startAfresh()
  // Told in one tab is told in all.
  if (key === END_UNTOLD && !keyValueStore.contains(END_UNTOLD)) login.hasEnded.next(false)
})

async function renew(refused: string): Promise<string | undefined> {
  await Promise.allSettled(answers)
  const sent = pair.get()
  // Another tab or one of these answers was quicker.
  if (sent.accessToken !== refused) return sent.accessToken || undefined
  try {
    const {accessToken, refreshToken} = await exchange(sent.refreshToken)
    if (accessToken && refreshToken && pair.get().refreshToken === sent.refreshToken) login.keep({...sent, accessToken, refreshToken})
  } catch (error) {
    if (refuses(error) && pair.get().refreshToken === sent.refreshToken) await endByItself()
  }
  const {accessToken} = pair.get()
  return accessToken === refused ? undefined : accessToken
}

/** However long it takes: a refresh token counts once, so its answer is the login. */
function exchange(refreshToken: string) {
  const address = serviceAddress('auth', apiEnvironment(), buildConfig.BUILD_PROFILE)
  return transport
    .post(`${address}/v1/jwt/refresh-token`, {
      headers: {
        ...getUserAgent(buildConfig.BUILD_PROFILE),
        ...new XClientAuth().headers(),
        'Content-Type': 'application/x-www-form-urlencoded',
      },
      body: new URLSearchParams({grant_type: 'refresh_token', refresh_token: refreshToken}).toString(),
      timeout: false,
    })
    .json<Partial<TokenPair>>()
}

/** Only the service's own refusal ends a login; a bad connection or a failing service says nothing about the token. */
function refuses(error: unknown) {
  if (!(error instanceof HTTPError) || ![400, 401, 403].includes(error.response.status)) return false
  return !blockedByCloudflare(error) && !isWebPage(error.data)
}
