/*
 * Renders the saved searches screen within the app and checks which text a search shows as its
 * place. Only the network's get is replaced, so the store and the screen work as they do in use.
 */
import 'fake-indexeddb/auto'
import {screen} from '@testing-library/react'
import {login} from '@/core/account/login'
import {buildConfig} from '@/platform/build-config'
import {renderInApp} from '@zv/navigation/testing/renderInApp'
import {searchMembers} from '../../search/searchMembers'
import {loadMySavedSearchesScreen} from './MySavedSearchesScreen'

// The first expects the whole alert name, the second the location label in spite of the alert
// name, and the third, which has no label, the free text.
test.each([
  ['named by the app', {alertName: 'Bedok · Condos', mobileParams: {locationLabel: 'Bedok'}}, 'Bedok · Condos'],
  ['with a name of its own', {alertName: 'For mum', mobileParams: {locationLabel: 'Bedok'}}, 'Bedok'],
  ['from the web site', {alertName: 'Condos &amp; flats', searchParams: {freetext: 'sea view'}}, 'sea view'],
])('a saved search %s says where it looks', async (_, search, place) => {
  Object.assign(buildConfig, {IS_AUTOMATION_UTILS_ENABLED: 'true'})
  // Signs in before the store is created and the screen rendered.
  login.keep({accessToken: 'a', refreshToken: 'r'}, 'u1')
  const store = searchMembers.newStore()
  // A single search, so its row has index 0, as in the test id below.
  const data = [{saveSearchId: '1', status: 'ACT', ...search}]
  jest.spyOn(store.networkService, 'get').mockResolvedValue({data: {data}, status: 200} as never)
  await renderInApp({MY_SAVED_SEARCHES_SCREEN: await loadMySavedSearchesScreen()}, {store})
  expect((await screen.findByTestId('savedSearchLocationText-0')).textContent).toBe(place)
})
