import {act, screen, waitFor} from '@testing-library/react'
import type {OwnParts} from '@/feature/ldp'
import {tellOfPage} from '@kvt/listings/tellOfPage'
import {renderInApp} from '@kvt/navigation/testing/renderInApp'
import {userMembers} from '@kvt/user/useUser'
import {loadProperty, type PropertyDetails} from './PropertyDetails'
import {OtherListing, UnifiedLdp} from './UnifiedLdp'

jest.mock('@/feature/ldp', () => ({
  ListingScreen: ({route}: {route: {params: {own: OwnParts}}}) => route.params.own.star(undefined, {} as never),
}))
jest.mock('@kvt/listings/bookmarks/PageStar', () => ({PageStar: ({listing}: {listing: PropertyDetails}) => `Save: ${listing.description}`}))
jest.mock('@kvt/listings/tellOfPage', () => ({tellOfPage: jest.fn()}))
jest.mock('./PropertyDetails', () => ({loadProperty: jest.fn()}))

const card = {id: '7', locationTitle: 'Akasia Court'}
const home = {...card, description: 'Bright'}
const link = {id: '7'}
const never = () => new Promise<never>(() => {})

test.each([
  ['from a list', card, never, card],
  ['by its address', link, async () => home, home],
  ['by the address of one that is gone', link, async () => null, link],
  ['by its address without a connection', link, () => Promise.reject(new Error()), link],
  ['by its address, and left at once', link, never, link],
])('a home that is opened %s is counted once, with what is known', async (_, listing, answer, told) => {
  const tell = jest.mocked(tellOfPage).mockClear()
  const load = jest.mocked(loadProperty).mockClear().mockImplementation(answer)
  const {unmount} = renderInApp({UnifiedLdp}, {params: {listing}, store: userMembers.newStore()})
  if (answer !== never) await waitFor(() => expect(tell).toHaveBeenCalled())
  await act(async () => unmount())
  expect(tell.mock.calls).toEqual([[told, 'pdp']])
  expect(load).toHaveBeenCalledTimes(listing === link ? 1 : 0)
})

test('a home that is opened from another one’s page is counted and saved with its own facts', async () => {
  const tell = jest.mocked(tellOfPage).mockClear()
  jest.mocked(loadProperty).mockResolvedValue(home)
  const listing = {id: 7, localizedTitle: 'Akasia Court', isPromoted: true}
  const {unmount} = renderInApp({LISTING_DETAILS_STACK: OtherListing}, {params: {listing}, store: userMembers.newStore()})
  await screen.findByText('Save: Bright')
  await act(async () => unmount())
  expect([tell.mock.calls, jest.mocked(loadProperty).mock.lastCall]).toEqual([[[home, 'pdp']], ['7']])
})
