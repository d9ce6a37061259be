import {untracked} from 'mobx'

type Makers<Known> = Record<string, (store: Known) => unknown>
type Made<Added> = {readonly [Name in keyof Added]: Added[Name] extends (store: never) => infer Member ? Member : never}

const makers = new Map<string, (store: never) => unknown>()
const stores = new Set<Store>()

/** One of each for the life of the app, made on first use, so that a view model's code can come with its screen. */
class Store {
  private readonly made = new Map<string, unknown>()

  constructor() {
    for (const name of makers.keys()) this.add(name)
    stores.add(this)
  }

  add(name: string) {
    Object.defineProperty(this, name, {configurable: true, get: () => this.memberOf(name)})
  }

  private memberOf(name: string): unknown {
    if (!this.made.has(name)) {
      // A screen may be the first to ask, while it draws: what the member reads in its constructor is not the screen's concern.
      const member = untracked(() => makers.get(name)!(this as never))
      this.made.set(name, member)
      if (isPersisted(member)) void untracked(() => member.hydrateStore())
    }
    return this.made.get(name)
  }
}

function isPersisted(member: unknown): member is {hydrateStore(): Promise<void>} {
  return typeof member === 'object' && member !== null && 'hydrateStore' in member
}

/**
 * Some members of an app's store. Who reads one hands this to `useStore`, and so imports what makes it. A member that keeps
 * its state on the device has loaded it before anybody sees it; one that follows a change stream hears nothing before its first use.
 */
export class Members<Known extends object = object> {
  /** Adds members, made from those known so far. */
  with<Added extends Makers<Known>>(added: Added): Members<Known & Made<Added>> {
    for (const [name, make] of Object.entries(added)) {
      makers.set(name, make)
      for (const store of stores) store.add(name)
    }
    return this as unknown as Members<Known & Made<Added>>
  }

  /** These and others. */
  and<Others extends object>(_others: Members<Others>): Members<Known & Others> {
    return this as unknown as Members<Known & Others>
  }

  /** The app's store with these members. */
  of(store: object): Known {
    return store as Known
  }

  /** A store of its own: one for the app, and one for each test that wants it. */
  newStore(): Known {
    return this.of(new Store())
  }
}

export type StoreWith<Some> = Some extends Members<infer Known> ? Known : never
