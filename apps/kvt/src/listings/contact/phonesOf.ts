import type {Lister, Phone} from '../Listing'

const isWhatsApp = ({label}: Phone) => label?.toLowerCase() === 'whatsapp'

/** The numbers to call somebody at, and the one to write to: it may be that of a business which passes messages on. */
export function phonesOf({contact}: Pick<Lister, 'contact'>) {
  const phones = contact?.phones ?? []
  const chat = phones.find(isWhatsApp)
  return {
    toCall: phones.flatMap(phone => (!isWhatsApp(phone) && phone.number) || []),
    toChat: chat?.via ?? chat?.number ?? undefined,
  }
}
