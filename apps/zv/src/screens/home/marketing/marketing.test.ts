/*
 * Plays visits to the app against a faked service and the stored cards. Each visit builds a new
 * repository, so whatever it shows must have come through storage and not from memory. That is why
 * an answer is checked one visit after it was given.
 */
import {asyncStorage} from '@/platform/async-storage'
import {MarketingCardDataRepository} from './MarketingCardDataRepository'

const card = (id: string) => ({id, subheading: id, action: {url: `https://a.example/${id}`}})
const answers: Record<string, unknown> = {}
/**
 * A path without an answer fails like a service that is down.
 */
const get = jest.fn(async ({path}: {path: string}) => {
  if (!answers[path]) throw new Error('Down')
  return {data: answers[path], status: 200}
})
/** The app after a start. */
async function start() {
  const cards = new MarketingCardDataRepository({networkService: {get} as never, urlService: {cmsMarketingUrl: 'https://cms'}})
  await cards.hydrateStore()
  return cards
}
/** What people see, while the next visit's cards are on their way. */
async function shown() {
  // Sorted, because the repository shuffles the cards.
  const {heading, cards} = (await start()).fetchData('en-SG')
  // Lets the fetch that fetchData does not wait for finish before the next visit starts.
  await new Promise(resolve => setTimeout(resolve))
  return {heading, ids: cards.map(({id}) => id).sort()}
}

beforeEach(() => asyncStorage.removeItem('marketing-card-data'))

test('people see two whole cards of what was fetched last, whatever the service answers now', async () => {
  answers['/sg-en.json'] = {heading: 'Hi', cards: [card('a'), {id: 'broken'}, null, card('b')]}
  // Nothing is stored on the first visit; its fetch keeps the file that the loop below sees.
  expect((await shown()).ids).toEqual([])
  for (const answer of [undefined, '<html>Welcome</html>', {error: 'none'}]) {
    answers['/sg-en.json'] = answer
    expect(await shown()).toEqual({heading: 'Hi', ids: ['a', 'b']})
  }
  answers['/sg-en.json'] = {cards: ['a', 'b', 'c', 'd', 'e'].map(card)}
  await shown()
  expect((await shown()).ids).toHaveLength(2)
  // Without a list there is nothing to say for now.
  answers['/sg-en.json'] = {heading: ''}
  // A heading without cards counts as an empty list and replaces the five stored above.
  await shown()
  expect((await shown()).ids).toEqual([])
})

test('what an earlier version has kept may have no list of cards', async () => {
  await asyncStorage.setItem('marketing-card-data', JSON.stringify({data: {'en-SG': {heading: 'Hi'}}}))
  expect(await shown()).toEqual({heading: 'Hi', ids: []})
})
