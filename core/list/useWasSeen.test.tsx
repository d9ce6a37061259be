import {act, renderHook} from '@testing-library/react'
import type {ReactNode} from 'react'
import {Dimensions} from 'react-native'
import {ListScroll} from './ListScroll'
import {FollowedPosition} from './useScrollPosition.web'
import {useWasSeen} from './useWasSeen'

const WINDOW = Dimensions.get('window').height

function begin(place: number, sight?: Parameters<typeof useWasSeen>[0]) {
  const scroll = new FollowedPosition()
  const wrapper = ({children}: {children: ReactNode}) => <ListScroll value={scroll}>{children}</ListScroll>
  const {result} = renderHook(() => useWasSeen(sight), {wrapper})
  const view = {place, measureInWindow: (tell: (...sizes: number[]) => void) => tell(0, view.place - scroll.value, 300, 100)}
  Object.assign(result.current.measured.ref, {current: view})
  act(() => result.current.measured.onLayout())
  const scrollTo = (offset: number) => {
    act(() => scroll.set(offset))
    return result.current.wasSeen
  }
  return {view, scrollTo, result}
}

test('a view counts as seen once somebody scrolls to its edge, or to so much of it', () => {
  const {result, scrollTo} = begin(WINDOW - 10)
  expect([result.current.wasSeen, scrollTo(1)]).toEqual([false, true])
  expect(begin(WINDOW - 60, {share: 0.5, atRest: true}).result.current.wasSeen).toBe(true)
  const lower = begin(WINDOW + 100, {share: 0.5, atRest: true})
  expect([140, 160].map(lower.scrollTo)).toEqual([false, true])
})

test('a view that was moved down by what came above it counts where it stands now', () => {
  const {view, scrollTo} = begin(WINDOW + 100)
  view.place += 250
  expect([120, 340, 360].map(scrollTo)).toEqual([false, false, true])
})
