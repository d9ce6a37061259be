/*
 * Checks the title bar and the search header by rendering them with a fixed inset and a
 * translation that returns its keys, so expected labels are text keys and not words. The tests
 * look at computed heights, button names and the calls that reach the handlers. One table checks
 * the splitting of a subtitle without rendering. The `goBack` mock is shared by the tests and
 * cleared before each one.
 */
import {fireEvent, screen} from '@testing-library/react'
import type {ComponentProps, ReactNode} from 'react'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {TranslationContext, type Translation} from '@zv/base/providers/TranslationProvider'
import {renderInKit} from '@zv/kit/testing/renderInKit'
import {splitCount} from './NavigationBarTitleAnimated'
import {NavigationBarWithTitle} from './NavigationBarWithTitle'
import {NavigationSearchBar} from './NavigationSearchBar'

const insets = {top: 24, right: 0, bottom: 0, left: 0}
const translation = {currentLocale: 'en-SG', t: (key: string) => key} as unknown as Translation

/**
 * Returns the first element in document order whose inline style mentions "height", which
 * `min-height` satisfies too. The bars must therefore set their height inline, on their outermost
 * element that has one.
 */
const draw = (bar: ReactNode) =>
  renderInKit(
    <SafeAreaInsetsContext value={insets}>
      <TranslationContext value={translation}>{bar}</TranslationContext>
    </SafeAreaInsetsContext>,
  ).container.querySelector('[style*=height]')!

const heightOf = (bar: Element) => getComputedStyle(bar).height

const goBack = jest.fn()
const navigation = {goBack}
// The mock lives as long as the module, so without this the exact call counts below would include
// those of earlier tests.
beforeEach(() => goBack.mockClear())

// The second case switches the top inset off and adds a child, so its 116 holds two rows without
// the 24 from `insets`.
test.each([
  ['its row', {}, 92],
  ['a second row, below no status bar', {isTopInsetsEnabled: false, children: <i />}, 116],
])('a title bar is at least as high as %s', (_, props, height) => {
  const bar = draw(<NavigationBarWithTitle options={{}} {...props} />)
  expect(getComputedStyle(bar).minHeight).toBe(`${height}px`)
})

// An empty string is a title: it must win over 'Settings' from the options, as it would with `??`
// but not with `||`.
test('only a missing title gives way to the next one', () => {
  draw(<NavigationBarWithTitle options={{title: 'Settings'}} title="" />)
  expect(screen.getByRole('heading').textContent).toBe('')
})

test('a title bar goes back unless told otherwise', () => {
  const close = jest.fn()
  draw(<NavigationBarWithTitle options={{}} navigation={navigation} leftButtonType="back" />)
  fireEvent.click(screen.getByRole('button'))
  expect(goBack).toHaveBeenCalledTimes(1)
  // The first bar is still in the document, so the last button is the one of this second bar. The
  // final counts of 1 and 1 show that a handler of its own replaces `goBack` and doesn't run
  // beside it.
  draw(<NavigationBarWithTitle options={{}} navigation={navigation} leftButtonType="cancel" onLeftButtonPress={close} />)
  fireEvent.click(screen.getAllByRole('button').at(-1)!)
  expect([goBack, close].map(handler => handler.mock.calls.length)).toEqual([1, 1])
})

// The second argument is a sample of the count's wording. ' + 3 more' fits it and is split off
// with its leading space; ' + 3 others' doesn't, so the whole text stays in the first part and the
// second is empty.
test.each([
  ['Bedok, Bishan + 3 more', ['Bedok, Bishan', ' + 3 more']],
  ['Bedok + 3 others', ['Bedok + 3 others', '']],
])('the count of "%s" is kept from being cut', (subtitle, parts) => {
  expect(splitCount(subtitle, ' + 0 more')).toEqual(parts)
})

type SearchProps = Partial<ComponentProps<typeof NavigationSearchBar>>

// Each case gives its name, the props laid over the defaults, the height and the button names in
// document order.
test.each<[string, SearchProps, number, string[]]>([
  ['plain and empty', {}, 128, ['back']],
  ['plain and filled', {value: 'Orchard'}, 128, ['back', 'clear']],
  ['outlined', {isOutlined: true}, 80, ['search_location_cancel']],
  ['outlined with a fixed value', {isOutlined: true, type: 'static-with-reset', children: <i />}, 176, ['back', 'search_location_hint']],
])('a search header, %s', (_, props, height, buttons) => {
  const bar = draw(<NavigationSearchBar value="" navigation={navigation} {...props} />)
  expect(heightOf(bar)).toBe(`${height}px`)
  // A button without an `aria-label` yields null there and goes by its text instead, as the
  // outlined header's "Cancel" does.
  const names = screen.getAllByRole('button').map(button => button.getAttribute('aria-label') ?? button.textContent)
  // The field's own cross has no name without the app's texts.
  expect(names.filter(Boolean)).toEqual(buttons)
})

test('the cross of a search header empties the field, its "Cancel" leaves', () => {
  // One log for both handlers, so that the order is checked as well: the empty text comes before
  // the clear call.
  const told: string[] = []
  const handlers = {onValueChange: (text: string) => told.push(`text "${text}"`), onClearPress: () => told.push('cleared')}
  draw(<NavigationSearchBar value="Orchard" navigation={navigation} {...handlers} />)
  fireEvent.click(screen.getAllByLabelText('clear').at(-1)!)
  expect(told).toEqual(['text ""', 'cleared'])
  draw(<NavigationSearchBar isOutlined value="Orchard" navigation={navigation} {...handlers} />)
  fireEvent.click(screen.getByText('search_location_cancel'))
  // The count covers both bars, so it also shows that the cross didn't go back.
  expect(goBack).toHaveBeenCalledTimes(1)
})
