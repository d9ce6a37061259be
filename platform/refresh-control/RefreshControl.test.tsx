import {fireEvent, render, screen} from '@testing-library/react'
import {RefreshControl} from '.'

test.each([
  [
    'a pull down',
    [
      [0, 80],
      [5, 200],
    ],
    'touchEnd',
    0,
    1,
  ],
  ['a short pull', [[0, 100]], 'touchEnd', 0, 0],
  [
    'a swipe through pictures that ends lower',
    [
      [60, 20],
      [250, 200],
    ],
    'touchEnd',
    0,
    0,
  ],
  ['a pull that the system takes over', [[0, 200]], 'touchCancel', 0, 0],
  ['a pull in the middle of the list', [[0, 200]], 'touchEnd', 300, 0],
] as const)('%s', (_, moves, end, scrollTop, refreshes) => {
  const refresh = jest.fn()
  render(
    <RefreshControl refreshing={false} onRefresh={refresh}>
      <div data-testid="list" />
    </RefreshControl>,
  )
  const list = screen.getByTestId('list')
  list.scrollTop = scrollTop
  const finger = (x: number, y: number) => ({identifier: 1, target: list, force: 1, pageX: x, pageY: y, clientX: x, clientY: y})
  fireEvent.touchStart(list, {touches: [finger(0, 0)], changedTouches: [finger(0, 0)]})
  for (const [x, y] of moves) fireEvent.touchMove(list, {touches: [finger(x, y)], changedTouches: [finger(x, y)]})
  fireEvent[end](list, {touches: [], changedTouches: [finger(0, 0)]})
  expect(refresh).toHaveBeenCalledTimes(refreshes)
})
