import {MEDIA_HOST, type MediaType} from '@/core/market-data/codes'
import type {VideoItem} from '../ListingRecord'

/** File types that the older service names and the player can play. */
const ANDROID_VIDEO_FORMATS = ['mp4', 'm4v', 'webm', 'mov', '3gp']
const ANDROID_VIDEO_FORMATS_V5 = ['video/mp4', 'video/x-m4v', 'video/webm', 'video/quicktime', 'video/3gpp']

const EMBEDDED_SOURCE = /src="(.*?)["*]/
const UPLOADED_VIDEO = new RegExp(String.raw`^https?://(?:[\w-]+\.)*${MEDIA_HOST.replaceAll('.', String.raw`\.`)}/[\w.~-]+`)

/** A video of either generation of answers, with its fields under one set of names. */
export interface VideoSource {
  id?: number | string
  caption?: string
  isCover?: boolean
  thumb?: string
  convertedUrl?: string
  embedHtml?: string
  file?: string
  /** A MIME type in newer answers, a file ending in older ones. */
  type?: string
  generatedBy?: string | null
}

/** The video in the form that plays best, or null when nothing here can play it. */
export function videoItemOf(video: VideoSource, mediaClass: MediaType): VideoItem | null {
  const item = {id: video.id, mediaClass, thumb: video.thumb, caption: video.caption, isCover: video.isCover ?? false}
  if (video.convertedUrl) return {...item, url: video.convertedUrl, isFile: true}
  if (!video.embedHtml) {
    return video.file && isFileFormatSupported(video.type) ? {...item, url: video.file, isFile: true} : null
  }
  const source = EMBEDDED_SOURCE.exec(video.embedHtml)?.[1] ?? ''
  const isFile = UPLOADED_VIDEO.test(source)
  return {...item, url: isFile ? source : video.embedHtml, isFile, generatedBy: video.generatedBy ?? null}
}

function isFileFormatSupported(type = '') {
  return ANDROID_VIDEO_FORMATS.includes(type) || ANDROID_VIDEO_FORMATS_V5.includes(type)
}
