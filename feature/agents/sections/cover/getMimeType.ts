export const MimeType = {Video: 'video', Image: 'image', Embed: 'embed'} as const
export type MimeType = (typeof MimeType)[keyof typeof MimeType]

/** What is neither a picture nor a video is a page of its own. */
export function getMimeType(mimeType?: string | null): MimeType {
  return [MimeType.Video, MimeType.Image].find(kind => mimeType?.includes(kind)) ?? MimeType.Embed
}
