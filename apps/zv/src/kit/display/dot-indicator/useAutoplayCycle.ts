import {useEffect, useEffectEvent, useState} from 'react'

/** Tells when a page has stayed long enough, and which page's dot is filling up. */
export function useAutoplayCycle(isPlaying: boolean, page: number, interval: number, onFinished?: () => void) {
  const [filling, setFilling] = useState<number>()
  const finish = useEffectEvent(() => onFinished?.())
  useEffect(() => {
    if (!isPlaying) return undefined
    // A dot is drawn plain before it starts to fill: its movement needs a place to start from.
    const start = setTimeout(() => setFilling(page))
    const cycle = setTimeout(finish, interval)
    return () => {
      clearTimeout(start)
      clearTimeout(cycle)
      setFilling(undefined)
    }
  }, [isPlaying, page, interval])
  return filling
}
