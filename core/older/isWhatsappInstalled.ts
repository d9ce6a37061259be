/*
 * Asks whether the phone can open a WhatsApp link; a failed question counts as no.
 */
import {linking} from '@/platform/linking'

export async function isWhatsappInstalled(): Promise<boolean> {
  try {
    return await linking.canOpenURL('whatsapp://send?text=test')
  } catch {
    return false
  }
}
