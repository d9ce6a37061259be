/*
 * Renders badges and reads the computed colours back, so it checks the rules, the theme's tokens
 * and the order of props all at once. Each table row names a case, its props and what is expected.
 */
import {render, screen} from '@testing-library/react'
import {Badge, type BadgeProps} from './Badge'
import {BadgeCount} from './BadgeCount'
import {BadgeSmall, type BadgeSmallProps} from './BadgeSmall'

const gray10 = 'rgb(239, 241, 245)'
/**
 * What the computed style reports for an element without a background.
 */
const none = 'rgba(0, 0, 0, 0)'

// The two active red rows differ in their border as well as their fill, since the type picks the
// shade. The last row shows that a caller's background replaces the badge's own while the border
// stays as it was.
test.each<[string, BadgeProps, string, string]>([
  ['plain', {}, gray10, 'rgb(115, 125, 135)'],
  ['red', {color: 'red'}, 'rgb(255, 240, 240)', 'rgb(194, 0, 0)'],
  ['outlined red', {color: 'red', type: 'secondary'}, none, 'rgb(148, 0, 0)'],
  ['inactive red', {color: 'red', inactivated: true}, gray10, 'rgb(193, 201, 210)'],
  ['repainted', {color: 'red', backgroundColor: 'fill/static/secondary'}, 'rgb(0, 0, 0)', 'rgb(194, 0, 0)'],
])('Badge, %s', (_, props, background, border) => {
  render(<Badge testID="badge" {...props} />)
  const style = getComputedStyle(screen.getByTestId('badge'))
  expect([style.backgroundColor, style.borderTopColor]).toEqual([background, border])
})

// Solid green needs a white text, while outlined and light green share the dark green one.
test.each<[string, BadgeSmallProps, string, string]>([
  ['green', {color: 'green'}, 'rgb(0, 133, 73)', 'rgb(255, 255, 255)'],
  ['outlined green', {color: 'green', type: 'secondary'}, none, 'rgb(0, 61, 34)'],
  ['light green', {color: 'lightGreen'}, 'rgb(229, 255, 244)', 'rgb(0, 61, 34)'],
  ['inactive green', {color: 'green', inactivated: true}, gray10, 'rgb(115, 125, 135)'],
])('BadgeSmall, %s', (_, props, background, text) => {
  render(
    <BadgeSmall testID="badge" {...props}>
      <BadgeSmall.Text>New</BadgeSmall.Text>
    </BadgeSmall>,
  )
  expect(getComputedStyle(screen.getByTestId('badge')).backgroundColor).toBe(background)
  expect(getComputedStyle(screen.getByText('New')).color).toBe(text)
})

// 99 and 100 are the two sides of the limit; zero makes sure that it isn't dropped as a falsy
// value.
test.each([
  [0, '0'],
  [99, '99'],
  [100, '99+'],
])('a count of %s reads %s', (count, text) => {
  render(<BadgeCount count={count} />)
  expect(screen.getByText(text)).toBeTruthy()
})
