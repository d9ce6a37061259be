import {Hono, type Context, type MiddlewareHandler} from 'hono'
import {parse} from 'qs'
import type {Market} from '../../core/market-data/types.ts'
import type {Answering} from '../answers/answering.ts'
import {accountOfSession, ownerOf} from '../state/accounts.ts'
import type {ServiceName} from '../state/Switches.ts'
import type {Row} from '../state/UserRecords.ts'
import type {World} from '../state/World.ts'
import {BadRequest, type Check, oneOf, optional, record} from './checks.ts'

/** An answer other than 200. */
export class Refusal extends Error {
  readonly status: 400 | 401 | 403 | 404 | 409 | 429 | 500

  constructor(status: Refusal['status'], message: string) {
    super(message)
    this.status = status
  }
}

/** Some services write it in capitals. */
const region = optional((value, name) => oneOf('sg', 'my', 'th', 'kvt')(typeof value === 'string' ? value.toLowerCase() : value, name))
const locale = optional(oneOf('en', 'th'))

/** A request, as a handler sees it. */
export class Call {
  readonly context: Context
  readonly world: World
  private readonly sent: unknown

  constructor(context: Context, world: World, sent: unknown) {
    this.context = context
    this.world = world
    this.sent = sent
  }

  get sentQuery(): Record<string, unknown> {
    const query = new URL(this.context.req.url).search.slice(1)
    return parse(query, {arrayLimit: 500, depth: 5})
  }

  /** The query; members it doesn't name are refused. Every client adds region and locale. */
  query<Checks extends Record<string, Check<any>>>(checks: Checks) {
    return record({region, locale, ...checks})(this.sentQuery, '')
  }

  body<Value>(check: Check<Value>): Value {
    return check(this.sent, '')
  }

  readonly param = (name: string): string => {
    return this.context.req.param(name) ?? ''
  }

  id(name = 'id'): number {
    const id = Number(this.param(name))
    if (!Number.isSafeInteger(id)) throw new BadRequest(`"${this.param(name)}" is no id`)
    return id
  }

  /** The second app is Malaysian. */
  get market(): Market {
    const {region: query} = this.sentQuery
    const asked =
      region(Array.isArray(query) ? query.at(-1) : query, 'region') ?? region((this.sent as any)?.searchParams?.region, 'region')
    if (!asked) throw new BadRequest('"region" is missing; expected sg, my or th')
    return asked === 'kvt' ? 'my' : asked
  }

  get answering(): Answering {
    const {req} = this.context
    const {locale: query, language} = this.sentQuery
    const asked = locale(query ?? language ?? (this.sent as any)?.searchParams?.locale, 'locale')
    const protocol = req.header('x-forwarded-proto') ?? new URL(req.url).protocol.slice(0, -1)
    return {origin: `${protocol}://${req.header('host') ?? 'localhost'}`, locale: asked ?? 'en', now: new Date()}
  }

  /** The person whose access token came along. */
  get account(): Row<'account'> | undefined {
    const session = this.refuseExpired()
    return session && accountOfSession(this.world.users, session)
  }

  refuseExpired(): Row<'session'> | undefined {
    const token = /^Bearer (.+)$/.exec(this.context.req.header('authorization') ?? '')?.[1]
    if (!token) return undefined
    const session = this.world.users.all('session').find(({accessToken}) => accessToken === token)
    if (!session || session.isExpired) throw new Refusal(401, 'The access token has expired')
    return session
  }

  /** The owner of what is empty rather than forbidden to people who aren't signed in. */
  get ownerOrNobody(): string {
    return this.account ? ownerOf(this.account) : ''
  }

  /** Whoever isn't signed in is told to. */
  get person(): Row<'account'> {
    const {account} = this
    if (!account) throw new Refusal(401, 'Sign in first')
    return account
  }

  get owner(): string {
    return ownerOf(this.person)
  }
}

type Handler = (call: Call) => unknown

/** Answers by "METHOD /path". A handler gives what is sent as JSON, nothing for an empty answer, or a whole Response. */
export type Answers = Record<string, Handler>

export function answer(world: World, service: ServiceName, answers: Answers): Hono {
  const app = new Hono()
  const effects = effectsOn(world, service)
  for (const [route, handler] of Object.entries(answers)) {
    const [method, path] = route.split(' ')
    app.on(method, path, effects, async context => {
      const call = new Call(context, world, await sentIn(context))
      // A token that has run out is refused wherever it is shown, except where a new one is fetched, and by web pages, which ask for one.
      if (service !== 'auth' && service !== 'pages') call.refuseExpired()
      const given = await handler(call)
      if (given instanceof Response) return given
      return given === undefined ? context.body(null, 200) : context.json(given as object)
    })
  }
  return app
}

async function sentIn({req}: Context): Promise<unknown> {
  const text = await req.text()
  if (!text) return undefined
  if (req.header('content-type')?.includes('x-www-form-urlencoded')) return parse(text, {arrayLimit: 500, depth: 5})
  try {
    return JSON.parse(text)
  } catch {
    throw new BadRequest('The body is neither JSON nor a form')
  }
}

const webPage = (title: string) => `<!doctype html><html><head><title>${title}</title></head><body><h1>${title}</h1></body></html>`

const wait = async (delay: number) => {
  if (delay > 0) await new Promise(done => setTimeout(done, delay))
}

function effectsOn(world: World, service: ServiceName): MiddlewareHandler {
  const {switches} = world
  return async (context, next) => {
    const {before, after} = switches.delaysOf(service)
    const {resets} = world
    await wait(before)
    // What somebody asked who has left since would show up in a state that they never saw.
    if (world.resets !== resets && context.env?.incoming?.socket?.destroyed) return context.body(null, 503)
    if (switches.isOn('offline', service)) {
      // Cut the line, as a lost connection does.
      context.env?.incoming?.socket?.destroy()
      return context.body(null, 503)
    }
    if (switches.isOn('blocked', service)) return context.html(webPage('Just a moment...'), 403, {'cf-ray': '8f2c41d9bb7e5a03-SIN'})
    if (switches.isOn('html', service)) return context.html(webPage('Welcome'))
    if (switches.isOn('failing', service)) return context.json({error: 'The service is failing, as switched'}, 500)
    await next()
    await wait(after)
  }
}
