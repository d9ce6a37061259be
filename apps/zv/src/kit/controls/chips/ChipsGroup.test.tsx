/*
 * Presses one chip of three and checks what the group reports, for single and several choice, with
 * and without chips that mark themselves.
 */
import {fireEvent, screen} from '@testing-library/react'
import {renderInKit} from '../../testing/renderInKit'
import type {SelectionOption} from '../choice/SelectionOption'
import {ChipsGroup} from './ChipsGroup'
import type {ChipType} from './chipTypes'

test.each<[ChipType, boolean, string, string]>([
  ['SINGLE_SELECT', true, 'b', 'b'],
  ['SINGLE_SELECT', true, 'a', 'a'],
  ['MULTI_SELECT', true, 'b', 'ab'],
  ['MULTI_SELECT', true, 'a', ''],
  ['SINGLE_SELECT', false, 'b', ''],
  ['MULTI_SELECT', false, 'b', 'a'],
])('%s, marking its options %p: with "a" chosen, a press on "%s" leaves "%s"', (type, updateSelected, pressed, left) => {
  // Fresh records for every case, since a press changes them in place.
  const options: SelectionOption[] = ['a', 'b', 'c'].map(code => ({code, description: code, selected: code === 'a'}))
  const chosen = (list: SelectionOption[]) =>
    list
      .filter(option => option.selected)
      .map(option => option.code)
      .join('')
  // Reduces the list to a string during the call, so the result shows the marks as the caller
  // finds them at that moment. Comparing with a one-entry list also proves that a press reports
  // once.
  const report = jest.fn((list: SelectionOption[], one: SelectionOption) => [chosen(list), one.code])
  renderInKit(<ChipsGroup options={options} type={type} updateSelected={updateSelected} onPress={report} />)
  fireEvent.click(screen.getByText(pressed))
  expect(report.mock.results.map(result => result.value)).toEqual([[left, pressed]])
})
