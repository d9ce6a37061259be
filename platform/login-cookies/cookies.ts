export type Cookies = Record<string, string>

/** Cookies that the app itself puts into requests and takes out of answers. */
export interface LoginCookies {
  credentials: RequestCredentials
  headersWith(cookies: Cookies): Record<string, string>
  /** Those that came with an answer. */
  sentWith(answer: Pick<Response, 'headers'>): Cookies
  /** Nobody is signed in any more. */
  forget(): void
}

export function headerOf(cookies: Cookies): Record<string, string> {
  const pairs = Object.entries(cookies).map(([name, value]) => `${name}=${value}`)
  return pairs.length ? {Cookie: pairs.join(';')} : {}
}

/** One header may hold several cookies, and the date of one holds a comma, too: only a name and "=" begin a new one. */
export function cookiesIn(header: string | null): Cookies {
  const pairs = (header ?? '').split(/,\s*(?=[^;,=\s]+=)/).map(cookie => {
    const [pair] = cookie.split(';')
    const end = pair.indexOf('=')
    return [pair.slice(0, end).trim(), pair.slice(end + 1).trim()]
  })
  return Object.fromEntries(pairs.filter(([name, value]) => name && value))
}
