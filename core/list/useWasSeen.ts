import {type ComponentRef, use, useRef, useState} from 'react'
import {useWindowDimensions, type View} from 'react-native'
import {ListScroll} from './ListScroll'
import {useIsPast} from './useIsPast'

/** Whether people have come to a view in the page or the header of the list around it: to its top, or as far as that share of it. */
export function useWasSeen(share = 0) {
  const scroll = use(ListScroll)!
  const {height} = useWindowDimensions()
  const ref = useRef<ComponentRef<typeof View>>(null)
  const [place, setPlace] = useState(Infinity)
  const [wasSeen, setSeen] = useState(false)
  const isPast = useIsPast(scroll, place - height)
  if (!wasSeen && (isPast || place < height)) setSeen(true)
  const onLayout = () => ref.current?.measureInWindow((_x, y, _width, own) => setPlace(scroll.value + y + own * share))
  return {wasSeen, measured: {ref, onLayout}}
}
