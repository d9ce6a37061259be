/*
 * Opens the phone's own share sheet for a link and turns its outcome into a `ShareAnswer` or a
 * rejection.
 */
import {Platform, Share} from 'react-native'
import type {ShareSheet} from './types'

export type {ShareAnswer, ShareOptions, ShareSheet} from './types'

export const shareSheet: ShareSheet = {
  async open({url, title, subject}) {
    // Android shares the message alone; iOS would show the link twice.
    const content = Platform.OS === 'android' ? {message: url, title} : {url, title}
    const answer = await Share.share(content, {subject, dialogTitle: title})
    // A dismissed sheet resolves like a share, so it is turned into a rejection here.
    if (answer.action === Share.dismissedAction) throw new Error('User did not share')
    return {success: true, message: answer.activityType ?? answer.action}
  },
}
