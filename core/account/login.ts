import {BehaviorSubject, filter, map, type Observable, Subject} from 'rxjs'
import {orUnknown} from '@/core/async/orUnknown'
import {PATIENCE_MS} from '@/core/network/transport'
import {changeHands, forgetUntold, takeStock} from '@/core/storage/belongings'
import {beginEra, dropWaiting, ENDED_FOR, type Fate} from '@/core/storage/hands'
import {AuthRecord, type TokenPair} from '@/core/storage/key-value/AuthRecord'
import {CurrentUserIdRecord} from '@/core/storage/key-value/CurrentUserIdRecord'
import {tabs} from '@/platform/browser-tabs'
import {keyValueStore} from '@/platform/key-value'
import {patient} from '@/platform/pace'
import {claimsOf} from './claimsOf'
import type {renewingAnswers} from './renewingAnswers'

// How a login is renewed: whoever was refused asks for it (`renewed`), and all who ask meanwhile wait for the same `renewal`. Once no other
// answer can bring new tokens (`renew`), one tab of the browser asks the service (`exchanged`), and again if that hangs. Each of these
// questions (`exchange`, sent by `askForTokens`) keeps the tokens that it brings, however late, or ends the login.

const pair = new AuthRecord(keyValueStore)
const userId = new CurrentUserIdRecord(keyValueStore)
let renewal: Promise<string | undefined> | undefined
let refusedToken: string | undefined
/** After so long the service is asked once more: the first question may have gone out on a dead line. */
const HANGS_MS = patient(6000)
/** Answers of the login service that are still to come. */
const awaited = new Set<Promise<unknown>>()
/** Where a service renews a login with any of its answers. */
let answers: typeof renewingAnswers | undefined
const ENDED_AT = 'LOGIN_ENDED_AT'
/** For so long all that is theirs waits for them. */
const COMING_BACK_MS = 30 * 24 * 3_600_000
/** What waited is gone. */
const LONG_AGO = '0'
/** Outlasts the app: whoever closes it first is told at its next start. */
const END_UNTOLD = 'LOGIN_END_UNTOLD'

const handovers = new Subject<Fate>()

/**
 * Who is signed in, for both layers and both apps. The device holds the tokens once, and nobody else keeps a copy that could outlive them:
 * whoever gets a pair from a service hands it over here before asking for anything else.
 */
export const login = {
  /** A service has ended the login, and its user hasn't heard of it yet. */
  hasEnded: new BehaviorSubject(keyValueStore.contains(END_UNTOLD)),

  /** Emits what becomes of a user's things: they go when their user has left, and wait for whoever's login has ended by itself. */
  handovers,

  /** Emits when a user has left: they have logged out, or somebody else signs in. Whose login has ended by itself may come back. */
  left: handovers.pipe(filter(fate => fate === 'go')),

  /** Nothing while nobody is signed in. */
  tokens(): TokenPair | undefined {
    const tokens = pair.get()
    return tokens.refreshToken ? tokens : undefined
  },

  /** Who is signed in, or whose login has ended by itself: all that is theirs waits for them. */
  owner(): string | undefined {
    return userId.get() ?? (isWaitedFor() ? keyValueStore.getString(ENDED_FOR) : undefined)
  },

  /** The tokens now and after every change, also by another tab of the browser. */
  observe(): Observable<TokenPair | undefined> {
    return pair.observe().pipe(map(() => login.tokens()))
  },

  /** The user is named when they sign in. */
  keep(tokens: TokenPair, user?: string) {
    pair.set(tokens)
    if (!user) return
    userId.set(user)
    forgetEnd()
    // Pages of the web site let somebody sign in over another user.
    handovers.next(changeHands().fate)
  },

  /** For services that renew a login with any answer: until it is here, the refresh token may be spent. */
  awaits(renewing: typeof renewingAnswers) {
    answers = renewing
  },

  /** The access token in place of one that a service has refused; nothing when there is none to be had. */
  async renewed(refused: string): Promise<string | undefined> {
    const {accessToken} = pair.get()
    if (accessToken !== refused) return accessToken || undefined
    refusedToken = refused
    answers?.hear()
    const asker = userId.get()
    renewal ??= renew(refused).finally(() => (renewal = undefined))
    const token = await renewal
    return userId.get() === asker ? token : undefined
  },

  /** Whether somebody has asked for another access token (this one was refused, has run out or isn't fresh enough), and none has come yet. */
  isRefused: () => refusedToken !== undefined && pair.get().accessToken === refusedToken,

  /** Signs out. Nothing of the user stays on the device. */
  async end() {
    // Without an id nobody would notice that they leave.
    if (login.tokens() && !userId.get()) beginEra()
    pair.delete()
    userId.delete()
    forgetEnd()
    const {handedOver} = changeHands()
    handovers.next('go')
    await handedOver
  },
}

