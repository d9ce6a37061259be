import {linking} from '@/platform/linking'

/** Opens a web address that a page has given, in the browser. Other apps are none of its business. */
export async function openOutside(address: string) {
  const hasScheme = /^[a-z][a-z\d+.-]*:/i.test(address)
  const url = hasScheme ? address : `https://${address}`
  if (!/^https?:\/\/./i.test(url)) throw new Error(`A page wants to open ${url.split(':')[0]}`)
  await linking.openURL(url)
}

/** Follows a link that somebody has pressed in a page: calls, letters and messages are the phone's, all else the browser's. */
export async function followOut(link: string) {
  if (/^(tel|mailto|sms|smsto|mms|mmsto):./i.test(link)) await linking.openURL(link)
  else await openOutside(link)
}

/** Opens what a page of our own may lead to: another site, a call or a letter. Tells whether the phone has something for it. */
export async function openFromPage(address: string): Promise<boolean> {
  if (!/^(https|tel|mailto):./i.test(address)) throw new Error(`A page wants to open ${address.split(':')[0]}`)
  if (!(await linking.canOpenURL(address))) return false
  await linking.openURL(address)
  return true
}
