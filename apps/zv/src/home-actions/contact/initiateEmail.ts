import {encodeQuery} from '@/core/older/network/encodeQuery'
import {captureException} from '@/core/report/captureException'
import {linking} from '@/platform/linking'

/** Opens a new e-mail in the mail app. */
export async function initiateEmail(address: string, subject?: string, body?: string) {
  try {
    await linking.openURL(`mailto:${address}?${encodeQuery({subject, body})}`)
  } catch (error) {
    captureException(error)
  }
}
