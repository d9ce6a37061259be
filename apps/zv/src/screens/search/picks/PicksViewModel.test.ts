/*
 * Tests how the picks get from a content card to a list of homes, with the cards and the listings
 * request replaced by spies. One view model goes through no card, a failing card service and a
 * good card in turn.
 */
import {HTTPError} from '@/core/network/errors'
import {Result} from '@/core/older/network/OlderResult'
import {engagement} from '@/platform/engagement'
import {picksMembers} from './picksMembers'

/**
 * The preferences are JSON within a string, and only their prefData part is expected in the
 * request.
 */
const card = {
  id: 'taste',
  created: 0,
  extras: {
    widgetType: 'segfw_intent_pref',
    marketplace: 'sg',
    recsys_context: JSON.stringify({prefDate: new Date().toISOString(), prefData: {likes: 'sea'}}),
  },
}
/**
 * Page 1 of 1, from which hasReachedEnd follows.
 */
const answer = {items: [{id: 1}, {id: 2}], totalItems: 2, totalPages: 1, page: 1, recsysVariant: 'b'}

test('homes are picked by what the user likes, and a service that is down isn’t one without picks', async () => {
  const cards = jest.spyOn(engagement, 'getContentCards').mockResolvedValue([])
  const store = picksMembers.newStore()
  const fetch = jest.spyOn(store.listingsRepository, 'fetchVeravAriduListings').mockResolvedValue(new Result(true, answer, 200))
  const picks = store.createPicksViewModel()
  await picks.loadFirst()
  expect(picks.result).toEqual({status: 'success', data: []})
  // Without a card there is nothing to pick by, so the list is empty without a request.
  expect(fetch).not.toHaveBeenCalled()

  cards.mockRejectedValue(new HTTPError(new Response(null, {status: 500}), new Request('https://a.example'), {} as never))
  await picks.loadFirst()
  expect(picks.result.status).toBe('failure')

  cards.mockResolvedValue([card])
  // Tries again after the failure, and the same model recovers.
  await picks.again()
  expect(fetch).toHaveBeenCalledWith(expect.objectContaining({brazeContextualData: {likes: 'sea'}}))
  expect(picks).toMatchObject({recsysVariant: 'b', hasReachedEnd: true, data: [{id: 1}, {id: 2}]})
})
