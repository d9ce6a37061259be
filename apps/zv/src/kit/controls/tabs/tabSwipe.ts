import {PanResponder} from 'react-native'

/** From the very edge a swipe leaves the page. */
const EDGE = 24
const LEAST = 50

/** For what stands below a row of tabs: a swipe to the side leads to the next one. */
export function tabSwipe<Key>(tabs: readonly Key[], selected: Key, select: (key: Key) => void) {
  const {panHandlers} = PanResponder.create({
    // A slanted move scrolls.
    onMoveShouldSetPanResponderCapture: (_, {dx, dy, moveX}) => moveX - dx > EDGE && Math.abs(dx) > 12 && Math.abs(dx) > 2 * Math.abs(dy),
    onPanResponderRelease(_, {dx}) {
      const next = tabs[tabs.indexOf(selected) + (dx < 0 ? 1 : -1)]
      if (Math.abs(dx) > LEAST && next !== undefined) select(next)
    },
  })
  return panHandlers
}
