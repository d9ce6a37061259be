import {apiEnvironment} from '@/core/config/apiEnvironment'
import {pagesAddress} from '@/core/site-page/pagesAddress'
import {inAppBrowser} from '@/platform/in-app-browser'

/** Kelmora's web site; the names of its pages follow after a slash. */
export const siteAddress = () => pagesAddress(apiEnvironment(), 'en-MY')

/** What people agree to, in the order in which our texts link to it. */
export const termsPages = ['terms-of-service', 'privacy-policy'] as const

/** Shows one of its pages over the app: whoever reads the terms of a form comes back to it. */
export const openSitePage = (page: string) => void inAppBrowser.open(`${siteAddress()}/${page}`).catch(() => {})
