/*
 * Shares a link through the browser's own sheet. Where there is none, it tries the clipboard and
 * shows a note with the link instead.
 */
import {appLanguage} from '@/platform/app-language'
import type {ShareSheet} from './types'

export type {ShareAnswer, ShareOptions, ShareSheet} from './types'

const texts = {
  copied: {en: 'Link copied', th: 'คัดลอกลิงก์แล้ว'},
  shared: {en: 'Your phone shares this link', th: 'มือถือของคุณจะแชร์ลิงก์นี้'},
}

export const shareSheet: ShareSheet = {
  async open({url, title}) {
    if (!navigator.share) {
      // Some browsers keep a page from the clipboard. The link is there to read in any case.
      const copying = navigator.clipboard?.writeText(url) ?? Promise.reject(new Error('No clipboard'))
      // Both outcomes become a text, so a refused clipboard doesn't reject `open`.
      const text = await copying.then(
        () => texts.copied,
        () => texts.shared,
      )
      const {showNote} = await import('../linking/showNote')
      showNote(text[appLanguage.current], [url])
      return {success: true, message: 'Link copied'}
    }
    // Browsers report a closed sheet as an `AbortError`. It gets the same message as on phones,
    // and other errors pass through unchanged.
    await navigator.share({url, title}).catch((error: Error) => {
      throw error.name === 'AbortError' ? new Error('User did not share') : error
    })
    return {success: true, message: 'Shared'}
  },
}
