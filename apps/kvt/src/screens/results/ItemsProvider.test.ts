// What counts is what the service takes and gives.
// oxlint-disable-next-line no-restricted-imports
import {createSandbox} from '@/sandbox/server'
import {withChoice} from '@kvt/search/FiltersModel'
import {newSearch} from '@kvt/search/Search'
import {isAd} from './ads/withAds'
import {ItemsProvider} from './ItemsProvider'

async function until(isSo: () => boolean) {
  while (!isSo()) await new Promise(resolve => setTimeout(resolve))
}

test('an order chosen while a page is on its way holds for the whole list, and no home comes twice or is missing', async () => {
  const sandbox = await createSandbox({inMemory: true, homes: 200})
  let held: (() => void)[] | undefined
  globalThis.fetch = async (input, init) => {
    await new Promise<void>(go => (held ? held.push(go) : go()))
    return sandbox.fetch(new Request(input, init))
  }
  const untilHeld = (count: number) => until(() => held?.length === count)
  const results = new ItemsProvider()
  await results.show(newSearch('rent'))

  held = []
  const late = results.loadMore()
  await untilHeld(1)
  const sorted = results.show({...newSearch('rent'), sortOrder: 'lowestPrice'})
  await untilHeld(2)
  for (const go of held.reverse()) go()
  held = undefined
  await Promise.all([late, sorted])
  while (!results.hasReachedEnd) await results.loadMore()

  const homes = results.data.flatMap(item => (isAd(item) ? [] : item))
  const prices = homes.map(home => home.prices![0].min!)
  expect(prices).toEqual([...prices].sort((a, b) => a - b))
  expect(new Set(homes.map(({id}) => id)).size).toBe(results.itemCount)
})

test('a terraced house is found whatever its storeys', async () => {
  const sandbox = await createSandbox({inMemory: true, homes: 200})
  globalThis.fetch = async (input, init) => sandbox.fetch(new Request(input, init))
  const results = new ItemsProvider()
  const search = newSearch('buy')
  await results.show({...search, filters: withChoice(search.filters, {propertyTypes: 'TERRA'})})
  const types = new Set(results.data.flatMap(item => (isAd(item) ? [] : item.propertyType)))
  expect(types).toEqual(new Set(['Terraced House', '2-storey Terraced House']))
})

test('what is no home is left out, one that is answered again stands there once, and a page with nothing new leads on to the next one', async () => {
  const home = (id: string) => ({id, channels: ['rent'], kind: id === 'story' ? 'article' : 'property'})
  const pages = [['1', 'story', '2', '1'], ['2'], [], ['3']].map((ids, index) => ({
    items: ids.map(home),
    totalCount: 3,
    nextPageToken: index < 3 ? String(index + 1) : null,
  }))
  globalThis.fetch = async (input, init) => {
    const {variables} = await new Request(input, init).json()
    return Response.json({data: {ascListings: pages[Number(variables.pageToken ?? 0)]}})
  }
  const results = new ItemsProvider()
  await results.show(newSearch('rent'))
  await results.loadMore()
  expect(results.data.map(({id}) => id)).toEqual(['1', '2', '3'])
  expect(results.hasReachedEnd).toBe(true)
})
