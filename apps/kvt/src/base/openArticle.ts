import {Platform} from 'react-native'
import {inAppBrowser} from '@/platform/in-app-browser'

/** Article pages leave out their own header when they know that an app shows them. */
export function articleAddress(url: string, platform: string): string {
  const [page, ...place] = url.split('#')
  const query = `${page.includes('?') ? '&' : '?'}platform=${platform === 'android' ? 'android' : 'ios'}`
  return [page + query, ...place].join('#')
}

/** Over the app. An article's page is anybody's, so nobody's login goes there. */
export const openArticle = (url: string) => void inAppBrowser.open(articleAddress(url, Platform.OS)).catch(() => {})
