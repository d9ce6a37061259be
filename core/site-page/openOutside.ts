import {linking} from '@/platform/linking'

/** What else a page may lead to is none of its business. */
const isWay = (address: string) => /^(https?|tel|mailto|sms|smsto|mms|mmsto|whatsapp|line):./i.test(address)

/** Follows a link out of a page of ours: to another site, a call, a letter or a message. */
export async function openOutside(link: string) {
  await linking.openURL(addressOf(link))
}

/** The same. Tells whether the phone has something for it. */
export async function openFromPage(link: string): Promise<boolean> {
  const address = addressOf(link)
  if (!(await linking.canOpenURL(address))) return false
  await linking.openURL(address)
  return true
}

function addressOf(link: string) {
  const address = /^[a-z][a-z\d+.-]*:/i.test(link) ? link : `https://${link}`
  if (!isWay(address)) throw new Error(`A page wants to open ${address.split(':')[0]}`)
  return address
}
