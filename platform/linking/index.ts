import {Linking} from 'react-native'
import {appInfo} from '@/platform/app-info'
import type {Linking as LinkingType} from './types'

export type {Linking} from './types'

/** Android hands over like a link what a page where people signed in has to say. Only whoever opened the page is meant. */
const isAnswer = (url: string) => url.startsWith(`${appInfo.bundleId}:`) || /^fb\d+:/.test(url)

export const linking: LinkingType = {
  async getInitialURL() {
    const url = await Linking.getInitialURL()
    return url && !isAnswer(url) ? url : null
  },
  canOpenURL: url => Linking.canOpenURL(url),
  async openURL(url) {
    // The system's own message would carry the address, with a person's number in it, into crash reports.
    await Linking.openURL(url).catch(() => {
      throw new Error(`Nothing opened a link to "${url.split(':')[0]}"`)
    })
  },
  subscribe(listener) {
    const subscription = Linking.addEventListener('url', ({url}) => {
      if (!isAnswer(url)) listener(url)
    })
    return () => subscription.remove()
  },
}
