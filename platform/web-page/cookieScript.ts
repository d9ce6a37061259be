import type {Cookies} from '@/platform/login-cookies/cookies'
import {siteOf} from './belongsTo'

/** Android keeps cookies longer than the page that had them. */
const KEPT_S = 3600

/**
 * Leaves cookies with a site's pages for whatever they ask next: those of a request go with it alone. What the site itself has put in their
 * place stays, unless they are `newer`.
 */
export function cookieScript(home: string, cookies: Cookies, newer = false) {
  const put = Object.entries(cookies).map(([name, value]) => {
    const cookie = `${name}=${value}; path=/; max-age=${KEPT_S}; SameSite=Strict${home.startsWith('https:') ? '; Secure' : ''}`
    const isMissing = `!('; ' + document.cookie).includes(${JSON.stringify(`; ${name}=`)})`
    return `if (${newer || isMissing}) document.cookie = ${JSON.stringify(cookie)}`
  })
  return `if (${JSON.stringify(siteOf(home))}.includes(location.origin)) { ${put.join('; ')} }`
}
