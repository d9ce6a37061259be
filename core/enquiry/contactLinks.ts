import {encodeQuery} from '@/core/older/network/encodeQuery'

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

/** WhatsApp takes the number with its country code and without what comes before it abroad. */
export function whatsappChatLink({phoneNo, text}: {phoneNo?: string | null; text?: string}): string {
  const phone = normalizedPhoneNumber(phoneNo).replace(/^[+0]+/, '')
  return `whatsapp://send?${encodeQuery({phone, text: text || undefined, timestamp: Date.now()})}`
}

/** Adds the person to the user's contacts there. LINE takes no text with it. */
export const lineChatLink = (lineId: string): string => `https://line.me/R/ti/p/~${encodeAddress(lineId)}`

export const mailLink = (address: string, letter: {subject?: string; body?: string}): string =>
  `mailto:${encodeAddress(address)}?${encodeQuery(letter)}`
