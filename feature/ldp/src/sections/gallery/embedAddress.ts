import {canEmbed} from '@/platform/web-frame'

/** The page that an embed text shows, if it is one that may load here. */
export function embedAddress(embedText?: string | null): string | undefined {
  const address = /\ssrc="([^"]*)"/i.exec(embedText ?? '')?.[1].replaceAll('&amp;', '&')
  return address && canEmbed(address) ? address : undefined
}
