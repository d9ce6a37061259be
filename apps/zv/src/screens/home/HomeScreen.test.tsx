/*
 * Checks that the choice between buying and renting outlives the home screen, by rendering it
 * twice and looking at where the search bar leads.
 */
import {fireEvent, screen} from '@testing-library/react'
import {ROUTES} from '@zv/base/routes/routes'
import {renderInApp} from '@zv/navigation/testing/renderInApp'
import {HomeScreen} from './HomeScreen'
import {homeTexts} from './texts/homeTexts'

beforeAll(() => homeTexts.load())

test('who rents searches homes for rent, also after the next start', async () => {
  const first = await renderInApp({HOME: HomeScreen})
  fireEvent.click(screen.getByRole('tab', {name: 'Rent'}))
  // Unmounting drops the component's own state, so the second render can know of the choice only
  // from what was kept outside it.
  first.unmount()

  const {opened} = await renderInApp({HOME: HomeScreen})
  fireEvent.click(screen.getByRole('button', {name: /^Search by/}))
  expect(opened()).toMatchObject([{name: ROUTES.SEARCH_OPTIONS_STACK, params: {selectedListingType: 'rent'}}])
})
