import {mailLink} from '@/core/enquiry/contactLinks'
import {captureException} from '@/core/report/captureException'
import {linking} from '@/platform/linking'

/** Opens a new e-mail in the mail app. */
export async function initiateEmail(address: string, subject?: string, body?: string) {
  await linking.openURL(mailLink(address, {subject, body})).catch(captureException)
}
