import {initializeI18n} from '@/core/i18n/older/t'
import {Result} from '@/core/older/network/OlderResult'
import type {PlaceSuggestion} from '@zv/listings/maps/PlaceSuggestion'
import {AddSavedLocationViewModel} from './AddSavedLocationViewModel'

const tower: PlaceSuggestion = {
  id: 'p1',
  placeId: 'p1',
  name: 'Tower, Singapore',
  shortName: 'Tower',
  address: '1 Road',
  latitude: 1,
  longitude: 2,
}
const saved = {recordId: 'p1-1000', placeId: 'p1', name: 'Work', address: '1 Road', latitude: 1, longitude: 2}

beforeAll(() => initializeI18n('en-SG'))

function adding(savedLocation?: typeof saved) {
  const mapsRepository = {addSavedLocation: jest.fn(), getAutoCompletePlacesWithDetails: jest.fn()}
  return {mapsRepository, viewModel: new AddSavedLocationViewModel({mapsRepository, savedLocation})}
}

test('only the places for what is typed now are shown', async () => {
  const {viewModel, mapsRepository} = adding()
  const answers: ((places: PlaceSuggestion[]) => void)[] = []
  mapsRepository.getAutoCompletePlacesWithDetails.mockImplementation(
    () => new Promise(resolve => answers.push(places => resolve(new Result(true, places, 200)))),
  )
  for (const text of ['t', 'to', 'tow']) viewModel.setFilterText(text)
  answers[1]([tower])
  answers[0]([])
  await new Promise(setImmediate)
  expect([answers.length, viewModel.suggestions.result]).toMatchObject([2, {data: [tower]}])
  viewModel.setFilterText('t')
  expect(viewModel.suggestions.isLoaded).toBe(false)
})

test('a name of blanks is none, what was typed is no name for a school, and a full device says so', async () => {
  const {viewModel, mapsRepository} = adding()
  viewModel.updateSelectedSuggestion(tower)
  viewModel.setSavedName({type: 'OTHER', name: ''})
  viewModel.setSavedName({type: 'OTHER', name: '  '})
  expect([viewModel.isSaveEnabled, await viewModel.saveLocation()]).toEqual([false, undefined])
  viewModel.setSavedName({type: 'OTHER', name: 'Mum '})
  mapsRepository.addSavedLocation.mockRejectedValueOnce(new Error('disk full'))
  expect([await viewModel.saveLocation(), viewModel.saving]).toEqual([undefined, 'failed'])
  const [first, second] = [viewModel.saveLocation(), viewModel.saveLocation()]
  expect([await first, await second]).toMatchObject([{name: 'Mum', address: 'Tower, Singapore'}, undefined])
  viewModel.setSavedName({type: 'SCHOOL', name: 'School'})
  viewModel.setSavedName({type: 'OTHER', name: 'School'})
  expect(viewModel.savedName.name).toBe('')
  expect(mapsRepository.addSavedLocation).toHaveBeenCalledTimes(2)
})

test.each([
  ['Work', 'WORK'],
  ['Mum', 'OTHER'],
])('a place saved as "%s" is changed as %s', async (name, type) => {
  jest.spyOn(Date, 'now').mockReturnValue(2000)
  const {viewModel, mapsRepository} = adding({...saved, name})
  expect([viewModel.savedName, viewModel.filterText]).toEqual([{name, type}, '1 Road'])
  const location = await viewModel.saveLocation()
  expect(location).toEqual({...saved, recordId: 'p1-2000', name})
  expect(mapsRepository.addSavedLocation).toHaveBeenCalledWith(location, 'p1-1000')
})
