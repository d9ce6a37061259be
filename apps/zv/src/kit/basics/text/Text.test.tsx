import {fireEvent, screen} from '@testing-library/react'
import {renderInKit} from '../../testing/renderInKit'
import {Text} from './Text'

const look = (text: string) => getComputedStyle(screen.getByText(text))

test('a later colour wins: type, then color, then style', () => {
  renderInKit(
    <>
      <Text type={Text.types.TextLinks}>type</Text>
      <Text color="">none</Text>
      <Text color="#FF0000">color</Text>
      <Text color="#FF0000" style={{color: '#0000FF'}}>
        style
      </Text>
    </>,
  )
  expect(['type', 'none', 'color', 'style'].map(text => look(text).color)).toEqual([
    'rgb(194, 0, 0)',
    'rgb(13, 16, 17)',
    'rgb(255, 0, 0)',
    'rgb(0, 0, 255)',
  ])
})

test('a text that can be pressed answers to finger and keyboard, and shows it', () => {
  const press = jest.fn()
  renderInKit(
    <Text onPress={press} highlightStyle={{opacity: 0.5}}>
      terms
    </Text>,
  )
  const link = screen.getByRole('link')
  fireEvent.pointerDown(link)
  expect(look('terms').opacity).toBe('0.5')
  fireEvent.pointerUp(link)
  expect(look('terms').opacity).not.toBe('0.5')
  fireEvent.click(link)
  fireEvent.keyDown(link, {key: 'Enter'})
  expect(press).toHaveBeenCalledTimes(2)
})
