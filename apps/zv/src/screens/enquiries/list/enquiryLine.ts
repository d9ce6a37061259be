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

/** The closer it is, the more exactly. */
function ago(time: SentEnquiry['createdOn'], t: Translation['t']) {
  const {value, unit} = DateService.getRelativeTimeDiff(time)
  if (unit === 'second' || unit === 'minute' || unit === 'hour') return t(`time_unit_${unit}s`, {count: value})
  const clock = DateService.format(time, 'hh:mm a', true)
  if (unit === 'day' && value === 1) return t('enquiry_day_before', {time: clock})
  return t('enquiry_time', {date: DateService.format(time, 'D MMMM YYYY', true), time: clock})
}

/** What became of an enquiry, in a line. Only the newer flow hears of the agent's side. */
export function enquiryLine(enquiry: SentEnquiry, isNewEnquiryFlow: boolean, t: Translation['t']): {text: string; color: ColorToken} {
  const {enquiryType, enquiryStatus, createdOn, updatedOn = createdOn, enquiryReceivedTime, agentContactTime} = enquiry
  const since = (provider: string, time: SentEnquiry['createdOn']) =>
    time ? t('enquiry_card_info', {provider, date: ago(time, t)}) : provider
  if (!isAvailable(enquiry)) return {text: t('enquiry_listing_not_available'), color: 'text/error/primary'}
  if (enquiryStatus === EnquiryStatus.NotSent) return {text: t('enquiry_not_sent'), color: 'text/warning/tertiary'}
  if (isNewEnquiryFlow && enquiryStatus === EnquiryStatus.Contacted) {
    return {text: since(t('agent_contacted'), agentContactTime), color: 'text/success/primary'}
  }
  if (isNewEnquiryFlow && enquiryStatus) return {text: since(t('enquiry_received'), enquiryReceivedTime), color: 'text/active/secondary'}
  const date = DateService.format(updatedOn, 'D MMM YYYY', true)
  return {text: t('enquiry_card_info', {provider: t(wayOf(enquiryType)), date}), color: 'text/active/secondary'}
}
