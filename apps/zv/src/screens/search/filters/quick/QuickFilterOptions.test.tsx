/*
 * Drives the bar through its rendered controls and checks what reaches the criteria. Each test
 * gets a new store from showBar and finds controls by role and name. The criteria it returns are
 * the ones the view model works on, so they show each change as it happens.
 */
import {fireEvent, screen} from '@testing-library/react'
import {reaction} from 'mobx'
import {type CriteriaRecord, SearchCriteria} from '@zv/criteria/SearchCriteria'
import {filterTexts} from '@zv/criteria/texts/filterTexts'
import {renderInApp} from '@zv/navigation/testing/renderInApp'
import {resultsTexts} from '../../results/texts/resultsTexts'
import {searchMembers} from '../../searchMembers'
import {QuickFilterOptions} from './QuickFilterOptions'

/**
 * The texts must be loaded first, as controls are found by their words. The empty route makes the
 * bar fall back to the store's view model, which is where the criteria are set.
 */
async function showBar(search: CriteriaRecord = {}) {
  await Promise.all([filterTexts.load(), resultsTexts.load()])
  const store = searchMembers.newStore()
  const criteria = new SearchCriteria({...SearchCriteria.forNewLaunches(), ...search})
  store.searchFilterViewModel.setSearchCriteria(criteria)
  return {...(await renderInApp(<QuickFilterOptions route={{}} />, {store})), criteria}
}

/**
 * Takes the first match, as a name may fit several controls; without a match it throws.
 */
const press = (name: string | RegExp, role = 'button') => fireEvent.click(screen.getAllByRole(role, {name})[0])

test('a choice counts once it is confirmed', async () => {
  const {criteria} = await showBar({beds: ['2'], maxprice: 900_000})
  expect(screen.getByRole('button', {name: 'Filters (2)'})).toBeTruthy()
  press('2')
  press('3', 'checkbox')
  press('Close')
  expect(criteria.beds).toEqual(['2'])

  // The 3 ticked before closing was dropped, so this tick adds it again instead of taking it away.
  press('2')
  press('3', 'checkbox')
  press('Show results')
  expect(criteria).toMatchObject({beds: ['2', '3'], maxprice: 900_000, filterOrigin: 'QuickFilter'})

  press('2, 3')
  // Empties only the pending value; the search follows with the next press.
  press('Clear')
  press('Show results')
  expect(criteria.beds).toBeUndefined()
  expect(screen.getByRole('button', {name: 'Bedrooms'})).toBeTruthy()
})

test('a pill names all that is chosen, and of property types their group', async () => {
  await showBar({beds: ['1', '2', '3'], property_type: 'L', property_type_code: ['TERRA', 'DETAC']})
  expect(screen.getByRole('button', {name: '1, 2, 3'})).toBeTruthy()
  expect(screen.getByRole('button', {name: 'Landed'})).toBeTruthy()
})

test('an order is taken at once, and is no filter', async () => {
  const {criteria} = await showBar()
  press('Sort by')
  press('Price: low to high', 'radio')
  // The radio button alone sets the order. No confirmation ran, so filterOrigin stays undefined.
  expect(criteria).toMatchObject({sort: 'price_low_to_high', filterOrigin: undefined})
})

test('both ends of a range are one search', async () => {
  const {criteria} = await showBar()
  const searches: unknown[] = []
  // Runs after each outermost action that changes the range, and not at the start. Were the two
  // ends written separately, searches would hold two entries.
  const stop = reaction(
    () => [criteria.minprice, criteria.maxprice],
    range => searches.push(range),
  )
  press('Price')
  fireEvent.change(screen.getByRole('textbox', {name: 'Min. price'}), {target: {value: '500000'}})
  fireEvent.change(screen.getByRole('textbox', {name: 'Max. price'}), {target: {value: '900000'}})
  press('Show results')
  stop()
  expect(searches).toEqual([[500_000, 900_000]])
})

test('a range from more to less can’t be confirmed', async () => {
  const {criteria} = await showBar({minprice: 3000})
  press(/^From S\$.3,000$/)
  fireEvent.change(screen.getByRole('textbox', {name: 'Max. price'}), {target: {value: '2000'}})
  // From 3,000 to 2,000 is out of order, so the button is disabled and the press changes nothing.
  press('Show results')
  expect(criteria.maxprice).toBeUndefined()
})
