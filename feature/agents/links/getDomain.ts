import {urlOf} from '@/core/text/videoLinks'

/** The host of an address, with or without its scheme; what isn't an address stays as it is. */
export function getDomain(text: string): string {
  const address = text.trim().replace(/^:\/\//, '')
  return address && (urlOf(address.includes('://') ? address : `https://${address}`)?.hostname ?? text)
}
