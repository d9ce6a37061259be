import {apiEnvironment} from '@/core/config/apiEnvironment'
import {pagesAddress} from '@/core/site-page/pagesAddress'
import {linking} from '@/platform/linking'

/** Kelmora's web site; the names of its pages follow after a slash. */
export const siteAddress = () => pagesAddress(apiEnvironment(), 'en-MY')

/** Shows one of its pages in the browser. */
export const openSitePage = (page: string) => void linking.openURL(`${siteAddress()}/${page}`).catch(() => {})
