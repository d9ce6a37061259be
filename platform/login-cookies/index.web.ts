import {type Cookies, cookiesIn, headerOf, type LoginCookies} from './cookies'

const onPage = () => (globalThis.document ? cookiesIn(document.cookie.replaceAll(';', ',')) : {})

function putOnPage(cookies: Cookies) {
  for (const name of new Set([...Object.keys(onPage()), ...Object.keys(cookies)])) {
    document.cookie = `${name}=${cookies[name] ?? ''}; path=/; SameSite=Strict${cookies[name] ? '' : '; max-age=0'}`
  }
}

/** Browsers keep both headers to themselves: what is to be sent, and what was, stands among the page's own cookies. */
export const loginCookies: LoginCookies = {
  credentials: 'same-origin',
  headersWith(cookies) {
    if (globalThis.document) putOnPage(cookies)
    return headerOf(cookies)
  },
  sentWith: ({headers}) => (headers.has('set-cookie') ? cookiesIn(headers.get('set-cookie')) : onPage()),
  forget() {
    if (globalThis.document) putOnPage({})
  },
}
