/*
 * Checks what listings and projects keep when they are written more than once. Each test works on
 * a database of its own and reads the results through the DAOs' own observables, whose values
 * listen collects in an array.
 */
import {listen} from '../../testing/listen'
import {NonPersistentDatabase} from '../NonPersistentDatabase'
import {ListingDao} from './ListingDao'
import {ProjectDao} from './ProjectDao'

test('a listing is counted, inserted once and then updated in place', async () => {
  // The count is throttled, so the test moves the clock itself to let the last value through.
  jest.useFakeTimers()
  const listings = new ListingDao(new NonPersistentDatabase('app'))
  const counts = listen(listings.observeListingIdCount('7'))
  expect(listen(listings.observeListing('7'))).toEqual(['failed'])

  await listings.insertListing(listing => {
    listing.id = '7'
    listing.assign({listingId: 7, listingTitle: 'Old', locationLevels: [{levelName: 'area', id: 'a', value: 'Bedok'}]})
  })
  const rows = listen(listings.observeListing('7'))
  await listings.upsertListing('7', listing => {
    // A writer that fills new rows names an id; a stored row keeps its own.
    listing.id = 'other'
    listing.assign({listingTitle: 'New'})
  })
  await listings.insertInterestRate({id: 7}, 2.6)
  // No listing 8 is stored: the call must still resolve, and the rows heard for listing 7 must not
  // grow.
  await listings.insertInterestRate({id: 8}, 9)

  // The three values are the row as first followed, then after the new title and after the rate.
  // They are one object updated in place, so even the first shows the latest values.
  expect(rows).toHaveLength(3)
  expect(new Set(rows).size).toBe(1)
  expect(rows[0]).toMatchObject({id: '7', listingId: 7, listingTitle: 'New', interestRate: 2.6, locationLevels: [{value: 'Bedok'}]})
  await jest.advanceTimersByTimeAsync(1000)
  jest.useRealTimers()
  expect(counts).toEqual([0, 1])
})

test('many listings are stored at once, by the ids of their items', async () => {
  const listings = new ListingDao(new NonPersistentDatabase('app'))
  const builder = (listing: {isRent: boolean | null | undefined}) => void (listing.isRent = true)
  expect(await listings.upsertListings([], builder)).toEqual({updated: 0, created: 0})
  // Listing 2 is stored beforehand, so of the three items below one is updated and two are
  // created. It also keeps its place at the front: 2, 1, 3.
  await listings.upsertListing('2', () => {})
  expect(await listings.upsertListings([{id: 1}, {id: 2}, {id: 3}], builder)).toEqual({updated: 1, created: 2})
  const [stored] = listen(listings.observeListings())
  expect(stored).toMatchObject([
    {id: '2', isRent: true},
    {id: '1', isRent: true},
    {id: '3', isRent: true},
  ])
})

test('a project keeps what an update does not name', async () => {
  const projects = new ProjectDao(new NonPersistentDatabase('app'))
  // Updating the listings of a project that is not stored resolves without creating it, so
  // following it still fails.
  await projects.updateProjectListings(5, [{id: 1}])
  expect(listen(projects.observeProject(5))).toEqual(['failed'])

  await projects.upsertProject({projectId: 5, name: 'Amber Park', description: '', greenScore: {}, projectListings: []})
  await projects.updateProjectListings(5, [{id: 1}])
  // Only the rating is named here; the name and the listings from the two earlier writes must
  // survive.
  await projects.upsertProject({projectId: 5, reviewRating: 4.5})
  expect(listen(projects.observeProject(5))).toMatchObject([
    {id: '5', name: 'Amber Park', description: '', reviewRating: 4.5, reviewUrl: null, greenScore: {}, projectListings: [{id: 1}]},
  ])
  expect(listen(projects.observeProjectIdCount(5))).toEqual([1])
})
