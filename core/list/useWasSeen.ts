import {type ComponentRef, use, useEffect, useEffectEvent, useRef, useState} from 'react'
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
  const measure = () =>
    ref.current?.measureInWindow((_x, y, _width, own) => {
      const top = y + own * share
      setPlace(scroll.value + top)
      if (top <= height && (atRest || scroll.value > 0)) setSeen(true)
    })
  const look = useEffectEvent(measure)
  useEffect(() => {
    // What has come above it meanwhile has moved it down.
    if (isPast) look()
  }, [isPast])
  return {wasSeen, measured: {ref, onLayout: measure}}
}
