/*
 * Plays one long visit to the district picker: a failed load, a retry, some ticks, leaving and
 * coming back, and a double press on Apply. One store and one search serve both renderings, which
 * is what lets the choice survive.
 */
import {act, fireEvent, screen} from '@testing-library/react'
import {AutoSuggestionItem} from '@zv/criteria/AutoSuggestionItem'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {renderInApp} from '@zv/navigation/testing/renderInApp'
import {pickerMembers} from './pickerMembers'
import {loadSearchByDistrictScreen} from './placesScreens'

/**
 * Four, though at most three get ticked: with all of them ticked the chips would shrink to a
 * single one for all, and there would be no "Remove D10 Tanglin" to press.
 */
const districts = [
  {code: 'D09', description: 'Orchard'},
  {code: 'D10', description: 'Tanglin'},
  {code: 'D11', description: 'Newton'},
  {code: 'D12', description: 'Balestier'},
]

const later = () => new Promise(resolve => setTimeout(resolve))

test('the chosen districts wait for their names, outlive a failure and a step back, and are searched once', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  const store = pickerMembers.newStore()
  jest.spyOn(store.listingsRepository, 'fetchListings').mockReturnValue(new Promise(() => {}))
  let isFailing = true
  jest.spyOn(store.referenceDataService, 'getDistricts').mockImplementation(async () => {
    // The flag is read after the wait, so the request is first seen loading and then fails or
    // succeeds.
    await later()
    if (isFailing) throw new Error('No districts')
    return districts
  })
  const searchCriteria = SearchCriteria.newResidential()
  searchCriteria.setAutoSuggestionItem(AutoSuggestionItem.fromDistricts([districts[0]]))
  const screens = {SEARCH_BY_DISTRICT_SCREEN: await loadSearchByDistrictScreen()}
  const options = {store, params: {searchCriteria, startNewSearch: true}}
  const {unmount} = await renderInApp(screens, options)
  const apply = () => fireEvent.click(screen.getByRole('button', {name: 'Apply'}))
  // Takes only boxes that are fully checked, so the row for all doesn't appear while some
  // districts are missing.
  const ticked = () => screen.getAllByRole('checkbox', {checked: true}).map(({textContent}) => textContent)

  const retry = await screen.findByRole('button', {name: 'Retry'})
  // Apply is disabled until the districts are there, so this press must leave the search as it
  // was.
  apply()
  expect(searchCriteria.getLocationLabel()).toBe('D09 Orchard')
  isFailing = false
  fireEvent.click(retry)
  await screen.findByText('D10 Tanglin')
  expect(ticked()).toEqual(['D09 Orchard'])

  fireEvent.click(screen.getByText('D10 Tanglin'))
  fireEvent.click(screen.getByText('D11 Newton'))
  fireEvent.click(screen.getByRole('button', {name: 'Remove D10 Tanglin'}))
  // Leaves without applying; the ticks now live only in the store's view model, not in the search.
  unmount()
  const {opened} = await renderInApp(screens, options)
  await screen.findByText('D10 Tanglin')
  expect(ticked()).toEqual(['D09 Orchard', 'D11 Newton'])

  apply()
  apply()
  await act(later)
  const searches = opened().map(({params}) => (params as {searchCriteria: SearchCriteria}).searchCriteria)
  // A single entry proves that the second press opened nothing, and its codes that the removed D10
  // is gone.
  expect(searches.map(search => search.toSearchCriteriaParam({locale: 'en-SG'}).districtCode)).toEqual([['D09', 'D11']])
})
