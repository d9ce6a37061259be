import {act, fireEvent, screen} from '@testing-library/react'
import {AutoSuggestionItem} from '@zv/criteria/AutoSuggestionItem'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {renderInApp} from '@zv/navigation/renderInApp'
import {pickerMembers} from './pickerMembers'
import {loadSearchByDistrictScreen} from './placesScreens'

const districts = [
  {code: 'D09', description: 'Orchard'},
  {code: 'D10', description: 'Tanglin'},
  {code: 'D11', description: 'Newton'},
  {code: 'D12', description: 'Balestier'},
]

test('the chosen districts wait for their names, outlive a failure and a step back, and are searched once', async () => {
  const store = pickerMembers.newStore()
  jest.spyOn(store.listingsRepository, 'fetchListings').mockReturnValue(new Promise(() => {}))
  const getDistricts = jest.spyOn(store.referenceDataService, 'getDistricts').mockRejectedValueOnce(new Error('No districts'))
  const searchCriteria = SearchCriteria.newResidential()
  searchCriteria.setAutoSuggestionItem(AutoSuggestionItem.fromDistricts([districts[0]]))
  const screens = {SEARCH_BY_DISTRICT_SCREEN: await loadSearchByDistrictScreen()}
  const options = {store, params: {searchCriteria, startNewSearch: true}}
  const {unmount} = await renderInApp(screens, options)
  const apply = () => fireEvent.click(screen.getByRole('button', {name: 'Apply'}))
  const ticked = () => screen.getAllByRole('checkbox', {checked: true}).map(({textContent}) => textContent)

  await act(async () => {})
  apply()
  expect(searchCriteria.getLocationLabel()).toBe('D09 Orchard')
  getDistricts.mockResolvedValue(districts)
  fireEvent.click(screen.getByRole('button', {name: /again|Retry/}))
  await screen.findByText('D10 Tanglin')
  expect(ticked()).toEqual(['D09 Orchard'])

  fireEvent.click(screen.getByText('D10 Tanglin'))
  fireEvent.click(screen.getByText('D11 Newton'))
  fireEvent.click(screen.getByRole('button', {name: 'Remove D10 Tanglin'}))
  unmount()
  const {opened} = await renderInApp(screens, options)
  await screen.findByText('D10 Tanglin')
  expect(ticked()).toEqual(['D09 Orchard', 'D11 Newton'])

  apply()
  apply()
  await act(() => new Promise(resolve => setTimeout(resolve)))
  const searches = opened().map(({params}) => (params as {searchCriteria: SearchCriteria}).searchCriteria)
  expect(searches.map(search => search.toSearchCriteriaParam({locale: 'en-SG'}).districtCode)).toEqual([['D09', 'D11']])
})
