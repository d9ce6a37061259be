/*
 * Describes a written enquiry and finds the unsent one that belongs to a contact.
 */
import {unsentEnquiry} from '@/core/enquiry/unsentEnquiry'
import type {Contact} from '@kvt/listings/contact/Contact'
import type {Details} from './enquiryDetails'
import type {Intent} from './intents'

export interface Enquiry extends Details {
  message: string
  /** What a developer is asked for. */
  intents: readonly Intent[]
}

/**
 * Listing 8 and agent 7 give the key "8 7". Without a listing it is "undefined 7". Further
 * entities don't count.
 */
export const unsentTo = ({listing, entities: [entity]}: Contact) => unsentEnquiry(`${listing?.id} ${entity?.id}`)
