import {type ComponentRef, use, useRef, useState} from 'react'
import {useWindowDimensions, type View} from 'react-native'
import {ListScroll} from './ListScroll'
import {useIsPast} from './useIsPast'

interface Sight {
  /** So much of the view has to be in sight; without it, its upper edge. */
  share?: number
  /** It counts also before anybody scrolls. */
  atRest?: boolean
}

/** Whether people have come to a view in the page or the header of the list around it. */
export function useWasSeen({share = 0, atRest = false}: Sight = {}) {
  const scroll = use(ListScroll)!
  const {height} = useWindowDimensions()
  const ref = useRef<ComponentRef<typeof View>>(null)
  const [place, setPlace] = useState(Infinity)
  const [wasSeen, setSeen] = useState(false)
  const isPast = useIsPast(scroll, Math.max(0, place - height))
  if (!wasSeen && (isPast || (atRest && place < height))) setSeen(true)
  const onLayout = () => ref.current?.measureInWindow((_x, y, _width, own) => setPlace(scroll.value + y + own * share))
  return {wasSeen, measured: {ref, onLayout}}
}
