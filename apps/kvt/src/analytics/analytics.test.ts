/*
 * Checks what reaches the analytics sink when an event or a screen is logged, by reading the
 * sink's latest record.
 */
import {analyticsSink} from '@/platform/analytics-sink'
import {articleParameters} from './articleParameters'
import {logEvent, logScreen} from './logEvent'
import {segmentClient} from './segmentClient'

const last = () => analyticsSink.told.at(-1)

test('an event says what is known, in the words of the service, and its last facts win', () => {
  const article = {id: '7', title: 'Buying a home', url: 'https://www.kelmora.example/property-insights/buying'}
  const told = {category: 'articleInteractions', action: 'pickedArea', label: 'homeNews', source: 'homeNews'} as const
  // The article comes last, so its `item_id` '7' replaces '1'; the null `name` is dropped, while a
  // price of 0 counts as known and stays.
  logEvent('select_article', told, {item_id: '1', items: [{name: null, price: 0}]}, articleParameters(article))
  expect(last()).toEqual({
    name: 'select_article',
    facts: expect.objectContaining({
      event_action: 'Picked Area',
      event_target: 'Picked Area',
      event_source: 'Home-News',
      article_section: 'lifestyle',
      item_id: '7',
      items: [{price: 0}],
    }),
  })
  // No method was given, and the key itself has to be gone, not just undefined.
  expect(last()!.facts).not.toHaveProperty('method')
})

test('pages of homes are counted by the product’s own analytics, too', () => {
  const screen = jest.spyOn(segmentClient, 'screen')
  logScreen('settings', 'meSettings')
  logScreen('transactionBuilding', 'transactionBuilding')
  expect(last()).toMatchObject({name: 'screen_view', facts: {screen_name: 'Transaction | Estate & Building'}})
  // Settings isn't among the screens counted twice, so only the second call gets here.
  expect(screen.mock.calls.map(([name]) => name)).toEqual(['Transaction | Estate & Building'])
})
