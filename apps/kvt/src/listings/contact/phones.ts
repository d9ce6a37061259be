import {normalizedPhoneNumber} from '@/core/enquiry/contactLinks'
import type {Phone} from '../Listing'
import type {Entity} from './Contact'

export interface Reachable {
  entity: Entity
  number: string
  /** Writes to a business number that passes messages on. */
  isVia?: boolean
}

const isWhatsApp = ({label}: Phone) => label?.toLowerCase() === 'whatsapp'
const phonesOf = ({contact}: Entity) => contact?.phones ?? []

/** Who can be called, at each of their numbers. What holds no number is none. */
export const waysToCall = (entities: readonly Entity[]): Reachable[] =>
  entities.flatMap(entity =>
    phonesOf(entity).flatMap(phone => (!isWhatsApp(phone) && normalizedPhoneNumber(phone.number) ? {entity, number: phone.number!} : [])),
  )

/** Who can be written to. */
export const waysToChat = (entities: readonly Entity[]): Reachable[] =>
  entities.flatMap(entity =>
    phonesOf(entity)
      .filter(isWhatsApp)
      .flatMap(({via, number}) => {
        const known = via || number
        return known && normalizedPhoneNumber(known) ? {entity, number: known, isVia: Boolean(via)} : []
      }),
  )
