import {act, fireEvent, screen} from '@testing-library/react'
import {renderInKit} from '../../testing/renderInKit'
import {Tabs} from './Tabs'

jest.useFakeTimers()

const options = () => [
  {code: 'sale', text: 'Buy'},
  {code: 'rent', text: 'Rent'},
  {code: 'sell', text: 'Sell'},
]
const arrive = () => act(() => jest.runAllTimers())
const press = (text: string) => fireEvent.click(screen.getByText(text))

test('a press is reported once the marker has arrived, also when the row is drawn anew meanwhile', () => {
  const report = jest.fn()
  const {rerender} = renderInKit(<Tabs options={options()} selectedCode="sale" onPress={report} />)
  press('Rent')
  expect(report).not.toHaveBeenCalled()
  rerender(<Tabs options={options()} selectedCode="sale" onPress={report} />)
  arrive()
  expect(report.mock.calls).toEqual([['rent']])
})

test('only the last of two quick presses is reported', () => {
  const report = jest.fn()
  renderInKit(<Tabs options={options()} selectedCode="sale" onPress={report} />)
  press('Rent')
  press('Sell')
  arrive()
  expect(report.mock.calls).toEqual([['sell']])
})

test('a gate that never opens keeps every press back', () => {
  const report = jest.fn()
  renderInKit(<Tabs options={options()} selectedCode="sale" onPress={report} onAnimatedTabPress={() => {}} />)
  press('Rent')
  arrive()
  expect(report).not.toHaveBeenCalled()
})

test('the marker comes back with the selection', () => {
  const {rerender} = renderInKit(<Tabs options={options()} selectedCode="sale" />)
  const colors = () => ['Buy', 'Rent'].map(text => getComputedStyle(screen.getByText(text)).color)
  const before = colors()
  expect(before[0]).not.toBe(before[1])
  press('Rent')
  for (const selectedCode of ['rent', 'sale']) rerender(<Tabs options={options()} selectedCode={selectedCode} />)
  expect(colors()).toEqual(before)
})
