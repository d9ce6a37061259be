import type {ShareSheet} from './types'

export type {ShareAnswer, ShareOptions, ShareSheet} from './types'

export const shareSheet: ShareSheet = {
  async open({url, title}) {
    if (!navigator.share) {
      await navigator.clipboard.writeText(url)
      return {success: true, message: 'Link copied'}
    }
    await navigator.share({url, title}).catch((error: Error) => {
      throw error.name === 'AbortError' ? new Error('User did not share') : error
    })
    return {success: true, message: 'Shared'}
  },
}
