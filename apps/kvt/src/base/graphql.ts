import {claimsOf} from '@/core/account/claimsOf'
import {login} from '@/core/account/login'
import {LostAnswerError, renewingAnswers} from '@/core/account/renewingAnswers'
import {apiEnvironment} from '@/core/config/apiEnvironment'
import {HTTPError, isWebPage, SignedOutError} from '@/core/network/errors'
import {serviceAddress} from '@/core/network/serviceAddress'
import {SENDING_MS, transport} from '@/core/network/transport'
import {unlessAborted} from '@/core/network/unlessAborted'
import {getUserAgent} from '@/core/network/userAgent'
import {within} from '@/core/network/within'
import {captureException} from '@/core/report/captureException'
import {CurrentUserIdRecord} from '@/core/storage/key-value/CurrentUserIdRecord'
import {keyValueStore} from '@/platform/key-value'
import {loginCookies} from '@/platform/login-cookies'
import {developerOptions} from './developerOptions'
import {type TokenRecord, Tokens} from './Tokens'

/** What the service says of one failure. */
interface ServiceError {
  message: string
  statusCode?: number
  msg?: string
  err?: string
}

/** The service has refused. */
export class GraphQLError extends Error {
  override readonly name = 'GraphQLError'
  /** As an answer of that kind would have had. */
  readonly status: number | undefined

  constructor(readonly errors: readonly ServiceError[]) {
    super(errors[0].message)
    this.status = errors[0].statusCode
  }
}

const user = new CurrentUserIdRecord(keyValueStore)
login.awaits(renewingAnswers)
login.observe().subscribe(tokens => tokens ?? loginCookies.forget())

const READING_MS = 10_000
const isChange = (document: string) => document.startsWith('mutation')

interface Options {
  /** Two of its lists belong together by their order. */
  keepsGaps?: boolean
}

/** Null among the records of a list stands for one that is gone, or that the service couldn't read. */
function withoutGaps(value: unknown): unknown {
  if (Array.isArray(value)) return value.filter(item => item !== null).map(withoutGaps)
  if (typeof value !== 'object' || value === null) return value
  return Object.fromEntries(Object.entries(value).map(([name, member]) => [name, withoutGaps(member)]))
}

interface Reply<Answer> {
  data?: Answer | null
  errors?: ServiceError[]
}

/**
 * Errors may stand beside an answer, for a record that couldn't be read or for what follows a change. What was asked for is there all the same, unless
 * the first of its members is missing: the others only go with it.
 */
function answerIn<Answer>({data, errors}: Reply<Answer>): Answer {
  if (!errors?.length) return data as Answer
  const error = new GraphQLError(errors)
  if (!data || Object.values(data)[0] === null) throw error
  captureException(error)
  return data
}

/** Asks with the login of this moment, and keeps the one that an answer brings in its place. */
async function ask<Answer>(document: string, variables: object, patience: number, signal?: AbortSignal): Promise<Answer> {
  const [asker, sent] = [user.get(), Tokens.get()]
  const isSignedIn = asker !== undefined
  function keepRenewed({response}: {response: Response}) {
    if (!isSignedIn) return
    const renewed = loginCookies.sentWith(response)
    if (isWhole(renewed) && renewed.auth_at !== sent.auth_at) renew(renewed, asker)
  }
  const reply = transport
    .post(`${serviceAddress('graphql', apiEnvironment())}/v1/graphql`, {
      json: {query: document, variables},
      headers: {...getUserAgent('kvt'), market: 'MY', 'x-market': 'vedidazev', ...loginCookies.headersWith(sent)},
      credentials: loginCookies.credentials,
      // An answer that may bring a new login has to arrive, whoever still waits for it: the old one is spent.
      signal: isSignedIn ? undefined : signal,
      timeout: isSignedIn ? SENDING_MS : patience,
      // Also of an answer that is a failure or breaks off.
      hooks: {afterResponse: [keepRenewed]},
    })
    .json<Reply<Answer>>()
  const answer = await (isSignedIn
    ? within(
        patience,
        renewingAnswers.follow(reply, {hasRenewed: () => Tokens.get().auth_at !== sent.auth_at, canBeRepeated: !isChange(document)}),
      )
    : reply)
  // Whatever it says is no longer meant for whoever is there.
  if (isSignedIn && asker !== user.get()) throw new SignedOutError()
  return answerIn(answer)
}

/** Asks Kelmora's data service. It fails when there is no answer to the question. */
export async function graphql<Answer>(
  document: string,
  variables: object = {},
  signal?: AbortSignal,
  {keepsGaps = false}: Options = {},
): Promise<Answer> {
  const {delay} = developerOptions.data
  if (delay) await new Promise(resolve => setTimeout(resolve, delay))
  const [asker, {auth_at: carried}] = [user.get(), Tokens.get()]
  const patience = isChange(document) ? SENDING_MS : READING_MS
  const end = Date.now() + patience
  const answered = ask<Answer>(document, variables, patience, signal).catch(async (error: unknown) => {
    if (asker === undefined || asker !== user.get() || !(error instanceof LostAnswerError || isRefusedLogin(error))) throw error
    // Of several questions that carried a login that has run out, one brings the new one and the others are refused.
    const token = await within(end - Date.now(), login.renewed(carried)).catch(() => undefined)
    const rest = end - Date.now()
    // What nobody waits for any more doesn't go out: they may have tried again.
    if (!token || rest <= 0) throw error
    return ask<Answer>(document, variables, rest, signal)
  })
  const data = await (signal ? unlessAborted(answered, signal) : answered)
  return keepsGaps ? data : (withoutGaps(data) as Answer)
}

/** A token that nobody can read takes neither the answer nor the login with it. */
function renew(tokens: TokenRecord, asker: string) {
  try {
    const owner = claimsOf(tokens.auth_at).umstid
    // Browsers don't tell with which answer it came: that may have been a late one to somebody who has left.
    if (owner !== user.get()) loginCookies.forget()
    else if (owner === asker) Tokens.save(tokens)
  } catch (error) {
    captureException(error)
  }
}

/** Either the service says it, or whoever guards it does before. */
const isRefusedLogin = (error: unknown) =>
  error instanceof GraphQLError
    ? error.errors.some(({statusCode}) => statusCode === 401)
    : error instanceof HTTPError && error.response.status === 401 && !isWebPage(error.data)

const isWhole = (cookies: object): cookies is TokenRecord => ['auth_at', 'auth_idt', 'auth_rt'].every(name => name in cookies)

/** Fields that several documents ask for. */
export interface Fragment {
  text: string
  uses?: readonly Fragment[]
}

const withTheirs = (fragments: readonly Fragment[]): Fragment[] =>
  fragments.flatMap(fragment => [fragment, ...withTheirs(fragment.uses ?? [])])

/** An operation with every fragment that it needs, once. */
export const withFragments = (operation: string, ...fragments: Fragment[]) =>
  [operation, ...new Set(withTheirs(fragments).map(({text}) => text))].join('\n')
