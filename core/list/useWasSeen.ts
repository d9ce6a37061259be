import {type ComponentRef, use, useRef, useState} from 'react'
import {useWindowDimensions, type View} from 'react-native'
import {ListScroll} from './ListScroll'
import {useIsPast} from './useIsPast'

/** Whether people have come as far as the middle of a view in the header of the list around it. */
export function useWasSeen() {
  const scroll = use(ListScroll)!
  const {height} = useWindowDimensions()
  const ref = useRef<ComponentRef<typeof View>>(null)
  const [middle, setMiddle] = useState(Infinity)
  const [wasSeen, setSeen] = useState(false)
  const isPast = useIsPast(scroll, middle - height)
  if (!wasSeen && (isPast || middle < height)) setSeen(true)
  const onLayout = () => ref.current?.measureInWindow((_x, y, _width, own) => setMiddle(scroll.value + y + own / 2))
  return {wasSeen, measured: {ref, onLayout}}
}
