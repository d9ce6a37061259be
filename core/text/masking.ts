import {buildConfig} from '@/platform/build-config'
import {commonRegexp} from './commonRegexp'

const email = new RegExp(commonRegexp.emailInText, 'g')
const website = new RegExp(commonRegexp.website, 'g')
const numberRangeOrPhone = new RegExp(`${commonRegexp.numberRange}|(${commonRegexp.phoneNumber})`, 'g')
const lineId = new RegExp(commonRegexp.line, 'g')

const entities = [
  ['&amp;', '&'],
  ['&quot;', '"'],
  ['&apos;', "'"],
  ['&#39;', "'"],
  ['&lt;', '<'],
  ['&gt;', '>'],
  ['&#x2F;', '/'],
  ['&#8211;', '–'],
] as const

/** Hides e-mail addresses, web addresses, phone numbers and, in Thailand, LINE ids, so that readers make contact through the app. */
export function replaceLeadText({content}: {content: string}): string {
  const masked = content
    .replace(email, match => `${match[0]}***@****`)
    .replace(website, match => `www.${match.replace('https://', '').replace('http://', '').replace('www.', '')[0]}*****`)
    .replace(numberRangeOrPhone, (match, phone?: string) => (phone ? maskPhoneNumber(phone) : match))
  return buildConfig.COUNTRY === 'th' ? masked.replace(lineId, '$1 *****') : masked
}

/** A blank before the number and its plus sign stay, as does its first digit. */
function maskPhoneNumber(match: string) {
  const text = match.replace('(', '')
  const kept = (/^\s/.test(text) ? 2 : 1) + (text.trimStart().startsWith('+') ? 1 : 0)
  return `${text.slice(0, kept)}*****`
}

export function transformListingTitle(title?: string | null): string {
  return title ? replaceLeadText({content: unescapeHtml(title)}) : ''
}

export function unescapeHtml(text: string): string {
  return entities.reduce((decoded, [entity, character]) => decoded.replaceAll(entity, character), text)
}
