import {Linking} from 'react-native'
import type {Linking as LinkingType} from './types'

export type {Linking} from './types'

export const linking: LinkingType = {
  getInitialURL: async () => (await Linking.getInitialURL()) ?? null,
  canOpenURL: url => Linking.canOpenURL(url),
  async openURL(url) {
    await Linking.openURL(url)
  },
  subscribe(listener) {
    const subscription = Linking.addEventListener('url', ({url}) => listener(url))
    return () => subscription.remove()
  },
}
