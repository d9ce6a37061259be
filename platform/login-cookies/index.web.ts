import {cookiesIn, headerOf, type LoginCookies} from './cookies'

/** Browsers keep both headers to themselves: what is to be sent, and what was, stands among the page's own cookies. */
export const loginCookies: LoginCookies = {
  credentials: 'same-origin',
  headersWith(cookies) {
    if (globalThis.document) {
      const past = Object.keys(cookiesIn(document.cookie.replaceAll(';', ',')))
      for (const name of new Set([...past, ...Object.keys(cookies)])) {
        document.cookie = `${name}=${cookies[name] ?? ''}; path=/; SameSite=Strict${cookies[name] ? '' : '; max-age=0'}`
      }
    }
    return headerOf(cookies)
  },
  sentWith: ({headers}) => cookiesIn(headers.get('set-cookie') ?? globalThis.document?.cookie.replaceAll(';', ',') ?? null),
}
