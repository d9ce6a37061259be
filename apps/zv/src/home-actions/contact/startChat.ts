import {encodeQuery} from '@/core/older/network/encodeQuery'
import {captureException} from '@/core/report/captureException'
import {linking} from '@/platform/linking'

/** Listers write their numbers with blanks, dashes and brackets. */
const dialled = (number: string) => number.replace(/[\s\-()]/g, '')

export async function initiatePhoneCall(number: string) {
  const link = `tel:${dialled(number)}`
  try {
    await linking.openURL(link)
  } catch (error) {
    captureException(error, {extras: {link}})
  }
}

/** Adds the person to the user's contacts there. LINE takes no text with it. */
export async function initiateLineChat(lineId: string, text?: string) {
  try {
    await linking.openURL(`https://line.me/R/ti/p/~${lineId}`)
  } catch (error) {
    captureException(error, {extras: {lineId, text}})
  }
}

export async function initiateWhatsappChat(number?: string, text?: string) {
  if (!number) return
  const query = encodeQuery({phone: dialled(number).replace(/^[0+]+/, ''), text: text || undefined, timestamp: Date.now()})
  // Phones without the app refuse the link, and there is nothing to be done about it.
  await linking.openURL(`whatsapp://send?${query}`).catch(() => {})
}
