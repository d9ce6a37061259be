import {DateService} from '@/core/dates/DateService'
import {EnquiryStatus, type LeadType} from '@/core/enquiry/enquiryTypes'
import type {TextKey} from '@/core/i18n/older/TextKey'
import type {ColorToken} from '@/design-system/theme/VandraTheme'
import type {SentEnquiry} from '@zv/actions/contact/EnquiriesRepository'
import type {Translation} from '@zv/base/providers/TranslationProvider'

const ways = {
  call: 'enquiry_way_call',
  phone_reveal: 'enquiry_way_call',
  whatsapp: 'enquiry_way_whatsapp',
  line: 'enquiry_way_line',
  contact_form: 'enquiry_way_contact_form',
  email: 'enquiry_way_contact_form',
} as const satisfies {[Type in LeadType as Lowercase<Type>]?: TextKey}

/** The services keep it in capitals or as it came. */
const wayOf = (enquiryType = '') => ways[enquiryType.toLowerCase() as keyof typeof ways] ?? 'enquiry_way_other'

export const isAvailable = ({listing}: SentEnquiry) => listing.statusCode === 'ACT'

/** What became of an enquiry, in a line. Only the newer flow hears of the agent's side. */
export function enquiryLine(enquiry: SentEnquiry, isNewEnquiryFlow: boolean, t: Translation['t']): {text: string; color: ColorToken} {
  const {enquiryType, enquiryStatus, createdOn, updatedOn = createdOn, enquiryReceivedTime, agentContactTime} = enquiry
  const on = (provider: string, date?: SentEnquiry['createdOn']) =>
    t('enquiry_card_info', {provider, date: DateService.format(date, 'D MMM YYYY', true)})
  if (!isAvailable(enquiry)) return {text: t('enquiry_listing_not_available'), color: 'text/error/primary'}
  if (enquiryStatus === EnquiryStatus.NotSent) return {text: t('enquiry_not_sent'), color: 'text/warning/tertiary'}
  if (isNewEnquiryFlow && enquiryStatus === EnquiryStatus.Contacted) {
    return {text: on(t('agent_contacted'), agentContactTime), color: 'text/success/primary'}
  }
  if (isNewEnquiryFlow && enquiryStatus) return {text: on(t('enquiry_received'), enquiryReceivedTime), color: 'text/active/secondary'}
  return {text: on(t(wayOf(enquiryType)), updatedOn), color: 'text/active/secondary'}
}
