import {apiEnvironment} from '@/core/config/apiEnvironment'
import {pagesAddress} from '@/core/site-page/pagesAddress'

/** Kelmora's web site; the names of its pages follow after a slash. */
export const siteAddress = () => pagesAddress(apiEnvironment(), 'en-MY')
