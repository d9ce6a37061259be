/*
 * Checks which headers the home loan page is given for a guest, for a signed-in user, and for an
 * address on another site. The web page is replaced by a function that draws nothing and keeps its
 * props in `shown`, where the test reads the source.
 */
import {login} from '@/core/account/login'
import type {WebPageProps} from '@/platform/web-page'
import {siteAddress} from '@kvt/base/siteAddress'
import {renderInApp} from '@kvt/navigation/testing/renderInApp'
import {User} from '@kvt/user/User'
import {HomeLoanScreen} from './HomeLoanScreen'

let shown: WebPageProps
jest.mock('@/platform/web-page', () => ({
  ...jest.requireActual('@/platform/web-page'),
  WebPage: (props: WebPageProps) => void (shown = props),
}))

test('the page about home loans knows its user by headers, and nobody else’s page does', () => {
  jest.spyOn(User.prototype, 'refreshAccount').mockResolvedValue(undefined)
  const sourceOf = (url: string) => {
    // Unmounted at once, since the props kept during this render are all that is needed.
    renderInApp({HomeLoanScreen}, {params: {url}}).unmount()
    return shown.source
  }
  const ours = siteAddress('home-loan-eligibility')
  const app = {mobileapp: 'true', 'X-CLIENT': expect.stringMatching(/^Kelmora/)}
  expect(sourceOf(ours)).toEqual({uri: ours, headers: app})
  // Nothing but the login changes between the two expectations, so the two added headers come from
  // it.
  login.keep({accessToken: 'a', refreshToken: 'r'}, 'u7')
  expect(sourceOf(ours)).toEqual({uri: ours, headers: {...app, umstid: 'u7', authorization: 'Bearer a'}})
  expect(sourceOf('https://bank.example/')).toEqual({uri: 'https://bank.example/', headers: app})
})
