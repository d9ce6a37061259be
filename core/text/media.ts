const videoAddresses = [/youtube(?:-nocookie)?\.com\/embed\/([\w-]+)/, /youtube\.com\/shorts\/([\w-]+)/, /player\.vimeo\.com\/video\/(\d+)/]

/** The id in a video's address, or in the markup that embeds it. */
export function extractVideoID(text: string): string | null {
  for (const address of videoAddresses) {
    const match = address.exec(text)
    if (match) return match[1]
  }
  return null
}

/** What an embedding text loads; undefined for a plain address. */
export const embeddedSource = (text: string): string | undefined => /src="(.*?)["*]/.exec(text)?.[1] || undefined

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
