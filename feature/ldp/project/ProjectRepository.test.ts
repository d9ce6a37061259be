/*
 * Runs the repository against a real in-memory database with only the service calls, the language
 * and the user id replaced. Each test first observes the project, because the homes are kept in
 * the project's row and need it to exist. The tests then count service calls to tell what came
 * from the row and what was fetched.
 */
import {firstValueFrom} from 'rxjs'
import {MobileBffApi} from '@/core/api/mobile-bff/MobileBffApi'
import {eventually} from '@/core/async/testing/eventually'
import {type BuildProfile, buildProfileId} from '@/core/config/BuildProfile'
import {Container} from '@/core/container/Container'
import {NonPersistentDatabase} from '@/core/storage/in-memory/NonPersistentDatabase'
import {CurrentUserIdRecord} from '@/core/storage/key-value/CurrentUserIdRecord'
import {LocaleRecord} from '@/core/storage/key-value/LocaleRecord'
import {listen} from '@/core/storage/testing/listen'
import {ProjectRepository} from './ProjectRepository'

/**
 * The two ids differ, so that a mix-up shows: 5 keys the row, and 53 must turn up as propertyId in
 * the search.
 */
const home = {listingId: '7', projectId: 5, legacyId: 53, categoryCode: 'R', listingTypeCode: 'SALE'}

/**
 * Builds a new container and database for each call, so no rows carry over between tests. By
 * default the service answers with homes 7 and 8, the first of which is the open listing itself.
 */
function start(buildProfile: BuildProfile = 'sg') {
  const api = {
    getProject: jest.fn(async () => ({name: 'Amber Park', description: 'Sea &amp; sand', url: 'https://amber.example', reviews: null})),
    getProjectListings: jest.fn(async (_: object): Promise<{listings: object[]}> => ({listings: [{id: 7}, {id: 8}]})),
  }
  const container = new Container()
  container.bind(NonPersistentDatabase).toConstantValue(new NonPersistentDatabase('app'))
  container.bind(buildProfileId).toConstantValue(buildProfile)
  container.bind(LocaleRecord).toConstantValue({get: () => 'en'} as never)
  container.bind(CurrentUserIdRecord).toConstantValue({get: () => undefined} as never)
  container.bind(MobileBffApi).toConstantValue(api as never)
  return {api, repository: container.get(ProjectRepository)}
}

test('a project of which nothing is told is one, too', async () => {
  const {api, repository} = start()
  // Defaults in destructuring replace undefined but not null, so null reaches the store. The row
  // then reads back with an empty name, while the description stays null.
  api.getProject.mockResolvedValueOnce({name: null, description: null} as never)
  expect(await firstValueFrom(repository.observeProject(home))).toMatchObject({name: '', description: null})
})

test('a project and its homes are fetched once for all of them, and none sees itself in the list', async () => {
  const {api, repository} = start()
  // Opens home 7 and then home 8 on the same database. The stored list holds both; each page drops
  // its own id while reading, so 7 sees 8 and 8 sees 7.
  for (const [listingId, others] of [
    ['7', [8]],
    ['8', [7]],
  ] as const) {
    expect(await firstValueFrom(repository.observeProject({...home, listingId}))).toMatchObject({
      name: 'Amber Park',
      description: 'Sea & sand',
      greenScore: {},
    })
    const listings = await firstValueFrom(repository.observeProjectListings({...home, listingId}))
    expect(listings.map(({id}) => id)).toEqual(others)
  }
  // Two pages, one call of each kind: the second page lives on what the first has stored.
  expect(api.getProject).toHaveBeenCalledTimes(1)
  expect(api.getProjectListings).toHaveBeenCalledTimes(1)
})

test('beside a home to rent stand those to rent, also while one to buy is open below it', async () => {
  const {api, repository} = start()
  // The first answer goes to the homes to buy, the second to those to rent. The order of the
  // observations below has to match this.
  api.getProjectListings.mockResolvedValueOnce({listings: [{id: 8}]}).mockResolvedValueOnce({listings: [{id: 9}]})
  await firstValueFrom(repository.observeProject(home))
  // Stays subscribed while the other list is fetched, so it sees each later change of the shared
  // row.
  const toBuy = listen(repository.observeProjectListings(home))
  await eventually(() => expect(toBuy.at(-1)).toMatchObject([{id: 8}]))
  expect(await firstValueFrom(repository.observeProjectListings({...home, listingTypeCode: 'RENT'}))).toMatchObject([{id: 9}])
  // Home 8 is still in the row after home 9 was added, so this needs no third call.
  expect(await firstValueFrom(repository.observeProjectListings(home))).toMatchObject([{id: 8}])
  // The open page got no home to rent, though both kinds now stand in one row.
  expect(toBuy.at(-1)).toHaveLength(1)
  expect(api.getProjectListings).toHaveBeenCalledTimes(2)
})

test('a list that is empty or could not be had is asked for again by the next page only', async () => {
  const {api, repository} = start()
  // The first request fails and the second gives an empty list; a third would fall back to the
  // default answer with homes 7 and 8.
  api.getProjectListings.mockRejectedValueOnce(new Error('down')).mockResolvedValueOnce({listings: []})
  await firstValueFrom(repository.observeProject(home))
  await expect(firstValueFrom(repository.observeProjectListings(home))).rejects.toThrow('down')
  // This subscription stays open after the empty answer. It must not take the empty list as a
  // reason to ask again, hence exactly one value and two calls in all.
  const page = listen(repository.observeProjectListings(home))
  await eventually(() => expect(page).toEqual([[]]))
  expect(api.getProjectListings).toHaveBeenCalledTimes(2)
  // A new subscription finds nothing stored and asks a third time. Of homes 7 and 8 it keeps 8, so
  // one is left.
  expect(await firstValueFrom(repository.observeProjectListings(home))).toHaveLength(1)
})

// Each row gives the market, the category, the products expected in that order, and the unit of
// floor area.
test.each<[BuildProfile, string, string[], string]>([
  ['sg', 'R', ['ORGANIC_LISTING', 'PROMOTED_LISTING', 'FEATURED_AGENT'], 'sqft'],
  ['sg', 'C', ['ORGANIC_LISTING', 'FEATURED_LISTING', 'FEATURED_AGENT'], 'sqft'],
  ['my', 'R', ['ORGANIC_LISTING', 'PROJECT_LISTING', 'FEATURED_AGENT'], 'sqft'],
  ['th', 'R', ['ORGANIC_LISTING', 'FEATURED_AGENT'], 'sqm'],
])('in %s a project of kind %s is searched among %j', async (buildProfile, categoryCode, products, unit) => {
  const {api, repository} = start(buildProfile)
  await firstValueFrom(repository.observeProject(home))
  await firstValueFrom(repository.observeProjectListings({...home, categoryCode}))
  // The type is stored as "SALE" but is sent in lower case.
  const searchParams = {propertyId: 53, isCommercial: categoryCode === 'C', listingType: 'sale', _floorAreaUnits: unit}
  expect(api.getProjectListings).toHaveBeenCalledWith(
    expect.objectContaining({products, searchParams: expect.objectContaining(searchParams)}),
  )
})
