import {embeddedSource} from '@/core/text/videoLinks'
import {canEmbed} from '@/platform/web-frame'

/** The page that an embed text shows, if it is one that may load here. */
export function embedAddress(embedText?: string | null): string | undefined {
  const address = embeddedSource(embedText ?? '')
  return address && canEmbed(address) ? address : undefined
}
