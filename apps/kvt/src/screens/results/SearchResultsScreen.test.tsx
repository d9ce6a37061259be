import {fireEvent, screen} from '@testing-library/react'
import {ConnectionError} from '@/core/network/errors'
import type {Listing} from '@kvt/listings/Listing'
import {searchListings} from '@kvt/listings/searchListings'
import {navigationRef} from '@kvt/navigation/navigationRef'
import {renderInApp} from '@kvt/navigation/testing/renderInApp'
import {SearchScreen} from '@kvt/screens/search/SearchScreen'
import {newSearch, type Search} from '@kvt/search/Search'
import {SearchResultsScreen} from './SearchResultsScreen'

jest.mock('@kvt/listings/searchListings', () => ({searchListings: jest.fn()}))
const service = jest.mocked(searchListings)

const home: Listing = {id: '1', channels: ['sale'], locationTitle: 'Menara Selasih', prices: [{type: 'sale', min: 500_000, max: 500_000}]}

beforeEach(() => service.mockReset().mockResolvedValue({items: [home], totalCount: 1}))

function open(search: Search) {
  renderInApp({SearchResults: SearchResultsScreen}, {params: {search}})
  return () => (navigationRef.getCurrentRoute()!.params as {search: Search}).search
}

test('what is chosen above the results is asked for from the top, and lives through a reload', async () => {
  const search = open(newSearch('buy'))
  await screen.findByText('1 property for sale')
  fireEvent.click(screen.getByRole('button', {name: 'Sort: Recommended'}))
  fireEvent.click(await screen.findByRole('radio', {name: 'Lowest price'}))
  const page = screen.getByRole('list').parentElement!
  page.scrollTop = 5000
  fireEvent.click(screen.getByRole('button', {name: /All residential/}))
  fireEvent.click(await screen.findByRole('radio', {name: 'All commercial'}))
  await screen.findByRole('button', {name: /All commercial/})
  expect(page.scrollTop).toBe(0)
  expect(search()).toMatchObject({sortOrder: 'lowestPrice', filters: {propertyTypes: 'AC'}})
  expect(service.mock.lastCall![0]).toEqual(search())
})

test.each([
  ['1 new launch', {items: [home], totalCount: 1}],
  ['No new launches found', {items: [], totalCount: 0}],
])('somebody who looks for new launches alone reads so: %s', async (words, page) => {
  service.mockResolvedValue(page)
  const search = newSearch('buy')
  open({...search, filters: {...search.filters, microChannelCombination: 'new'}})
  expect(await screen.findByText(words)).toBeTruthy()
})

test('where the app opens with a search, it is asked for once, and drawn with its homes', async () => {
  const answer = Promise.withResolvers<Awaited<ReturnType<typeof searchListings>>>()
  service.mockReturnValue(answer.promise)
  open(newSearch('buy'))
  expect(screen.queryByRole('button', {name: /All residential/})).toBeNull()
  answer.resolve({items: [home], totalCount: 1})
  expect(await screen.findByText('Menara Selasih')).toBeTruthy()
  expect(service).toHaveBeenCalledTimes(1)
})

test('without results there is a way on', async () => {
  service.mockResolvedValueOnce({items: [], totalCount: 0})
  const {filters} = newSearch('buy')
  open({...newSearch('buy'), filters: {...filters, priceRange: {min: 5_000_000}}})
  fireEvent.click(await screen.findByRole('button', {name: 'Clear filters'}))
  expect(await screen.findByText('Menara Selasih')).toBeTruthy()
})

test('who searches once more after a failure has the service asked again', async () => {
  service.mockRejectedValueOnce(new Error())
  renderInApp({SearchResults: SearchResultsScreen, Search: SearchScreen}, {params: {search: newSearch('buy', {customText: 'condo'})}})
  await screen.findByRole('button', {name: 'Retry'})
  fireEvent.click(screen.getByRole('button', {name: 'condo'}))
  fireEvent.click(await screen.findByRole('button', {name: 'Search'}))
  expect(await screen.findByText('Menara Selasih')).toBeTruthy()
})

test('a developer whom a link knows by their id is named by the service, which is asked once', async () => {
  service.mockResolvedValue({items: [home], totalCount: 1, developerSuggestion: {id: '7', name: 'Selasih Land'}})
  const search = open(newSearch('buy', {type: 'developer', developer: {developerId: '7', title: ''}}))
  expect(await screen.findByRole('button', {name: 'Selasih Land'})).toBeTruthy()
  expect(search().developer).toMatchObject({developerId: '7', title: 'Selasih Land'})
  expect(service).toHaveBeenCalledTimes(1)
})

test('where nothing is found any more, the page isn’t called by what there was', async () => {
  const title = () => (navigationRef.getCurrentOptions() as {title?: string}).title
  open(newSearch('buy'))
  await screen.findByText('1 property for sale')
  expect(title()).toBe('1 property for sale')
  service.mockResolvedValue({items: [], totalCount: 0})
  fireEvent.click(screen.getByRole('button', {name: /All residential/}))
  fireEvent.click(await screen.findByRole('radio', {name: 'All commercial'}))
  await screen.findByText('Nothing found')
  expect(title()).toBe('Search results')
})

test('without a connection people can try again', async () => {
  service.mockRejectedValueOnce(new ConnectionError())
  open(newSearch('buy'))
  fireEvent.click(await screen.findByRole('button', {name: 'Retry'}))
  expect(await screen.findByText('Menara Selasih')).toBeTruthy()
})
