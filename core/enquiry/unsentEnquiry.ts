import {reaction} from 'mobx'
import {login} from '@/core/account/login'
import type {Form} from '@/core/form/Form'
import {parseJson} from '@/core/storage/parseJson'
import {asyncStorage} from '@/platform/async-storage'

interface Unsent {
  /** Nobody's while a guest writes. */
  writer?: string
  typed: Record<string, unknown>
}

const KEY = '@storage:unsentEnquiries'

const isRecord = (value: unknown): value is object => typeof value === 'object' && value !== null && !Array.isArray(value)
const isUnsent = (value: unknown): value is Unsent => isRecord(value) && 'typed' in value && isRecord(value.typed)
const isAlike = (one: unknown, other: unknown) => typeof one === typeof other && Array.isArray(one) === Array.isArray(other)

/** What can't be read any more is gone. */
function kept(): Record<string, Unsent> {
  const all = Object.entries(parseJson(asyncStorage.getItemNow(KEY)) ?? {})
  return Object.fromEntries(all.filter(([, unsent]) => isUnsent(unsent) && (!unsent.writer || unsent.writer === login.owner())))
}

const keep = (about: string, unsent?: Unsent) => void asyncStorage.setItem(KEY, JSON.stringify({...kept(), [about]: unsent}))

function typedIn(about: string): Unsent['typed'] {
  const {writer, typed}: Unsent = kept()[about] ?? {typed: {}}
  // A guest may have been anybody. Who has signed in since has a name and a number of their own.
  return writer === login.owner() ? typed : {message: typed.message}
}

/**
 * What somebody has written and not sent, through a reload as well, and until they come back when their login ends by itself. The next form
 * to the same lister begins with it.
 */
export const unsentEnquiry = (about: string) => ({
  /** What a form begins with: its own values, and over them what was typed before. */
  laidOver<Values extends object>(values: Values): Values {
    const typed = typedIn(about)
    const before = Object.entries(values).filter(([name, value]) => isAlike(typed[name], value))
    return {...values, ...Object.fromEntries(before.map(([name]) => [name, typed[name]]))}
  },

  keep: (typed: object) => keep(about, {writer: login.owner(), typed: {...typedIn(about), ...typed}}),

  drop: () => keep(about),

  /** Keeps every change of a form but those that the app makes by itself. */
  follow<Values extends object>(form: Form<Values>, isTyped: (name: keyof Values) => boolean) {
    return reaction(
      () => form.values,
      (values, before) => {
        const names = (Object.keys(values) as (keyof Values)[]).filter(name => values[name] !== before[name] && isTyped(name))
        if (names.length) this.keep(Object.fromEntries(names.map(name => [name, values[name]])))
      },
    )
  },
})
