import {fireEvent, screen} from '@testing-library/react'
import {useAtomValue, useSetAtom} from 'jotai'
import {ListingsApi} from '@/core/api/marketplace-bff/ListingsApi'
import type {BuildProfile} from '@/core/config/BuildProfile'
import {offerRoutes} from '@/core/navigation/offeredRoutes'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {type Answer, readTexts} from '../sections/testing/listingOf'
import {renderSection} from '../sections/testing/renderSection'
import {seenSectionsAtom} from '../state/seenSectionsAtom'
import {SimilarListings} from './SimilarListings'
import {similarListingsUiAtom} from './similarListingsUiAtom'

let mockIsOn = true
jest.mock('@/core/config/featureFlags', () => ({observeFeatureFlag: () => [mockIsOn]}))

beforeAll(() => readTexts())

function Section() {
  const see = useSetAtom(seenSectionsAtom)
  return useAtomValue(similarListingsUiAtom).visibility ? (
    <>
      <SimilarListings />
      <button onClick={() => see('similar')}>Scroll there</button>
    </>
  ) : null
}

const project: Answer = {listingType: {code: 'SALE', subTypeCode: 'PROJ'}, unitTypes: [{statusCode: 'ACT'}]}

async function open(recommendations: () => Promise<unknown>, buildProfile: BuildProfile = 'sg', more: Answer = {}, ownEvents = {}) {
  offerRoutes([SHARED_ROUTES.LISTING_DETAILS_STACK])
  const answer = {listingType: {code: 'SALE'}, price: {min: 900_000}, unitDetails: {configuration: {bedrooms: {value: 2}}}, ...more}
  const services = (container: {bind: Function}) => container.bind(ListingsApi).toConstantValue({recommendations})
  return renderSection(Section, {answer, buildProfile, services, ownEvents})
}

test('asks for homes like this one, again after a failure, and opens one', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  const recommendations = jest
    .fn()
    .mockRejectedValueOnce(new Error('down'))
    .mockResolvedValue({data: [{id: 8}]})
  const {opened} = await open(recommendations)
  fireEvent.click(await screen.findByRole('button', {name: 'Retry'}))
  fireEvent.click(await screen.findByTestId('listing-card-8'))
  expect(recommendations).toHaveBeenLastCalledWith(
    expect.objectContaining({listingId: '7', count: 8, listingType: 'SALE', price: 900_000, bedrooms: 2}),
  )
  expect(opened()).toMatchObject([{params: {listing: {id: 8}, analyticsInfo: {originPage: 'SimilarListings'}}}])
})

test('beside a developer’s project such homes count as seen once somebody has scrolled there, and as pressed', async () => {
  const [trackProductImpression, trackProductClicked, trackLead] = [jest.fn(), jest.fn(), jest.fn()]
  const ownEvents = {trackProductImpression, trackProductClicked, trackLead}
  const {events, opened} = await open(async () => ({data: [{id: 8}, {id: 9}]}), 'sg', project, ownEvents)
  await screen.findByTestId('listing-card-8')
  expect(trackProductImpression).not.toHaveBeenCalled()
  fireEvent.click(screen.getByText('Scroll there'))
  const listings = [8, 9].map(id => expect.objectContaining({id}))
  expect(trackProductImpression.mock.calls).toEqual([[{currentPage: 'ListingDetail', param: {listingType: 'sale'}, listings}]])
  fireEvent.click(screen.getByTestId('listing-card-8'))
  expect(trackProductClicked.mock.calls).toEqual([[{currentPage: 'ListingDetail', listing: listings[0]}]])
  expect(events()).toEqual([])
  expect(opened()).toMatchObject([{params: {analyticsInfo: {originPage: 'ProjectListingDetail'}}}])
})

test.each<[BuildProfile, number]>([
  ['sg', 1],
  ['kvt', 0],
])('without such homes there is no section, and the second app asks for none (%s)', async (buildProfile, requests) => {
  const recommendations = jest.fn(async () => ({data: []}))
  await open(recommendations, buildProfile)
  expect([document.body.textContent, recommendations.mock.calls.length]).toEqual(['', requests])
})

test('a market that switches them off has them beside homes alone', async () => {
  mockIsOn = false
  const recommendations = jest.fn(async () => ({data: [{id: 8}]}))
  await open(recommendations, 'th', project)
  expect(recommendations).not.toHaveBeenCalled()
  await open(recommendations, 'th')
  expect(await screen.findByTestId('listing-card-8')).toBeTruthy()
  mockIsOn = true
})
