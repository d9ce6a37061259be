import {callLink, lineChatLink, whatsappChatLink} from '@/core/enquiry/contactLinks'
import {captureException} from '@/core/report/captureException'
import {linking} from '@/platform/linking'

export async function initiatePhoneCall(number: string) {
  const link = callLink(number)
  if (link) await linking.openURL(link).catch(captureException)
}

export async function initiateLineChat(lineId: string) {
  await linking.openURL(lineChatLink(lineId)).catch(captureException)
}

export async function initiateWhatsappChat(number?: string, text?: string) {
  if (!number) return
  // Phones without the app refuse the link, and there is nothing to be done about it.
  await linking.openURL(whatsappChatLink({phoneNo: number, text})).catch(() => {})
}
