import {convertYoutubeUrlToEmbedLink, urlOf} from '@/core/text/videoLinks'
import {canEmbed} from '@/platform/web-frame'

/** The page of a player with what we ask of it; nothing for an address that may not load here. */
export function playerAddress(mediaUrl: string | undefined, settings: Record<string, string>): string | undefined {
  const address = urlOf(convertYoutubeUrlToEmbedLink(mediaUrl ?? '') ?? '')
  if (!address || !canEmbed(address.href)) return undefined
  for (const [name, value] of Object.entries(settings)) address.searchParams.set(name, value)
  return address.href
}

/** Waits to be opened. */
export const AS_PREVIEW = {autoplay: '0'}

/** Plays at once, without sound until somebody wants it, and with nothing around it that leads away. */
export const AS_PLAYER = {
  autoplay: '1',
  mute: '1',
  enablejsapi: '1',
  playsinline: '1',
  controls: '1',
  showinfo: '0',
  rel: '0',
  fs: '0',
  modestbranding: '0',
  iv_load_policy: '3',
  disablekb: '1',
  fullscreen_button: '0',
  closed_caption: '0',
  timestamp: '0',
  play_button: '1',
}
