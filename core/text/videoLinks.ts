import {canEmbed} from '@/platform/web-frame/canEmbed'

const videoAddresses = [/youtube(?:-nocookie)?\.com\/embed\/([\w-]+)/, /youtube\.com\/shorts\/([\w-]+)/, /player\.vimeo\.com\/video\/(\d+)/]

/** The id in a video's address, or in the markup that embeds it. */
export function extractVideoID(text: string): string | null {
  for (const address of videoAddresses) {
    const match = address.exec(text)
    if (match) return match[1]
  }
  return null
}

// Lazy loaders keep other addresses in "data-src".
const frameSource = /<iframe\b[^>]*?\ssrc=(["'])(.*?)\1/i

/** What the first frame in a text loads, as it is written there. */
export const extractSrc = (html: string): string | null => frameSource.exec(html)?.[2] ?? null

/** The page that embedding markup loads; undefined for a plain address. */
export function embeddedSource(html: string): string | undefined {
  const source = extractSrc(html)?.replaceAll('&amp;', '&')
  // Many players leave it to the page around them how they are fetched, and old markup has them come without protection.
  return source && (canEmbed(source) ? source : source.replace(/^(http:)?\/\//i, 'https://'))
}

export function urlOf(address: string): URL | undefined {
  try {
    return new URL(address)
  } catch {
    return undefined
  }
}

export const isYoutubeHost = (address: string): boolean => /(^|\.)(youtube\.com|youtu\.be)$/.test(urlOf(address)?.hostname ?? '')

const youtubeVideo = /(?:^|[/.])(?:youtube\.com|youtu\.be)\/(?:watch\?(?:[^#\s]*&)?v=|embed\/|v\/|shorts\/|live\/)?([\w-]{11})/

export const extractYoutubeVideoId = (text: string): string | null => youtubeVideo.exec(text)?.[1] ?? null

/** Addresses of other sites stay as they are. Null for one of YouTube's that shows no video. */
export function convertYoutubeUrlToEmbedLink(address: string): string | null {
  if (!isYoutubeHost(address)) return address
  const id = extractYoutubeVideoId(address)
  return id && `https://www.youtube.com/embed/${id}`
}

/** The same for embedding markup, by what it loads. */
export const convertUrlToEmbedHtml = (text: string): string | null => convertYoutubeUrlToEmbedLink(extractSrc(text) ?? text)

/** The still picture that a video's site offers of it. */
export function videoStill(text: string): string | undefined {
  const id = extractVideoID(text)
  if (!id) return undefined
  return text.includes('player.vimeo.com') ? `https://vumbnail.com/${id}.jpg` : `https://img.youtube.com/vi/${id}/hqdefault.jpg`
}

/** Videos and virtual tours carry a mark on their picture. */
export function showsMediaOverlay(mediaClass: unknown): boolean {
  return mediaClass === 'video' || mediaClass === 'virtual_tour'
}

/** Whether embedding markup or an address shows a video that was filmed with the phone held upright. */
export function isUprightVideo(text: string): boolean {
  const [width, height] = ['width', 'height'].map(side => Number(new RegExp(`<iframe\\b[^>]*?\\s${side}=["']?(\\d+)`, 'i').exec(text)?.[1]))
  return width < height || /youtube\.com\/shorts\/|tiktok\.com\//i.test(text)
}

/** A page of our own around a video's file. It tells whoever listens how high the film is for its width. */
export const videoPage = (file: string, {isMuted = false} = {}) =>
  `<!doctype html><meta name="viewport" content="width=device-width"><body style="margin:0;background:#000">
<video src="${file.replaceAll('"', '%22')}" controls autoplay playsinline${isMuted ? ' muted' : ''} style="width:100%;height:100vh" onloadedmetadata="window.ReactNativeWebView?.postMessage(String(videoHeight / videoWidth))"></video>`
