import {NavigationContext} from '@react-navigation/native'
import {act, fireEvent, screen} from '@testing-library/react'
import {renderInKit} from '../../testing/renderInKit'
import {SearchBar} from './SearchBar'

jest.useFakeTimers()

test('the cross empties the field before it tells of the press', () => {
  const told: string[] = []
  renderInKit(
    <SearchBar
      value="Orchard"
      withCancelIcon
      onValueChange={text => told.push(`text "${text}"`)}
      onClearPress={() => told.push('cleared')}
    />,
  )
  fireEvent.click(screen.getAllByRole('button').at(-1)!)
  expect(told).toEqual(['text ""', 'cleared'])
})

test('the input has the focus again after its screen has come back, unless that was left meanwhile', () => {
  const listeners: Record<string, () => void> = {}
  const navigation = {
    addListener(event: string, listener: () => void) {
      listeners[event] = listener
      return () => {}
    },
  }
  renderInKit(
    <NavigationContext value={navigation as any}>
      <SearchBar value="" immediateKeyboard />
    </NavigationContext>,
  )
  const input = screen.getByRole('textbox')
  const hasFocusAfter = (...events: string[]) => {
    act(() => {
      events.forEach(event => listeners[event]())
      jest.runAllTimers()
    })
    return document.activeElement === input
  }
  expect(hasFocusAfter('focus')).toBe(false)
  expect(hasFocusAfter('blur', 'focus', 'blur')).toBe(false)
  expect(hasFocusAfter('focus')).toBe(true)
})
