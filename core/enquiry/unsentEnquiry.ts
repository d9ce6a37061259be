import {createAtom, reaction} from 'mobx'
import {Subject} from 'rxjs'
import {isLoginOver} from '@/core/account/endedLogin'
import {login} from '@/core/account/login'
import type {Form} from '@/core/form/Form'
import {outcomeOf} from '@/core/loading/outcomeOf'
import {Result} from '@/core/older/network/OlderResult'
import {isRecord} from '@/core/storage/isRecord'
import {parseJson} from '@/core/storage/parseJson'
import {asyncStorage} from '@/platform/async-storage'

interface Unsent {
  /** Nobody's while a guest writes. */
  writer?: string
  typed: Record<string, unknown>
  /** It was on its way, and nobody has said what became of it. */
  mayHaveArrived?: boolean
}

const KEY = '@storage:unsentEnquiries'

const isUnsent = (value: unknown): value is Unsent => isRecord(value) && 'typed' in value && isRecord(value.typed)
const isAlike = (one: unknown, other: unknown) => typeof one === typeof other && Array.isArray(one) === Array.isArray(other)

/** While a login has ended, its user's words are out of sight: who writes then has a place beside them. */
const MEANWHILE = ' meanwhile'
const placeOf = (about: string) => (isLoginOver() ? about + MEANWHILE : about)

/** What can't be read any more is gone. Whoever is back finds the message that was written last. */
function kept(): Record<string, Unsent> {
  const all = Object.entries(parseJson(asyncStorage.getItemNow(KEY)) ?? {})
  const own: Record<string, Unsent> = {}
  for (const [place, unsent] of all.sort(([one], [other]) => one.length - other.length)) {
    if (!isUnsent(unsent) || (unsent.writer && unsent.writer !== login.owner())) continue
    const about = isLoginOver() ? place : place.replace(MEANWHILE, '')
    const {message} = unsent.typed
    own[about] =
      about === place ? unsent : {...unsent, ...own[about], typed: {...own[about]?.typed, ...(message !== undefined && {message})}}
  }
  return own
}

const changes = createAtom('unsentEnquiries')
/** What a service has taken. */
const taken = new Subject<{about: string; message: unknown}>()

function keep(about: string, unsent?: Unsent) {
  void asyncStorage.setItem(KEY, JSON.stringify({...kept(), [about]: unsent}))
  changes.reportChanged()
}

function ownAbout(about: string): Unsent {
  changes.reportObserved()
  const unsent: Unsent = kept()[about] ?? {typed: {}}
  const writer = login.owner()
  // A guest may have been anybody. Who has signed in since has a name and a number of their own.
  return unsent.writer === writer ? unsent : {writer, typed: {message: unsent.typed.message}}
}

const unsentAt = (about: string) => ({
  /** What a form begins with: its own values, and over them what was typed before. */
  laidOver<Values extends object>(values: Values): Values {
    const {typed} = ownAbout(about)
    const before = Object.entries(values).filter(([name, value]) => isAlike(typed[name], value))
    return {...values, ...Object.fromEntries(before.map(([name]) => [name, typed[name]]))}
  },

  keep(words: object) {
    const {typed, ...own} = ownAbout(about)
    keep(about, {...own, typed: {...typed, ...words}})
  },

  /** Notes that it is on its way before it is: whoever closes the app or goes back before the answer finds that it may have arrived. */
  async send<Answer>(request: () => Promise<Answer>, words: object = {}): Promise<Answer> {
    const {writer, typed, mayHaveArrived} = ownAbout(about)
    const sent = {...typed, ...words}
    keep(about, {writer, typed: sent, mayHaveArrived: true})
    const settle = (failure?: unknown) => {
      // The next user may be writing by now.
      if (login.owner() !== writer) return
      const {message} = sent
      const now = ownAbout(about)
      if (failure) {
        if (outcomeOf(failure) !== 'unknown') keep(about, {...now, mayHaveArrived})
      } else if (now.typed.message === message) {
        taken.next({about, message})
        keep(about)
      }
      // They have gone back meanwhile, and written something else.
      else keep(about, {...now, mayHaveArrived: undefined})
    }
    try {
      const answer = await request()
      settle(answer instanceof Result && !answer.isSuccessful ? answer : undefined)
      return answer
    } catch (error) {
      settle(error)
      throw error
    }
  },

  /** Whoever sends it may send it twice. What the form itself has to say of its last try is newer. */
  isInDoubt({isSending, failure, mayHaveArrived}: Pick<Form<never>, 'isSending' | 'failure' | 'mayHaveArrived'>): boolean {
    return Boolean(ownAbout(about).mayHaveArrived) && !isSending && (!failure || mayHaveArrived)
  },

  /** Keeps every change of a form but those that the app makes by itself. What has been sent from an earlier one leaves it. */
  follow<Values extends {message: string}>(form: Form<Values>, isTyped: (name: keyof Values) => boolean) {
    const following = taken.subscribe(letter => {
      if (letter.about === about && letter.message === form.values.message && !form.isSending) form.set('message', '' as Values['message'])
    })
    const stop = reaction(
      () => form.values,
      (values, before) => {
        // A keyboard may still correct what is on its way.
        if (form.isSending) return
        const names = (Object.keys(values) as (keyof Values)[]).filter(name => values[name] !== before[name] && isTyped(name))
        if (names.length) this.keep(Object.fromEntries(names.map(name => [name, values[name]])))
      },
    )
    return () => {
      following.unsubscribe()
      stop()
    }
  },
})

/**
 * What somebody has written and not sent, through a reload as well, and until they come back when their login ends by itself. The next form
 * to the same lister begins with it.
 */
export const unsentEnquiry = (lister: string) => unsentAt(placeOf(lister))
