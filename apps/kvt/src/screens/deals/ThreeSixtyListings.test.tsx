/*
 * Checks on the rendered tour list that two quick taps on the tour button open the project page
 * and the gallery once each, in that order, and that the card names the developer.
 */
import {act, fireEvent, screen} from '@testing-library/react'
import {graphql} from '@kvt/base/graphql'
import {bookmarkMembers} from '@kvt/listings/bookmarks/Bookmarks'
import {renderInApp} from '@kvt/navigation/testing/renderInApp'
import {ThreeSixtyListingsScreen} from './ThreeSixtyListingsScreen'

jest.mock('@kvt/base/graphql', () => ({...jest.requireActual('@kvt/base/graphql'), graphql: jest.fn()}))

test('a double tap starts a tour once, above its project', async () => {
  const attributes = {image360s: [{roomType: 'Kitchen', url: 'https://tours.example/1'}]}
  const items = [{id: '1', channels: ['new'], title: 'Akasia Cyber', attributes, organisations: [{id: '1', name: 'Akasia Land'}]}]
  jest.mocked(graphql).mockResolvedValueOnce({ascListings: {items, totalCount: 1}})
  // Both targets of the tap are registered as empty screens, since only their order of opening
  // matters.
  const others = {ProjectProfile: () => null, PropertyGallery: () => null}
  const {opened} = renderInApp({ThreeSixtyListings: ThreeSixtyListingsScreen, ...others}, {store: bookmarkMembers.newStore()})
  const start = await screen.findByRole('button', {name: /360° tour/})
  // Whose it is people read also where the developer pays for no strip.
  screen.getByText('Akasia Land')
  fireEvent.click(start)
  fireEvent.click(start)
  // Gives anything opened with a delay 100 ms to arrive, so that a second gallery would show up in
  // the check below.
  await act(() => new Promise(resolve => setTimeout(resolve, 100)))
  expect(opened().map(({name}) => name)).toEqual(['ProjectProfile', 'PropertyGallery'])
})
