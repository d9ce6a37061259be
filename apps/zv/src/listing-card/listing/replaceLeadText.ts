import {commonRegexp} from '@/core/text/commonRegexp'
import {replaceLeadText as replaceContacts} from '@/core/text/masking'
import {buildConfig} from '@/platform/build-config'

const lineId = new RegExp(commonRegexp.line, 'g')

/** Hides every way around the app to get in touch; in Thailand people also write their LINE ids. */
export function replaceLeadText({content}: {content: string}): string {
  const text = replaceContacts({content})
  return buildConfig.COUNTRY === 'th' ? text.replace(lineId, '$1 *****') : text
}
