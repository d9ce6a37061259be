import {linking} from '@/platform/linking'

/** Opens a web address that a page has given, in the browser. Other apps are none of its business. */
export async function openOutside(address: string) {
  const hasScheme = /^[a-z][a-z\d+.-]*:/i.test(address)
  const url = hasScheme ? address : `https://${address}`
  if (!/^https?:\/\/./i.test(url)) throw new Error(`A page wants to open ${url.split(':')[0]}`)
  await linking.openURL(url)
}
