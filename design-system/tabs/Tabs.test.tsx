/*
 * Checks where the selection marker stands, which presses are reported and how labels are cut. The
 * test DOM does no layout, so offsetWidth and offsetLeft are replaced before each test by numbers
 * worked out from the text of the tabs.
 */
import {fireEvent, render, screen} from '@testing-library/react'
import {Tabs} from './Tabs'
import {TabsBackground} from './TabsBackground'
import {truncate} from './tabsState'

// Tabs one after another, ten wide for each letter.
beforeEach(() => {
  // Elements without the tab role count as zero wide, so a marker between the tabs doesn't push
  // them along.
  const width = (tab: Element | null): number => (tab?.getAttribute('role') === 'tab' ? tab.textContent!.length * 10 : 0)
  const left = (tab: Element): number =>
    tab.previousElementSibling ? left(tab.previousElementSibling) + width(tab.previousElementSibling) : 0
  // A plain function, since an arrow function would not receive the measured element as its this.
  jest.spyOn(HTMLElement.prototype, 'offsetWidth', 'get').mockImplementation(function (this: HTMLElement) {
    return width(this)
  })
  jest.spyOn(HTMLElement.prototype, 'offsetLeft', 'get').mockImplementation(function (this: HTMLElement) {
    return left(this)
  })
})

test('the first picture has the pill under the whole label, and it follows the selection', () => {
  const control = (selected: string) => (
    <TabsBackground selectedTabId={selected}>
      <TabsBackground.Tab id="month" label="Month" />
      <TabsBackground.Tab id="year" label="Last twelve months" />
    </TabsBackground>
  )
  const pill = () => {
    // Finds the pill by its position, so an element put in front of it would break this.
    const {left, width} = getComputedStyle(screen.getByRole('tablist').firstElementChild!.firstElementChild!)
    return [left, width]
  }
  const {rerender} = render(control('year'))
  // "Month" has 5 letters and ends at 50; "Last twelve months" has 18, hence 180 wide.
  expect(pill()).toEqual(['50px', '180px'])
  rerender(control('month'))
  expect(pill()).toEqual(['0px', '50px'])
})

test('a press reports the tab, also the selected one, and never one that is off', () => {
  const report = jest.fn()
  render(
    <Tabs selectedTabId="homes" onChange={report}>
      <Tabs.Tab id="homes" label="Homes" />
      <Tabs.Tab id="shops" label="Shops" />
      <Tabs.Tab id="land" label="Land" disabled />
    </Tabs>,
  )
  expect(screen.getByRole('tab', {selected: true}).textContent).toBe('Homes')
  for (const tab of screen.getAllByRole('tab')) fireEvent.click(tab)
  // Adds the second "shops" to the one from the click.
  fireEvent.keyDown(screen.getByRole('tab', {name: 'Shops'}), {key: ' '})
  expect(report.mock.calls).toEqual([['homes'], ['shops'], ['shops']])
})

test('a long label is cut to twenty characters', () => {
  expect(truncate('a'.repeat(20))).toBe('a'.repeat(20))
  expect(truncate('a'.repeat(21))).toBe(`${'a'.repeat(17)}...`)
})
