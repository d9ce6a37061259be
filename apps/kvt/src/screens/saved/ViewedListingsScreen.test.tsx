import {screen} from '@testing-library/react'
import {VIEWED_LISTINGS_KEY} from '@/core/storage/viewedListings'
import {asyncStorage} from '@/platform/async-storage'
import {bookmarkMembers} from '@kvt/listings/bookmarks/Bookmarks'
import {renderInApp} from '@kvt/navigation/testing/renderInApp'
import {ViewedListingsScreen} from './ViewedListingsScreen'

test('a project says where it is, as other homes do', async () => {
  const project = {id: '7', channels: ['new'], title: 'Akasia Cyber', address: {formattedAddress: 'Persiaran Apec, Cyberjaya, Selangor'}}
  const home = {
    id: '8',
    channels: ['sale'],
    locationTitle: 'Akasia Court',
    address: {locality: 'Puchong, Selangor', formattedAddress: 'Jalan 1'},
  }
  await asyncStorage.setItem(VIEWED_LISTINGS_KEY, JSON.stringify([project, home]))
  renderInApp({ViewedListings: ViewedListingsScreen}, {store: bookmarkMembers.newStore()})
  expect(screen.getByText('Persiaran Apec, Cyberjaya, Selangor')).toBeTruthy()
  expect(screen.getByText('Puchong, Selangor')).toBeTruthy()
})
