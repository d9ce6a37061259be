const videoAddresses = [/youtube(?:-nocookie)?\.com\/embed\/([\w-]+)/, /youtube\.com\/shorts\/([\w-]+)/, /player\.vimeo\.com\/video\/(\d+)/]

/** The id in a video's address, or in the markup that embeds it. */
export function extractVideoID(text: string): string | null {
  for (const address of videoAddresses) {
    const match = address.exec(text)
    if (match) return match[1]
  }
  return null
}

/** Videos and virtual tours carry a mark on their picture. */
export function showsMediaOverlay(mediaClass: unknown): boolean {
  return mediaClass === 'video' || mediaClass === 'virtual_tour'
}
