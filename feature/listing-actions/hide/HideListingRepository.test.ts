import {hiddenListings, knowsAllHiddenListings} from '@/core/change-streams/changeStreams'
import {ListingHideDao} from '@/core/storage/in-memory/daos/ListingHideDao'
import {NonPersistentDatabase} from '@/core/storage/in-memory/NonPersistentDatabase'
import {HideListingRepository} from './HideListingRepository'

test.each([
  ['is still hidden', [7], true],
  ['was brought back while the answer was on its way', [], false],
])('a home that %s', async (_, hidden, isHidden) => {
  const dao = new ListingHideDao(new NonPersistentDatabase('hides'))
  const api = {
    async isListingHidden() {
      hiddenListings.next(new Set(hidden))
      return {isSuccess: true, data: {listings: [{id: 7}]}}
    },
  }
  hiddenListings.next(new Set([7]))
  await new HideListingRepository(api as never, dao).fetchListingHiddenStatus('7', 'u1')
  expect(await dao.isListingHidden(7, 'u1')).toBe(isHidden)
})

test.each([true, false])('the service isn’t asked whether a home is hidden (%s) where the lists know all that are', async isHidden => {
  const dao = new ListingHideDao(new NonPersistentDatabase('hides'))
  hiddenListings.next(new Set(isHidden ? [7] : []))
  knowsAllHiddenListings.next(true)
  await new HideListingRepository({} as never, dao).fetchListingHiddenStatus('7', 'u1')
  knowsAllHiddenListings.next(false)
  expect(await dao.isListingHidden(7, 'u1')).toBe(isHidden)
})

test.each([
  ['hidden, as the service has it', [{id: 7}], 'done'],
  ['not hidden, for the service doesn’t have it', [], undefined],
])('a home whose answer got lost is %s', async (_, listings, outcome) => {
  hiddenListings.next(new Set())
  const api = {
    fetchHiddenListings: async () => ({isSuccess: true, data: {listings: []}}),
    hideListing: () => Promise.reject(new Error('Bad gateway')),
    isListingHidden: async () => ({isSuccess: true, data: {listings}}),
  }
  const hiding = new HideListingRepository(api as never, new ListingHideDao(new NonPersistentDatabase('hides'))).hideListing('7', 'u1')
  expect(await hiding.catch(() => undefined)).toBe(outcome)
})
