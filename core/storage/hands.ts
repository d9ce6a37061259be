import {KeyValueStore, keyValueStore} from '@/platform/key-value'
import {randomUuid} from '@/platform/random'
import {CurrentUserIdRecord} from './key-value/CurrentUserIdRecord'
import {parseJson} from './parseJson'

const user = new CurrentUserIdRecord(keyValueStore)
/** Whose login a service has ended. They may come back. */
export const ENDED_FOR = 'ENDED_USER_ID'

export const GUEST = 'guest'
const AFTER = 'after '
/** A guest on the phone of somebody whose login has ended: most likely they themselves. */
export const after = (userId: string) => AFTER + userId

/** In whose hands the device is: a user's, a guest's, or a guest's after a user. */
export function hands(): string {
  const ended = keyValueStore.getString(ENDED_FOR)
  return user.get() ?? (ended ? after(ended) : GUEST)
}

/** What becomes of the things that the device keeps when it changes hands. */
export type Fate = 'stay' | 'wait' | 'join' | 'go'

export function fateOf(last: string, now: string): Fate {
  // A guest takes along into their account what they have done before.
  const keeper = last === GUEST ? now.replace(AFTER, '') : last
  if (keeper === now) return 'stay'
  // Unseen, until their user is back.
  if (now === after(keeper)) return 'wait'
  if (keeper === after(now)) return 'join'
  return 'go'
}

/** What the device keeps, by name. */
type Things<Thing> = Readonly<Record<string, Thing>>

/** The things of whoever may come back. Phones encrypt them like all that the app stores. */
const waiting = () => new KeyValueStore('waiting')
const holderOf = (store: string) => `hands/${store}`

/** Changes whenever a user has left, so that a database that hears of it late knows, even if they have signed in again since. */
const ERA = 'era'
const era = () => keyValueStore.getString(ERA) ?? ''
export const beginEra = () => keyValueStore.set(ERA, randomUuid())
const holder = () => `${era()}/${hands()}`

export const isInSameHands = (store: string) => keyValueStore.getString(holderOf(store)) === holder()

/** An earlier version has left the store to whoever has the device now. */
export function adopt(store: string) {
  if (!keyValueStore.contains(holderOf(store))) keyValueStore.set(holderOf(store), holder())
}

/**
 * What a store has to hold from now on in place of what was `found` there; nothing while it is in the same hands. Once it does, it says so
 * by `finish`. If the app is closed before, all of it is done again, which changes nothing.
 */
export function handOver<Thing>(store: string, found: Things<Thing>, join: (waited: Things<Thing>, since: Things<Thing>) => Things<Thing>) {
  adopt(store)
  if (isInSameHands(store)) return undefined
  const now = hands()
  // Whose it was is unknown where the note is damaged: then it is nobody's here.
  const [, lastEra, last] = /^(.*?)\/(.*)$/.exec(keyValueStore.getString(holderOf(store))!) ?? []
  const fate = lastEra === era() ? fateOf(last, now) : 'go'
  const waited = (): Things<Thing> => {
    const kept = parseJson(waiting().getString(store))
    return typeof kept === 'object' && kept ? (kept as Things<Thing>) : {}
  }
  if (fate === 'wait') waiting().set(store, JSON.stringify({...waited(), ...found}))
  const things = {stay: () => found, wait: () => ({}), join: () => join(waited(), found), go: () => ({})}[fate]()
  return {
    fate,
    things: things as Things<Thing>,
    finish() {
      if (fate !== 'wait') waiting().delete(store)
      keyValueStore.set(holderOf(store), `${era()}/${now}`)
    },
  }
}

/** They have stayed away for too long. */
export function dropWaiting() {
  for (const store of waiting().keys()) waiting().delete(store)
}
