/*
 * Presses headers in a rendered group and checks which items are open and what `onChange` reports.
 * The three items cover one named by its position, one with a value and one that is disabled.
 */
import {fireEvent, render, screen} from '@testing-library/react'
import {Accordion} from './Accordion'
import {AccordionGroup, type AccordionGroupProps} from './AccordionGroup'

const item = (title: string, props = {}) => (
  <Accordion {...props}>
    <Accordion.Header>
      <Accordion.Header.Title>{title}</Accordion.Header.Title>
    </Accordion.Header>
    <Accordion.Panel>
      <button>{`${title} details`}</button>
    </Accordion.Panel>
  </Accordion>
)

function renderGroup(props: AccordionGroupProps) {
  const report = jest.fn()
  render(
    <AccordionGroup onChange={report} {...props}>
      {null}
      {item('Prices')}
      {item('Trend', {value: 'trend'})}
      {item('Tax', {disabled: true})}
    </AccordionGroup>,
  )
  const press = (...titles: string[]) => titles.forEach(name => fireEvent.click(screen.getByRole('button', {name})))
  // Throws when no header is expanded, so it only suits moments when something is open.
  const open = () => screen.getAllByRole('button', {expanded: true}).map(header => header.textContent)
  return {report, press, open}
}

test('opening one closes the other; what is closed can’t be reached', () => {
  // The null before the items is dropped before they are counted, so "Prices" is number 0.
  const {report, press, open} = renderGroup({defaultOpenItems: ['accordion-0']})
  expect(open()).toEqual(['Prices'])
  press('Trend', 'Tax')
  expect(open()).toEqual(['Trend'])
  expect(screen.queryByRole('button', {name: 'Prices details'})).toBeNull()
  expect(screen.getByRole('button', {name: 'Trend details'})).toBeTruthy()
  press('Trend')
  // Pressing the disabled "Tax" reports nothing; closing the last open item reports an empty list.
  expect(report.mock.calls).toEqual([[['trend']], [[]]])
})

test('several may stay open', () => {
  const {report, press} = renderGroup({behavior: 'multiple'})
  press('Trend', 'Prices', 'Trend')
  // Values are listed in the order of opening, not of position.
  expect(report.mock.calls).toEqual([[['trend']], [['trend', 'accordion-0']], [['accordion-0']]])
})
