import {canEmbed} from '@/platform/web-frame'

/** The page that an embed text shows, if it is one that may load here. */
export function embedAddress(embedText?: string | null): string | undefined {
  const source = /\ssrc="([^"]*)"/i.exec(embedText ?? '')?.[1].replaceAll('&amp;', '&')
  // Many players leave it to the page around them how they are fetched.
  const address = source?.startsWith('//') ? `https:${source}` : source
  return address && canEmbed(address) ? address : undefined
}
