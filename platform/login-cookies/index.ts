import {cookiesIn, headerOf, type LoginCookies} from './cookies'

export const loginCookies: LoginCookies = {
  // Or the phone would add some of its own.
  credentials: 'omit',
  headersWith: headerOf,
  sentWith: ({headers}) => cookiesIn(headers.get('set-cookie')),
  // None is kept.
  forget() {},
}
