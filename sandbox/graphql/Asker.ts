import type {Call} from '../http/answers.ts'
import {accountOfSession, startSession, tokenNaming} from '../state/accounts.ts'
import type {Row} from '../state/UserRecords.ts'
import type {World} from '../state/World.ts'

/** The service's own refusal, which comes within an answer. */
export class ServiceRefusal extends Error {
  readonly statusCode: number

  constructor(statusCode: number, message: string) {
    super(message)
    this.statusCode = statusCode
  }
}

/** Who asks the data service. Their login is in cookies, and one that has run out is renewed on the way. */
export class Asker {
  readonly call: Call
  readonly world: World
  /** To be sent with the answer. */
  renewed: string[] = []
  private readonly session?: Row<'session'>

  constructor(call: Call) {
    this.call = call
    this.world = call.world
    this.session = this.findSession()
  }

  private findSession() {
    const {users, switches} = this.world
    const cookie = this.call.context.req.header('cookie') ?? ''
    const {auth_at: accessToken, auth_rt: refreshToken} = Object.fromEntries(cookie.split(/;\s*/).map(pair => pair.split('=', 2)))
    const session = users.all('session').find(session => session.accessToken === accessToken)
    if (!session?.isExpired) return session
    if (session.refreshToken !== refreshToken || switches.settings.refusedRefresh) return undefined
    users.remove(session.id)
    const pair = startSession(users, session.owner, tokenNaming(session.owner))
    const until = new Date(Date.now() + 30 * 24 * 3600_000).toUTCString()
    this.renewed = Object.entries({
      authExtra: '1',
      auth_at: pair.accessToken,
      auth_idt: `id-${session.owner}`,
      auth_rt: pair.refreshToken,
    }).map(([name, value]) => `${name}=${value}; Path=/; Expires=${until}; SameSite=Strict`)
    return users.all('session').find(({accessToken: fresh}) => fresh === pair.accessToken)
  }

  get isKnown() {
    return this.session !== undefined
  }

  /** The account of who asks; guests are told to sign in. */
  get account(): Row<'account'> {
    const account = this.session && accountOfSession(this.world.users, this.session)
    if (!account) throw new ServiceRefusal(401, 'Unauthorized')
    return account
  }
}
