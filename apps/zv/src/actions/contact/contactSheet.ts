import type {RefObject} from 'react'
import type {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import type {EnquiryType} from '@/core/enquiry/enquiryTypes'
import type {LeadLocation} from '@zv/analytics/trackedTypes'
import type {Agent} from '@zv/listings/agents/Agent'
import type {ListingRecord} from '@zv/listings/ListingRecord'

/** Where somebody stood when they got in touch. */
export interface ContactOrigin {
  currentPage?: AnalyticOrigin
  originPage?: AnalyticOrigin
  searchId?: string
  location?: LeadLocation
}

/** Whom somebody wants to reach, and about which home: one of the two is always there. */
export interface Contact extends ContactOrigin {
  agent?: Agent
  listing?: ListingRecord
  /** What they want, where no home tells it. */
  leadIntent?: EnquiryType
}

/** A screen's sheet with the ways to reach a lister. Cards of a screen without one show no contact button. */
export type ContactSheetRef = RefObject<{present(contact: Contact): void} | null>
