import {act, fireEvent, render} from '@testing-library/react'
import {Picture} from './index'

const connection = jest.spyOn(navigator, 'onLine', 'get')
function turn(how: 'online' | 'offline') {
  connection.mockReturnValue(how === 'online')
  act(() => void window.dispatchEvent(new Event(how)))
}

test('a picture without a connection is tried again with the next one; a broken one is not', () => {
  const fail = jest.fn()
  const {container} = render(<Picture source="a.jpg" onError={fail} />)
  const image = () => container.querySelector('img')!
  turn('offline')
  const first = image()
  fireEvent.error(first)
  expect(fail).not.toHaveBeenCalled()
  turn('online')
  expect(image()).not.toBe(first)

  const second = image()
  fireEvent.error(second)
  expect(fail).toHaveBeenCalledTimes(1)
  turn('offline')
  turn('online')
  expect(image()).toBe(second)
})
