import {apiEnvironment} from '@/core/config/apiEnvironment'
import {pageAddress, type SitePageName} from '@/core/site-page/pageAddress'
import {inAppBrowser} from '@/platform/in-app-browser'

/** Of a page of Kelmora's web site. */
export const siteAddress = (page: SitePageName) => pageAddress(page, apiEnvironment(), 'en-MY')

/** What people agree to, in the order in which our texts link to it. */
export const termsPages = ['terms-of-service', 'privacy-policy'] as const

/** Shows one of its pages over the app: whoever reads the terms of a form comes back to it. */
export const openSitePage = (page: SitePageName) => void inAppBrowser.open(siteAddress(page)).catch(() => {})
