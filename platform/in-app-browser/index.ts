import {openBrowserAsync, WebBrowserPresentationStyle} from 'expo-web-browser'
import {linking} from '@/platform/linking'
import type {InAppBrowser} from './types'

export const inAppBrowser: InAppBrowser = {
  async open(url) {
    await openBrowserAsync(url, {
      presentationStyle: WebBrowserPresentationStyle.FULL_SCREEN,
      dismissButtonStyle: 'cancel',
      showTitle: true,
      readerMode: false,
      enableBarCollapsing: false,
    }).catch(() => linking.openURL(url))
  },
}
