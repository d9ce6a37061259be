import {COUNTRY_CALLING_CODE, type Country} from '@/core/config/markets'
import {encodeQuery} from '@/core/older/network/encodeQuery'
import {buildConfig} from '@/platform/build-config'

// Listers type their numbers, ids and addresses themselves: nothing in them may change what a link does.

/** The first number in a text, as digits behind one plus sign at most. Shorter runs of digits are commands to the phone, such as "*31#". */
export function normalizedPhoneNumber(number?: string | null): string {
  const [first = ''] = /\+?\s*\d(?:[\s().\-‐-―]*\d){2,}/.exec(number ?? '') ?? []
  return first.replace(/[^+\d]/g, '')
}

const encodeAddress = (address: string) => encodeURIComponent(address.trim()).replaceAll('%40', '@')

/** Empty where there is no number to call. */
export function callLink(number?: string | null): string {
  const called = normalizedPhoneNumber(number)
  return called && `tel:${called}`
}

/** Begins a text message. Some phones look for what it says behind "?", some behind "&". */
export const smsLink = ({phoneNo, text}: {phoneNo?: string | null; text: string}): string =>
  `sms:${normalizedPhoneNumber(phoneNo)}?&${encodeQuery({body: text})}`

/**
 * How a number of the market begins where its country code is missing. Mobile numbers may come without the 0, too, which is no part of them
 * abroad. A library for three rules would weigh more than the page.
 */
const withoutCode: Record<Country, RegExp> = {
  sg: /^(?=[3689]\d{7}$)/,
  my: /^0(?=[1-9])|^(?=1\d{8,9}$)/,
  th: /^0(?=[1-9])|^(?=[689]\d{8}$)/,
}

/** The country code first, without what comes before it abroad, or after it at home. */
function internationalNumber(number?: string | null): string {
  const {COUNTRY} = buildConfig
  return normalizedPhoneNumber(number)
    .replace(withoutCode[COUNTRY], COUNTRY_CALLING_CODE[COUNTRY])
    .replace(/^[+0]+/, '')
    .replace(/^(6[056])0/, '$1')
}

/** How mobile numbers go on after their country's code. */
const mobile: Record<string, RegExp> = {'65': /^[89]/, '60': /^1/, '66': /^[689]/}

/** Whether a text message can reach a number. Of countries whose numbers we don't know it is taken for granted. */
export function isMobileNumber(number?: string | null): boolean {
  const digits = internationalNumber(number)
  const rule = mobile[digits.slice(0, 2)]
  return digits !== '' && (!rule || rule.test(digits.slice(2)))
}

export function whatsappChatLink({phoneNo, text}: {phoneNo?: string | null; text?: string}): string {
  const phone = internationalNumber(phoneNo)
  return `whatsapp://send?${encodeQuery({phone, text: text || undefined, timestamp: Date.now()})}`
}

/** Adds the person to the user's contacts there. LINE takes no text with it. */
export const lineChatLink = (lineId: string): string => `https://line.me/R/ti/p/~${encodeAddress(lineId)}`

export const mailLink = (address: string, letter: {subject?: string; body?: string}): string =>
  `mailto:${encodeAddress(address)}?${encodeQuery(letter)}`

/** The page that somebody typed the address of, with or without "https://". Empty for links of any other kind. */
export function webLink(address?: string | null): string {
  const typed = address?.trim() ?? ''
  if (/^https?:\/\/[^\s/?#@]+(?:[/?#]\S*)?$/i.test(typed)) return typed
  return /^[^\s/?#:@]+\.[^\s/?#:@]+(?::\d+)?(?:[/?#]\S*)?$/.test(typed) ? `https://${typed}` : ''
}
