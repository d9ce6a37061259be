/*
 * Renders the section as a page would, with the two use cases replaced by functions that answer at
 * once. The atoms, the retries and the filter for hidden homes are the real ones, so the tests
 * cover the path from the listing's ids to what stands on the screen. Texts, opened routes, events
 * and the number of loads are what they check.
 */
import {act, fireEvent, screen} from '@testing-library/react'
import {useAtomValue} from 'jotai'
import {of} from 'rxjs'
import {hiddenListings} from '@/core/change-streams/changeStreams'
import type {Container} from '@/core/container/Container'
import {offerRoutes} from '@/core/navigation/offeredRoutes'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {failure, success} from '@/core/network/Result'
import {linking} from '@/platform/linking'
import {readTexts} from '../sections/testing/listingOf'
import {renderSection} from '../sections/testing/renderSection'
import {LoadProjectListingsUseCase} from './LoadProjectListingsUseCase'
import {LoadProjectUseCase} from './LoadProjectUseCase'
import {ProjectOverview} from './ProjectOverview'
import {projectUiAtom} from './projectUiAtom'

beforeAll(() => readTexts())
// The button for all listings isn't drawn without a route to push, so the routes are offered
// before each test.
beforeEach(() => offerRoutes([SHARED_ROUTES.LISTING_DETAILS_STACK, SHARED_ROUTES.SEARCH_RESULT_HOME_STACK]))

/**
 * ProjectOverview doesn't check by itself whether it should be there; projectUiAtom decides that.
 * Without this wrapper the tests for an absent section would have nothing to test.
 */
const Section = () => (useAtomValue(projectUiAtom).visibility ? <ProjectOverview /> : null)
const amberPark = {name: 'Amber Park', url: 'https://amber.example', greenScore: {greenScore: 4}, reviewCount: 12, reviewRating: 4.25}
const others = [{id: 8, localizedTitle: 'Amber Park', price: {pretty: 'S$ 2'}, sizes: {bedrooms: {value: 3}}}]

/**
 * Opens a home to rent in project 5. Options left out give a project and a list that load well;
 * legacyId takes null, because undefined would bring back the default of 53.
 */
async function open({
  legacyId = 53,
  project = success(amberPark) as unknown,
  listings = success(others) as unknown,
}: {legacyId?: number | null; project?: unknown; listings?: unknown} = {}) {
  // The mocks are returned too, so that tests can count how often each was asked.
  const loadProject = jest.fn(() => of(project))
  const loadListings = jest.fn(() => of(listings))
  const services = (container: Container) => {
    container.bind(LoadProjectUseCase).toConstantValue({invoke: loadProject} as never)
    container.bind(LoadProjectListingsUseCase).toConstantValue({invoke: loadListings} as never)
  }
  // The listing carries the ids and the type from which projectParamsAtom makes its parameters.
  // "RENT" is what later shows up as isRent in the search.
  const answer = {project: {projectId: 5, legacyId, name: 'Amber Park'}, listingType: {code: 'RENT'}}
  return {...(await renderSection(Section, {answer, services, searchId: 's'})), loadProject, loadListings}
}

test('from a project to its page, another of its homes, and all of them', async () => {
  const openURL = jest.spyOn(linking, 'openURL').mockResolvedValue()
  const {events, opened} = await open()
  // Two texts run together: the average "4.3", rounded from 4.25, and "12 reviews".
  expect(screen.getByTestId('viewProjectReview').textContent).toBe('4.312 reviews')
  fireEvent.click(screen.getByTestId('viewProjectDetails'))
  expect(openURL).toHaveBeenCalledWith('https://amber.example')
  fireEvent.click(screen.getByTestId('listing-card-8'))
  fireEvent.click(screen.getByRole('button', {name: 'See all listings'}))
  // The routes come in the order of the clicks, home 8 first. The search carries the older id 53,
  // not 5.
  expect(opened()).toMatchObject([
    {
      name: SHARED_ROUTES.LISTING_DETAILS_STACK,
      params: {listing: {id: 8, prettyPrice: 'S$ 2'}, analyticsInfo: {originPage: 'MoreListings'}},
    },
    {name: SHARED_ROUTES.SEARCH_RESULT_HOME_STACK, params: {propertyId: 53, isRent: true, headerTitle: 'Amber Park'}},
  ])
  // Three things were pressed but only two events are expected: this project has no events of its
  // own, so the button for all listings sends none.
  expect(events()).toEqual([
    {name: 'Click', action: 'Click_ViewProjectDetails', loc: 'Below Project Overview'},
    {name: 'ListingClick', action: 'ListingClick', section: 'Project Overview'},
  ])
})

// Home 9 must remain, which shows that one home was taken out and not the whole list.
test('a home of the project that its user has hidden isn’t offered', async () => {
  await open({listings: success([...others, {...others[0], id: 9}])})
  act(() => hiddenListings.next(new Set([8])))
  expect([screen.queryByTestId('listing-card-8'), Boolean(screen.queryByTestId('listing-card-9'))]).toEqual([null, true])
  // The stream is shared by all tests in here, so home 8 would stay hidden in the later ones if
  // this weren't undone.
  act(() => hiddenListings.next(new Set()))
})

// Without the older id there are no parameters, so neither use case is run and the section isn't
// visible.
test('a project that the older services don’t know asks for nothing and shows nothing', async () => {
  const {loadProject, loadListings} = await open({legacyId: null})
  expect(document.body.textContent).toBe('')
  expect([loadProject, loadListings].map(load => load.mock.calls.length)).toEqual([0, 0])
})

// An empty address counts as none. The section is hidden only once the project has loaded, since
// the address isn't known earlier.
test('a project without a page of its own has no section', async () => {
  await open({project: success({...amberPark, url: ''})})
  expect(document.body.textContent).toBe('')
})

// Only the listings fail here, so there is a single button to retry. The heading stays, because
// MoreListings disappears only for a list that succeeded and is empty.
test('what could not be loaded says so, and can be asked for again', async () => {
  const {loadListings} = await open({listings: failure(new Error('down'))})
  expect(screen.getByRole('heading', {name: 'Other listings in this project'})).toBeTruthy()
  fireEvent.click(screen.getByRole('button', {name: 'Retry'}))
  // Once when the section was drawn and once for the press.
  expect(loadListings).toHaveBeenCalledTimes(2)
})
