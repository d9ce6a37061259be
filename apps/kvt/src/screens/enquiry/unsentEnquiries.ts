import {login} from '@/core/account/login'
import {parseJson} from '@/core/storage/parseJson'
import {asyncStorage} from '@/platform/async-storage'
import type {Contact} from '@kvt/listings/contact/Contact'
import type {Details} from './enquiryDetails'
import type {Intent} from './intents'

export interface Enquiry extends Details {
  message: string
  /** What a developer is asked for. */
  intents: readonly Intent[]
}

interface Unsent {
  /** Nobody's while a guest writes. */
  writer?: string
  typed: Partial<Enquiry>
}

const KEY = '@storage:unsentEnquiries'
login.left.subscribe(() => void asyncStorage.removeItem(KEY))

/** Somebody may have left before this code was there to hear it. */
function kept() {
  const all = (parseJson(asyncStorage.getItemNow(KEY)) ?? {}) as Record<string, Unsent>
  return Object.fromEntries(Object.entries(all).filter(([, {writer}]) => !writer || writer === login.owner()))
}
const keyOf = ({listing, entities: [entity]}: Contact) => `${listing?.id} ${entity?.id}`

function keep(contact: Contact, unsent?: Unsent) {
  void asyncStorage.setItem(KEY, JSON.stringify({...kept(), [keyOf(contact)]: unsent}))
}

/** What somebody has written and not sent, through a reload as well. The next form to the same lister begins with it. */
export const unsentEnquiries = {
  keep: (contact: Contact, typed: Partial<Enquiry>) => keep(contact, {writer: login.owner(), typed}),
  of(contact: Contact): Partial<Enquiry> {
    const {writer, typed}: Unsent = kept()[keyOf(contact)] ?? {typed: {}}
    // A guest may have been anybody. Who has signed in since has a name and a number of their own.
    return writer === login.owner() ? typed : {message: typed.message}
  },
  drop: (contact: Contact) => keep(contact),
}
