import {webLink} from '@/core/enquiry/contactLinks'
import {inAppBrowser} from '@/platform/in-app-browser'

/** Goes where an advertisement or a card leads. Only web pages open: whoever writes the link is none of us. */
export async function followLink(link?: string) {
  const page = webLink(link)
  if (page) await inAppBrowser.open(page)
}
