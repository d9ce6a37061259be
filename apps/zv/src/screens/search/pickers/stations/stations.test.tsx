/*
 * Tests the station picker from three sides: the view model alone, the page of the plan with its
 * script, and the map component that links the two. The page is written into the test document and
 * driven through the functions that its script puts on document. For the map the frame is mocked,
 * so the test plays the page itself: it calls onLoad and onMessage and looks at the scripts that
 * are sent to run.
 */
import {act} from '@testing-library/react'
import type {LocaleCode} from '@/core/config/markets'
import type {Market} from '@/core/market-data/types'
import {WebFrame, type WebFrameHandle, type WebFrameProps} from '@/platform/web-frame'
import {AutoSuggestionItem} from '@zv/criteria/AutoSuggestionItem'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {MRTDataService} from '@zv/listings/stations/MRTDataService'
import {MRT_LINES} from '@zv/listings/stations/mrtLines'
import {renderInApp} from '@zv/navigation/testing/renderInApp'
import {getSVGHtml} from './getSVGHtml'
import {loadNetwork} from './loadNetwork'
import {MRTMap} from './MRTMap'
import {SearchByMRTViewModel} from './SearchByMRTViewModel'

// Draws nothing, but records its props, from which the last test takes the handlers and the ref.
jest.mock('@/platform/web-frame', () => ({WebFrame: jest.fn(() => null)}))

declare global {
  interface Document {
    scrollToCenter(): void
    resetAll(): void
    addClickEvents(): void
    selectMrtFromNative(codes: string): void
  }
}

const newPicker = (locale: LocaleCode = 'en-SG') =>
  new SearchByMRTViewModel({mrtDataService: new MRTDataService({appState: {locale}, mrtReferenceSource: MRT_LINES})})

const searchIn = (place: AutoSuggestionItem) => {
  const criteria = SearchCriteria.newResidential()
  criteria.setAutoSuggestionItem(place)
  return criteria
}

test('a station where lines meet is chosen by each of its codes, and counts on each line', () => {
  const picker = newPicker()
  // Only one code of each station is given, yet the whole stations are found and all five of their
  // lines count them.
  picker.open(searchIn(AutoSuggestionItem.fromMRT(['TE31', 'NS1'])))
  expect(picker.chosen.map(({description}) => description)).toEqual(['DT37/TE31 Sungei Bedok', 'NS1/EW24/JE5 Jurong East'])
  expect(picker.lines.filter(line => line.selectedCount).map(({id}) => id)).toEqual(['NS', 'EW', 'DT', 'TE', 'JE'])
  // The station was chosen as TE31 and is toggled by its full id; that must take TE31 off rather
  // than add DT37.
  picker.toggleSelection({code: 'DT37/TE31'})
  expect(picker.selectedCodes).toEqual(['NS1'])

  const changi = picker.sectionsData.find(({code}) => code === 'CG')!.data
  picker.toggleLine(changi, 'indeterminate')
  // The line is already chosen by the call before, so this one must neither take it off nor add a
  // code twice.
  picker.toggleLine(changi, false)
  // Codes of other lines, such as EW4 and DT35, come along because stations of this line carry
  // them too.
  expect(picker.selectedCodes).toEqual(['NS1', 'EW4', 'CG0', 'CG1', 'DT35', 'CG2'])
  picker.toggleLine(changi, true)
  expect(picker.selectedCodes).toEqual(['NS1'])
  // NS1 is the code of a district here, not of a station, so opening leaves nothing chosen, not
  // even what was chosen before.
  picker.open(searchIn(AutoSuggestionItem.fromDistricts([{code: 'NS1', description: ''}])))
  expect(picker.selectedCodes).toEqual([])
})

// Each list of codes matches one station. The rest must do no harm: 'BL22, "/>' is split at
// commas, slashes and spaces into BL22 and two pieces that match nothing.
test.each<[Market, LocaleCode, codes: string, station: string]>([
  ['sg', 'en-SG', 'nowhere, EW13', 'City Hall'],
  ['my', 'en-MY', 'KJ7', "Dato' Keramat"],
  ['th', 'th-TH', 'BL22, "/>', 'สุขุมวิท'],
])('the plan of %s has all stations, and marks and tells which are chosen', async (market, locale, codes, name) => {
  document.write(getSVGHtml(market, await loadNetwork(market), locale, {zoomIn: '+', zoomOut: '-'}))
  document.close()
  const said: string[] = []
  window.ReactNativeWebView = {postMessage: text => void said.push(text)}
  // What a frame runs by itself.
  const script = document.createElement('script')
  script.textContent = document.querySelector('script')!.textContent
  document.body.append(script)

  // As in a page that came up before it was shown.
  const view = document.getElementById('div')!
  const scrollTo = jest.fn()
  // The test document lays nothing out. With a clientHeight of 0 the script would put its
  // scrolling off until a resize, so the view is given a size.
  Object.defineProperties(view, {clientWidth: {value: 390}, clientHeight: {value: 500}, scrollTo: {value: scrollTo}})
  document.scrollToCenter()
  expect(parseInt(document.getElementById('room')!.style.width)).toBeGreaterThan(1000)
  // The smaller of left and top is above zero, so the view has moved away from the corner in both
  // directions.
  expect(Math.min(...scrollTo.mock.lastCall!)).toBeGreaterThan(0)

  document.addClickEvents()
  document.selectMrtFromNative(codes)
  const [chosen, ...others] = document.querySelectorAll<HTMLElement>('[aria-checked=true]')
  expect([chosen.textContent, others.length]).toEqual([name, 0])
  // This click lands on the name inside the button and has to find its station by bubbling up.
  chosen.querySelector('span')!.click()
  chosen.click()
  // Just two messages: marking from the app tells nothing back, only the two clicks do.
  expect(said.map(text => JSON.parse(text))).toEqual(['deselect', 'select'].map(type => ({type, id: chosen.id})))
  document.resetAll()
  expect(document.querySelector('[aria-checked=true]')).toBeNull()
})

test('the plan hears of what is chosen elsewhere, not of what was pressed on it', async () => {
  const picker = newPicker()
  // The quotes in this code must arrive escaped within the string that is run, or the rest would
  // be read as script.
  picker.open(searchIn(AutoSuggestionItem.fromMRT(['"+alert(1)+"'])))
  const run = jest.fn()
  const shown = () => jest.mocked(WebFrame).mock.lastCall![0] as WebFrameProps & {ref: {current: WebFrameHandle}}
  await renderInApp(<MRTMap html="" viewModel={picker} isShown />)
  // The mocked frame never fills its ref, so the test does.
  shown().ref.current = {run}
  act(() => shown().onLoad!())
  expect(run).toHaveBeenLastCalledWith(String.raw`document.resetAll();document.selectMrtFromNative("\"+alert(1)+\"")`)
  run.mockClear()
  act(() => shown().onMessage!('{"type": "select", "id": "NS1/EW24/JE5"}'))
  expect(picker.isSelected({code: 'EW24'})).toBe(true)
  // The plan has marked the pressed station already; sending the selection back would be an echo.
  expect(run).not.toHaveBeenCalled()
  act(() => picker.clear())
  expect(run).toHaveBeenCalledWith('document.resetAll();document.selectMrtFromNative("")')
})
