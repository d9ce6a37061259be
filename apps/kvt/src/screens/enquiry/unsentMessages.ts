import {login} from '@/core/account/login'
import type {Contact} from '@kvt/listings/contact/Contact'

const messages = new Map<string, string>()
login.left.subscribe(() => messages.clear())

const keyOf = ({listing, entities: [entity]}: Contact) => `${listing?.id} ${entity?.id}`

/** What somebody had written who left the form before it failed. The next form to the same lister begins with it. */
export const unsentMessages = {
  keep: (contact: Contact, message: string) => void messages.set(keyOf(contact), message),
  of: (contact: Contact) => messages.get(keyOf(contact)),
  drop: (contact: Contact) => void messages.delete(keyOf(contact)),
}
