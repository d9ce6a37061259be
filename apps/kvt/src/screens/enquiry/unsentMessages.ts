import {login} from '@/core/account/login'
import {parseJson} from '@/core/storage/parseJson'
import {asyncStorage} from '@/platform/async-storage'
import type {Contact} from '@kvt/listings/contact/Contact'

const KEY = '@storage:unsentMessages'
login.left.subscribe(() => void asyncStorage.removeItem(KEY))

const kept = () => (parseJson(asyncStorage.getItemNow(KEY)) ?? {}) as Record<string, string>
const keyOf = ({listing, entities: [entity]}: Contact) => `${listing?.id} ${entity?.id}`

function keep(contact: Contact, message?: string) {
  void asyncStorage.setItem(KEY, JSON.stringify({...kept(), [keyOf(contact)]: message}))
}

/** What somebody has written and not sent, through a reload as well. The next form to the same lister begins with it. */
export const unsentMessages = {
  keep: (contact: Contact, message: string) => keep(contact, message),
  of: (contact: Contact): string | undefined => kept()[keyOf(contact)],
  drop: (contact: Contact) => keep(contact),
}
