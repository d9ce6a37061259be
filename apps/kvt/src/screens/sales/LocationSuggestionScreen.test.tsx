import {act, fireEvent, screen} from '@testing-library/react'
import {analyticsSink} from '@/platform/analytics-sink'
import {graphql} from '@kvt/base/graphql'
import {renderInApp} from '@kvt/navigation/testing/renderInApp'
import {MALAYSIA_ROOT_LOCATION, newTransactionSearch} from '@kvt/search/TransactionSearch'
import {LocationSuggestionScreen} from './LocationSuggestionScreen'

jest.mock('@kvt/base/graphql', () => ({...jest.requireActual('@kvt/base/graphql'), graphql: jest.fn()}))

test('while somebody types on, the places found before stay, and Enter waits for those that fit', async () => {
  const answers: ((answer: object) => void)[] = []
  jest.mocked(graphql).mockImplementation(() => new Promise(resolve => answers.push(resolve as (answer: object) => void)))
  const find = (name: string) => {
    const associateLocations = ['district', 'town'].map(id => ({id, locationType: 'CITY'}))
    const items = [{id: name, locationType: 'TOWNSHIP', name: {displayName: {enGB: name}}, associateLocations}]
    return act(async () => answers.at(-1)!({ascLocationSearch: {items}}))
  }
  const params = {transactionSearch: newTransactionSearch(MALAYSIA_ROOT_LOCATION)}
  const {opened} = renderInApp({LocationSuggestion: LocationSuggestionScreen}, {params})
  const field = await screen.findByRole('textbox')
  const type = async (value: string) => {
    fireEvent.change(field, {target: {value}})
    await act(() => new Promise(done => setTimeout(done, 350)))
  }
  await type('ban')
  await find('Banting')
  await type('bangs')
  expect(screen.getByText('Banting')).toBeTruthy()
  fireEvent.keyDown(field, {key: 'Enter'})
  expect(opened()).toEqual([])
  await find('Bangsar')
  fireEvent.keyDown(field, {key: 'Enter'})
  expect(opened()).toMatchObject([{name: 'TransactionSearchResults', params: {transactionSearch: {name: 'Bangsar'}}}])
  expect(analyticsSink.told.at(-1)!.facts).toMatchObject({
    event_source: 'transactionTownship-searchCustomTextSuggest',
    transaction_query: 'bangs',
    transaction_location_level_2_id: 'district',
  })
})
