/*
 * Checks where a link takes people, by running the hook in a rendered app whose network service is
 * scripted. `start` queues the service's answers in the order in which they will be asked for, and
 * the screen hands the hook's functions to the tests through `links`. The tests follow links, play
 * out what happens meanwhile, and then read the current page, the browser's calls or the tracked
 * events.
 */
import {act, waitFor} from '@testing-library/react'
import {useEffect} from 'react'
import {buildConfig} from '@/platform/build-config'
import {engagement} from '@/platform/engagement'
import {inAppBrowser} from '@/platform/in-app-browser'
import {UTMProvider} from '@zv/analytics/campaign/UTMProvider'
import {ROUTES} from '@zv/base/routes/routes'
import {coreMembers} from '@zv/base/store/AppStore'
import {toastStore} from '@zv/kit/overlays/toast/Toast'
import {renderInApp} from '@zv/navigation/testing/renderInApp'
import {TopLevelNavigationService} from '@zv/navigation/TopLevelNavigationService'
import {useDeeplink} from './useDeeplink'

const SITE = 'https://www.zorvani.example/sg'
let links: ReturnType<typeof useDeeplink>
const Screen = () => {
  const road = useDeeplink()
  // Runs after every render, so that the tests call the newest functions. The void keeps React
  // from taking the object for a cleanup.
  useEffect(() => void (links = road))
  return null
}

/** The app at home, and a service that answers links as told. */
async function start(...answers: (object | Error)[]) {
  const store = coreMembers.newStore()
  const ask = jest.spyOn(store.networkService, 'get').mockImplementation(async () => {
    // Each request uses up one answer, and an Error makes the request fail instead.
    const answer = answers.shift()
    if (answer instanceof Error) throw answer
    return {data: answer, status: 200, headers: new Headers()}
  })
  const Home = () => (
    <UTMProvider>
      <Screen />
    </UTMProvider>
  )
  const app = await renderInApp(
    {HOME: Home, ROOT_TAB_NAVIGATOR: null, VERAVARIDU_HOME_STACK: null, FILTER: null, HOME_SELLER_SCREEN: null},
    {store},
  )
  return {...app, ask, shown: () => TopLevelNavigationService.currentRouteName()}
}

test.each([
  ['opens once they have come', async () => {}, ROUTES.VERAVARIDU_HOME_STACK],
  ['is dropped when somebody went on', async (app: Awaited<ReturnType<typeof start>>) => app.open('FILTER'), ROUTES.FILTER],
  ['is dropped for a later link', () => act(() => links.handleLink(`${SITE}/sell`)), ROUTES.HOME_SELLER_SCREEN],
])('a link to the picks waits for what is known of the user, and %s', async (_name, meanwhile, page) => {
  let send: (cards: []) => void = () => {}
  jest.spyOn(engagement, 'getContentCards').mockReturnValue(new Promise(resolve => (send = resolve)))
  const app = await start({redirectTo: 'veravaridu'}, {redirectTo: 'homeseller'})
  let followed: Promise<void>
  // The promise is kept but not awaited: it cannot settle before the cards come, so waiting here
  // would hang the test.
  await act(async () => void (followed = links.handleLink(`${SITE}/picks`)))
  expect(app.shown()).toBe(ROUTES.HOME)
  await meanwhile(app)
  await act(async () => {
    send([])
    await followed
  })
  expect(app.shown()).toBe(page)
})

test('a link that the service could not read can be tried again, and is told with its campaign', async () => {
  const {events, shown} = await start(new Error('Down'), {redirectTo: 'homeseller'})
  // The wrapper has no campaign of its own, so `mail` has to come from the page encoded in its
  // target.
  await act(() => links.handleLink(`https://www.zorvani.example/open-app?target=${encodeURIComponent('/sg/sell?utm_source=mail')}`))
  const {message, actionButton} = toastStore.get()!.toast.props as {message: string; actionButton: {onPress(): void}}
  expect(message).toBe('We couldn’t open this link.')
  act(() => actionButton.onPress())
  await waitFor(() => expect(shown()).toBe(ROUTES.HOME_SELLER_SCREEN))
  // Holds when the toast is gone as well as when it is on its way out.
  expect(toastStore.get()?.isLeaving).not.toBe(false)
  const campaign = expect.objectContaining({source: 'mail'})
  expect(events.filter(([name]) => name === 'trackDeeplink').map(([, record]) => record)).toEqual([
    expect.objectContaining({campaign, error: 'Invalid given URL'}),
    expect.objectContaining({campaign, deeplinkResponse: {redirectTo: 'homeseller'}}),
  ])
})

test('a pressed card opens above the page it was on, and other people’s pages in the browser, untold to our service', async () => {
  const browser = jest.spyOn(inAppBrowser, 'open').mockResolvedValue()
  const {ask, opened, goBack, shown} = await start({redirectTo: 'homeseller'}, {redirectTo: 'home'})
  // Dropping the first colon leaves `https//www` behind the app's scheme, a form that the hook has
  // to turn back into a web address.
  await act(() => links.followLink(`${buildConfig.DEEPLINK_SCHEME}://${SITE.replace(':', '')}/sell`))
  expect(opened()).toMatchObject([{name: ROUTES.HOME_SELLER_SCREEN}])
  goBack()
  expect(shown()).toBe(ROUTES.HOME)

  // The first page is asked for and answered with home, which leaves nothing to open above; the
  // other host fails before any request. With the sell link, the service counts two.
  for (const page of [`${SITE}/guides`, 'https://bank.example/rates']) await act(() => links.followLink(page))
  expect(browser.mock.calls).toEqual([[`${SITE}/guides`], ['https://bank.example/rates']])
  expect(ask).toHaveBeenCalledTimes(2)
  await act(() => links.followLink('javascript:alert(1)'))
  expect(browser).toHaveBeenCalledTimes(2)
})
