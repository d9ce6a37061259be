import {render, screen} from '@testing-library/react'
import {DefaultSurfaceForeground} from './DefaultSurfaceForeground'
import {Surface} from './Surface'

const styleOf = (testID: string) => getComputedStyle(screen.getByTestId(testID))

test('only what has a token is painted over the caller’s style', () => {
  render(
    <>
      <Surface testID="own" style={{backgroundColor: 'rgb(1, 2, 3)'}} />
      <Surface testID="token" style={{backgroundColor: 'rgb(1, 2, 3)'}} backgroundColor="fill/active/primary" />
      <Surface testID="raised" elevation="hard/down/small" />
    </>,
  )
  expect(styleOf('own').backgroundColor).toBe('rgb(1, 2, 3)')
  expect(styleOf('token').backgroundColor).toBe('rgb(194, 0, 0)')
  expect(styleOf('raised').backgroundColor).toBe('rgb(255, 255, 255)')
  expect(styleOf('raised').boxShadow).toMatch(/0px 2px 4px/)
})

test('a disabled control tells its colours, shadow and content', () => {
  render(
    <Surface.Pressable
      testID="control"
      disabled
      backgroundColor={({disabled}) => (disabled ? 'fill/active/primary' : undefined)}
      elevation={({disabled}) => (disabled ? undefined : 'soft/down/small')}
    >
      {({disabled}) => String(disabled)}
    </Surface.Pressable>,
  )
  expect(styleOf('control').backgroundColor).toBe('rgb(194, 0, 0)')
  expect(styleOf('control').boxShadow).toBeFalsy()
  expect(screen.getByTestId('control').textContent).toBe('true')
})

test('a press shows before a hover', () => {
  const state = {focused: false, disabled: false}
  expect(DefaultSurfaceForeground({...state, pressed: true, hovered: true})).toBe('fill/pressed/primary')
  expect(DefaultSurfaceForeground({...state, pressed: false, hovered: true})).toBe('fill/hover/primary')
})
