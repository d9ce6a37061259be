import {unescapeHtml} from '@/core/text/masking'
import {capitalizeEveryWord} from '@/core/text/words'

const TITLE_LENGTH = 22

/** A long name is still known by its beginning. An address isn't: its numbers tell the home. */
const shortened = (title: string) => (title.length > TITLE_LENGTH && !/\d/.test(title) ? `${title.slice(0, TITLE_LENGTH)}...` : title)

/** "Price on request" is none: then the message asks for it. */
export const hasPrice = (price?: string | null) => /\d/.test(price ?? '')

interface OfferedHome {
  agentName?: string | null
  /** "SALE" or "RENT". */
  typeCode?: string | null
  title?: string | null
  price?: string | null
  /** A sales office is no person. */
  isOffice?: boolean
}

/** Each layer has the text beside those of its messages. */
type Say = (key: 'lead_recipient', params: {name: string}) => string

/** What a person's first message to the lister says of the home. */
export const leadMessageParams = ({agentName, typeCode, title, price, isOffice}: OfferedHome, t: Say) => ({
  name: agentName && !isOffice ? t('lead_recipient', {name: agentName}) : (agentName ?? ''),
  type: capitalizeEveryWord((typeCode ?? '').toLowerCase()),
  title: shortened(title ?? ''),
  price: unescapeHtml(price ?? ''),
})

/** The address that people pass on: where they came from is nobody's business. Empty for a listing without a page on the web. */
export const removeUrlQueryParams = (url?: string | null): string => (url && /^https?:\/\/\S+$/.test(url) ? url.replace(/\?[^#]*/, '') : '')
