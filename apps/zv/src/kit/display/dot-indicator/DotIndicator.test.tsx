import {act, render} from '@testing-library/react'
import {observable, runInAction} from 'mobx'
import {ThemeProvider} from '../../styles/theme'
import {DotIndicatorV2} from './DotIndicatorV2'
import {dotSize} from './dotSize'

test.each([
  ['all of four pages', 3, 4, '6666'],
  ['page 1 of 5', 0, 5, '66664'],
  ['page 5 of 5', 4, 5, '46666'],
  ['page 4 of 10', 3, 10, '6666640000'],
  ['page 8 of 10', 7, 10, '0004666664'],
  ['page 10 of 10', 9, 10, '0000046666'],
])('dots on %s', (_, current, pages, sizes) => {
  expect(Array.from({length: pages}, (__, page) => dotSize(page, current, pages)).join('')).toBe(sizes)
})

test('the carousel is moved on after each interval, but not while it should rest or once it was touched', () => {
  jest.useFakeTimers()
  const shouldPlay = observable.box(false)
  const next = jest.fn()
  const dots = (page: number, touched = false) => (
    <DotIndicatorV2
      curPage={page}
      maxPage={6}
      activeDotColor="red"
      inactiveDotColor="grey"
      loopEnabled
      shouldAutoPlayComputed={shouldPlay}
      wasLoopInterrupted={touched}
      onAutoPlayAnimationFinished={next}
    />
  )
  const wait = () => act(() => jest.advanceTimersByTime(3000))
  const {rerender} = render(dots(0), {wrapper: ThemeProvider})
  wait()
  expect(next).toHaveBeenCalledTimes(0)
  act(() => runInAction(() => shouldPlay.set(true)))
  wait()
  expect(next).toHaveBeenCalledTimes(1)
  rerender(dots(1))
  wait()
  expect(next).toHaveBeenCalledTimes(2)
  rerender(dots(2))
  rerender(dots(2, true))
  wait()
  expect(next).toHaveBeenCalledTimes(2)
})
