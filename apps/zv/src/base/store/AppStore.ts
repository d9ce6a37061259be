import {untracked} from 'mobx'

/** What the store holds. Every view model, repository and service adds itself where it is defined: see `provide`. */
export interface StoreMembers {}

// `provide` makes good what this declares.
// oxlint-disable-next-line typescript/no-unsafe-declaration-merging
export interface AppStore extends StoreMembers {}

type Name = keyof StoreMembers
type Maker = (store: AppStore) => unknown

const makers = new Map<string, Maker>()
const stores = new Set<AppStore>()

/**
 * The root store of the older layer: one of each for the life of the app, made on first use, so that a view model's code can come with
 * its screen. A member that keeps its state on the device has loaded it before anybody sees it. One that follows a change stream hears
 * nothing before its first use.
 */
// oxlint-disable-next-line typescript/no-unsafe-declaration-merging
export class AppStore {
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
      const member = untracked(() => makers.get(name)!(this))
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
 * Adds a member to the store, beside the class it makes. Whoever reads the member imports the file that provides it.
 *
 *   declare module '@zv/base/store/AppStore' {
 *     interface StoreMembers {
 *       homeViewModel: HomeViewModel
 *     }
 *   }
 *   provide('homeViewModel', store => new HomeViewModel({appState: store.appState}))
 */
export function provide<Member extends Name>(name: Member, make: (store: AppStore) => StoreMembers[Member]) {
  makers.set(name, make)
  for (const store of stores) store.add(name)
}

// Types can't tell whether a file was imported; without this its absence would show as "undefined" somewhere else.
const absent = new Proxy(
  {},
  {
    get(_, name) {
      if (/^create[A-Z]|(Model|Repository|Service|Mapper)$/.test(String(name))) {
        throw new Error(`The store has no "${String(name)}" yet: import the file that provides it.`)
      }
    },
  },
)
Object.setPrototypeOf(AppStore.prototype, absent)
