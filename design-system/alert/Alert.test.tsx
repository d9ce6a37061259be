/*
 * Checks two promises of Alert in the rendered DOM: how it repaints icons, and that its border
 * takes no room from the text.
 */
import {render, screen} from '@testing-library/react'
import {StarFavoriteAwardOutline} from '../icons/StarFavoriteAwardOutline'
import {Alert} from './Alert'

test('an icon of the caller’s takes the alert’s size and colour', () => {
  render(
    <Alert color="red">
      <Alert.Icon>
        <StarFavoriteAwardOutline testID="icon" width={50} fill="blue" />
      </Alert.Icon>
    </Alert>,
  )
  // The icon asked for 50 and blue, but the values from Alert.Icon win over its own.
  const icon = screen.getByTestId('icon')
  expect([icon.getAttribute('width'), icon.getAttribute('fill')]).toEqual(['24', '#C20000'])
})

test('text lies in the same place with and without a border', () => {
  render(
    <>
      <Alert testID="bordered" color="light" />
      <Alert testID="plain" color="red" />
    </>,
  )
  // Padding and border together give the distance from the alert's edge to its content.
  const inset = (testID: string) => {
    const {paddingTop, borderTopWidth} = getComputedStyle(screen.getByTestId(testID))
    return parseFloat(paddingTop) + parseFloat(borderTopWidth)
  }
  expect(inset('bordered')).toBe(inset('plain'))
})