function forgetEnd() {
  keyValueStore.delete(ENDED_FOR)
  keyValueStore.delete(ENDED_AT)
  login.hasEnded.next(false)
}

/** Its service has refused the login for good, which nobody has asked for. */
function endByItself() {
  const user = userId.get()
  if (user) keyValueStore.set(ENDED_FOR, user)
  // Nobody could tell for whom their things wait.
  else beginEra()
  keyValueStore.set(ENDED_AT, String(Date.now()))
  pair.delete()
  userId.delete()
  login.hasEnded.next(true)
  handovers.next(changeHands().fate)
}

function isWaitedFor() {
  const endedAt = keyValueStore.getString(ENDED_AT)
  return endedAt !== undefined && Date.now() - Number(endedAt) <= COMING_BACK_MS
}

/** That this was their phone is known for longer: what was done on it since is nobody else's. */
function forgetWhoStaysAway() {
  if (!keyValueStore.contains(ENDED_FOR)) return
  // Earlier versions kept no date.
  if (!keyValueStore.contains(ENDED_AT)) keyValueStore.set(ENDED_AT, String(Date.now()))
  if (isWaitedFor() || keyValueStore.getString(ENDED_AT) === LONG_AGO) return
  keyValueStore.set(ENDED_AT, LONG_AGO)
  dropWaiting()
  forgetUntold()
}

/** Earlier versions may have kept a login without its user, whom not every token names. */
function findUser() {
  try {
    userId.set(claimsOf(pair.get().accessToken).umstid)
  } catch {}
}

// The app may have been closed in the middle of a sign-out.
if (!login.tokens()) userId.delete()
else if (!userId.get()) findUser()
takeStock()
forgetWhoStaysAway()
login.hasEnded.subscribe(hasEnded => (hasEnded ? keyValueStore.set(END_UNTOLD, 'true') : keyValueStore.delete(END_UNTOLD)))
keyValueStore.changesElsewhere.subscribe(key => {
  // What this tab has in memory is another user's.
  if (key === userId.key) tabs.startAfresh()
  // Told in one tab is told in all.
  if (key === END_UNTOLD && !keyValueStore.contains(END_UNTOLD)) login.hasEnded.next(false)
})

async function renew(refused: string): Promise<string | undefined> {
  await answers?.settled()
  const {accessToken} = pair.get()
  return accessToken === refused ? tabs.oneAtATime('login', () => exchanged(refused)) : accessToken || undefined
}

async function exchanged(refused: string): Promise<string | undefined> {
  const sent = pair.get()
  // Another tab was quicker.
  if (sent.accessToken !== refused) return sent.accessToken || undefined
  const answered = exchange(sent).then(() => true)
  if (!(await orUnknown(answered, HANGS_MS))) await orUnknown(Promise.race([answered, exchange(sent)]), PATIENCE_MS - HANGS_MS)
  const {accessToken} = pair.get()
  return accessToken === refused ? undefined : accessToken
}

/** A refresh token counts once, so its answer is the login, also when nobody waits for it any more. */
async function exchange(sent: TokenPair) {
  const isOver = () => pair.get().refreshToken !== sent.refreshToken
  if (isOver()) return
  const answer = import('./expiredLogin').then(({askForTokens}) => askForTokens(sent.refreshToken))
  awaited.add(answer)
  const renewed = await answer.catch(() => {})
  awaited.delete(answer)
  if (renewed === 'refused') {
    // An answer that is still to come may have spent the token, and bring the new one yet.
    await Promise.all([answers?.ended(), Promise.allSettled(awaited)])
    if (!isOver()) endByItself()
  } else if (renewed && !isOver()) login.keep({...sent, ...renewed})
}
