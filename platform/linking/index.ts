import {Linking} from 'react-native'
import type {Linking as LinkingType} from './types'

export type {Linking} from './types'

export const linking: LinkingType = {
  getInitialURL: async () => (await Linking.getInitialURL()) ?? null,
  canOpenURL: url => Linking.canOpenURL(url),
  async openURL(url) {
    // The system's own message would carry the address, with a person's number in it, into crash reports.
    await Linking.openURL(url).catch(() => {
      throw new Error(`Nothing opened a link to "${url.split(':')[0]}"`)
    })
  },
  subscribe(listener) {
    const subscription = Linking.addEventListener('url', ({url}) => listener(url))
    return () => subscription.remove()
  },
}
