/*
 * Finds a project's brochure and opens it in the in-app browser. The download is logged last, so a
 * missing link, a lost connection or a browser that fails leaves no event.
 */
import {webLink} from '@/core/enquiry/contactLinks'
import {ConnectionError} from '@/core/network/errors'
import {connectivity} from '@/platform/connectivity'
import {inAppBrowser} from '@/platform/in-app-browser'
import {logEvent} from '@kvt/analytics/logEvent'
import type {Listing} from './Listing'
import {listingParameters} from './listingParameters'
import {pageSourceOf} from './pageSource'

export const brochureOf = ({attributes}: Listing) => webLink(attributes?.downloadUrl)

/** Shows the developer's brochure, where the phone can keep it too. Fails when nothing opens it. */
export async function openBrochure(project: Listing) {
  const link = brochureOf(project)
  if (!link) throw new Error('The project has no brochure')
  // Only a plain false counts as offline; while the state isn't known yet, opening is still tried.
  if ((await connectivity.fetch()).isConnected === false) throw new ConnectionError()
  await inAppBrowser.open(link)
  const source = `${pageSourceOf(project)}Form` as const
  logEvent('download', {category: 'listingInteractions', action: 'pdfDownload', source, content: 'Listing'}, listingParameters(project))
}
