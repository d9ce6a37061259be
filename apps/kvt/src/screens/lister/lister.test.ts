/*
 * Runs the real queries and paged lists against an in-memory sandbox: first an agent with their
 * homes to rent, then a developer with their projects.
 */
import {when} from 'mobx'
// What counts is what the service takes and gives.
// oxlint-disable-next-line no-restricted-imports
import {createSandbox} from '@/sandbox/server'
import {isNew} from '@kvt/listings/listingFacts'
import {searchListings} from '@kvt/listings/searchListings'
import {newSearch} from '@kvt/search/Search'
import {AgentListingProvider} from './AgentListingProvider'
import {DeveloperProjects} from './DeveloperProjects'
import {queryAgent} from './lister'

test('an agent has their own homes, page after page, and a developer their projects', async () => {
  const sandbox = await createSandbox({inMemory: true})
  // Has to come before the first search, since every fetch from here on goes to the sandbox.
  globalThis.fetch = async (input, init) => sandbox.fetch(new Request(input, init))
  const [{listers}] = (await searchListings(newSearch('rent'), {lsotEnabled: true})).items!
  const {id} = listers![0]
  expect(await queryAgent(id)).toMatchObject({id, name: listers![0].name})
  const homes = new AgentListingProvider(id, 'rent')
  // The constructor has already asked for the first page, so waiting is enough.
  await when(() => homes.isLoaded)
  while (!homes.hasReachedEnd) await homes.loadMore()
  // Ids are counted as a set, so a home that came twice in place of another would leave this short
  // of itemCount.
  expect(new Set(homes.data.map(home => home.id)).size).toBe(homes.itemCount)
  expect(homes.data.every(home => home.channels![0] === 'rent' && home.listers!.some(lister => lister.id === id))).toBe(true)
  const {items} = await searchListings(newSearch('buy'), {lsotEnabled: true, pageSize: 100})
  const developer = items!.find(isNew)!.organisations![0]
  const projects = new DeveloperProjects(developer.id)
  await when(() => projects.isLoaded)
  expect(projects.developer).toMatchObject({name: developer.name})
  // Equal to a set of one id only if each project belongs to this developer; an empty list would
  // fail as well.
  expect(new Set(projects.data.map(({organisations}) => organisations![0].id))).toEqual(new Set([developer.id]))
})
