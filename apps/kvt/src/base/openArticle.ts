import {Platform} from 'react-native'
import {webLink} from '@/core/enquiry/contactLinks'
import {inAppBrowser} from '@/platform/in-app-browser'

/** Article pages leave out their own header when they know that an app shows them. */
export function articleAddress(url: string, platform: string): string {
  const [page, ...place] = url.split('#')
  const query = `${page.includes('?') ? '&' : '?'}platform=${platform === 'android' ? 'android' : 'ios'}`
  return [page + query, ...place].join('#')
}

/** Over the app. An article's page is anybody's, so nobody's login goes there. */
export function openArticle(url: string) {
  const link = webLink(url)
  if (link) void inAppBrowser.open(articleAddress(link, Platform.OS)).catch(() => {})
}
