import {fireEvent, render, screen} from '@testing-library/react'
import type {ReactElement} from 'react'
import {Checkbox} from './checkbox/Checkbox'
import {DeletableChips} from './chips/DeletableChips'
import {MultiChips} from './chips/MultiChips'
import {SingleChips} from './chips/SingleChips'
import {RadioGroup} from './radio-group/RadioGroup'
import {Switch} from './switch/Switch'
import {MultiTiles} from './tiles/MultiTiles'
import {SingleTiles} from './tiles/SingleTiles'

type Report = (value: unknown) => void
type Control = (report: Report, disabled?: boolean) => ReactElement

const toggles: [name: string, control: Control, role: string, state: string, reported: unknown][] = [
  ['empty checkbox', (report, disabled) => <Checkbox onCheckedChange={report} disabled={disabled} />, 'checkbox', 'false', false],
  [
    'barred checkbox',
    (report, disabled) => <Checkbox checked="indeterminate" onCheckedChange={report} disabled={disabled} />,
    'checkbox',
    'mixed',
    true,
  ],
  ['switch', (report, disabled) => <Switch checked onCheckedChange={report} disabled={disabled} />, 'switch', 'true', true],
  ['chip', (report, disabled) => <MultiChips onSelectionChange={report} disabled={disabled} />, 'checkbox', 'false', {checked: false}],
  [
    'tile',
    (report, disabled) => <MultiTiles checked onSelectionChange={report} disabled={disabled} />,
    'checkbox',
    'true',
    {checked: true},
  ],
]

test.each(toggles)('%s: tells its state and reports it on a press, by mouse and by key', (_name, control, role, state, reported) => {
  const report = jest.fn()
  const {rerender} = render(control(report))
  const element = screen.getByRole(role)
  expect(element.getAttribute('aria-checked')).toBe(state)
  fireEvent.click(element)
  fireEvent.keyDown(element, {key: ' '})
  expect(report.mock.calls).toEqual([[reported], [reported]])
  expect(element.getAttribute('aria-checked')).toBe(state)

  rerender(control(report, true))
  fireEvent.click(element)
  fireEvent.keyDown(element, {key: ' '})
  expect(report).toHaveBeenCalledTimes(2)
})

const choices: [name: string, control: Control, reported: (value: number) => unknown][] = [
  [
    'radios',
    (report, disabled) => (
      <RadioGroup value={1} onValueChange={report} disabled={disabled}>
        <RadioGroup.Radio value={1} />
        <RadioGroup.Radio value="1" />
        <RadioGroup.Radio value={2} disabled={false} />
      </RadioGroup>
    ),
    value => value,
  ],
  ...([SingleChips, SingleTiles] as (typeof SingleChips)[]).map((Group, index): (typeof choices)[number] => [
    ['chips', 'tiles'][index],
    (report, disabled) => (
      <Group value={1} onSelectionChange={report} disabled={disabled}>
        <Group.View value={1} />
        <Group.View value="1" />
        <Group.View value={2} disabled={false} />
      </Group>
    ),
    value => ({value}),
  ]),
]

test.each(choices)('%s: one is selected, any press reports, a disabled group is silent', (_name, control, reported) => {
  const report = jest.fn()
  const {rerender} = render(control(report))
  const items = screen.getAllByRole('radio')
  expect(items.map(item => item.getAttribute('aria-checked'))).toEqual(['true', 'false', 'false'])
  fireEvent.click(items[0])
  fireEvent.click(items[2])
  expect(report.mock.calls).toEqual([[reported(1)], [reported(2)]])

  rerender(control(report, true))
  items.forEach(item => fireEvent.click(item))
  expect(report).toHaveBeenCalledTimes(2)
})

test('a check box that touches pass through cannot be pressed by keys either', () => {
  const report = jest.fn()
  render(<Checkbox pointerEvents="none" onCheckedChange={report} />)
  fireEvent.keyDown(screen.getByRole('checkbox'), {key: ' '})
  expect(report).not.toHaveBeenCalled()
  expect(screen.getByRole('checkbox').tabIndex).toBe(-1)
})

test('the chevron of a row is named by it, and opens it without ticking it', () => {
  const [tick, open] = [jest.fn(), jest.fn()]
  render(
    <Checkbox onCheckedChange={tick} suffixIcon={<Checkbox.IconChevronDown onPressIcon={open} />}>
      <Checkbox.Label>Condominium</Checkbox.Label>
    </Checkbox>,
  )
  fireEvent.click(screen.getByRole('button', {name: 'Condominium'}))
  expect(open).toHaveBeenCalledTimes(1)
  expect(tick).not.toHaveBeenCalled()
})

test('only the cross of a deletable chip reports, named by the chip', () => {
  const report = jest.fn()
  render(
    <DeletableChips onSelectionChange={report}>
      <DeletableChips.View value="a">
        <DeletableChips.View.Label>Bangsar</DeletableChips.View.Label>
      </DeletableChips.View>
    </DeletableChips>,
  )
  fireEvent.click(screen.getByText('Bangsar'))
  expect(report).not.toHaveBeenCalled()
  fireEvent.click(screen.getByRole('button', {name: 'Bangsar'}))
  expect(report).toHaveBeenCalledWith({value: 'a'})
})
