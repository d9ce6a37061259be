/*
 * Tests the two view models behind the pickers by replaying presses and comparing what is chosen
 * at the end. The first table drives a flat list with an item for all; the second opens the
 * districts of a state, takes steps and reads the id of the resulting place. The last test is
 * about answers that arrive in the wrong order.
 */
import {AutoSuggestionItem} from '@zv/criteria/AutoSuggestionItem'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {MultiselectViewModel} from './MultiselectViewModel'
import {SelectDistrictsViewModel} from './SelectDistrictsViewModel'

const named = (...codes: string[]) => codes.map(code => ({code, description: `Name of ${code}`}))

// The code -1 is the item for all. It leads the selection as soon as anything is chosen and goes
// with the last item, so it alone doesn't mean that all are chosen. An empty selection counts as
// partial too.
test.each<[pressed: string[], selected: string[], isPartial: boolean]>([
  [['1'], ['-1', '1'], true],
  [['1', '1'], [], true],
  [['2', '1', '2'], ['-1', '1'], true],
  [['-1'], ['-1', '1', '2'], false],
  [['-1', '1'], ['-1', '2'], true],
  [['1', '-1'], ['-1', '1', '2'], false],
  [['-1', '-1'], [], true],
])('after presses on %j are selected %j', (pressed, selected, isPartial) => {
  const picker = new MultiselectViewModel({selectAllItemDescription: 'All', fetch: async () => [], codesOf: () => undefined})
  picker.setData(named('1', '2'))
  for (const code of pressed) picker.toggleSelection(code)
  expect(picker.selectedCodes).toEqual(selected)
  expect(picker.isPartiallySelected).toBe(isPartial)
  // The item for all is left out of selectedItems, hence the slice; on an empty selection that
  // changes nothing.
  expect(picker.selectedItems.map(({code}) => code)).toEqual(selected.slice(1))
})

const [north, south] = [
  {code: 'N', description: 'North'},
  {code: 'S', description: 'South'},
]
const districts = [
  {...named('D1')[0], areas: named('A1', 'A2')},
  {...named('D2')[0], areas: named('A3')},
]

async function openState(place?: AutoSuggestionItem) {
  const picker = new SelectDistrictsViewModel({referenceDataService: {getDistricts: async () => districts}})
  const criteria = SearchCriteria.newResidential()
  if (place) criteria.setAutoSuggestionItem(place)
  picker.open('N', criteria)
  // Nothing waits for the districts in open, so a turn of the timer lets them arrive before any
  // step.
  await new Promise(resolve => setTimeout(resolve))
  return picker
}

type Step = (picker: SelectDistrictsViewModel) => void
const press =
  (index: number): Step =>
  picker =>
    picker.toggleDistrictSelection(picker.all[index])
const tick =
  (code: string): Step =>
  picker =>
    picker.toggleAreaSelection({code, description: ''})

// The id reads from small to large: areas, district, state. Pressing D1 chooses A1 and A2, so
// ticking A1 then leaves 'A2, D1, N'. With all areas or none the id is 'D1, N', as areas are named
// only when some are chosen.
test.each<[string, AutoSuggestionItem | undefined, Step[], string]>([
  ['nothing is the whole state', undefined, [], 'N'],
  ['a district', undefined, [press(0)], 'D1, N'],
  ['another district takes its place', undefined, [press(0), press(1)], 'D2, N'],
  ['some of its areas', undefined, [press(0), tick('A1')], 'A2, D1, N'],
  ['a district without any of its areas', undefined, [press(0), press(0)], 'D1, N'],
  ['one area after all were taken off', undefined, [press(0), press(0), tick('A1')], 'A1, D1, N'],
  ['the areas chosen before', AutoSuggestionItem.fromState(north, districts[0], named('A2')), [], 'A2, D1, N'],
  ['the district chosen before, less an area', AutoSuggestionItem.fromState(north, districts[0]), [tick('A2')], 'A1, D1, N'],
  ['what was chosen of another state', AutoSuggestionItem.fromState(south, districts[0]), [], 'N'],
  ['a district taken off again', AutoSuggestionItem.fromState(north, districts[0]), [picker => picker.toggleDistrictSelection()], 'N'],
])('of a state: %s', async (_, place, steps, expected) => {
  const picker = await openState(place)
  for (const step of steps) step(picker)
  expect(picker.placeIn(north).objectId).toBe(expected)
})

test('the districts of a state that was left come too late', async () => {
  // Keeps the resolver of each request by its state, so that the test decides which is answered
  // first.
  const answers: Record<string, (found: typeof districts) => void> = {}
  const getDistricts = (state?: string | null) => new Promise<typeof districts>(resolve => (answers[state!] = resolve))
  const picker = new SelectDistrictsViewModel({referenceDataService: {getDistricts}})
  picker.open('N')
  picker.open('S')
  answers.S([districts[1]])
  // N was left for S, so its answer must not replace the districts of S.
  answers.N([districts[0]])
  await new Promise(resolve => setTimeout(resolve))
  expect(picker.all.map(({code}) => code)).toEqual(['D2'])
})
