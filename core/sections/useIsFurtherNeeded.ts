import {useIsFocused} from '@react-navigation/native'
import {useEffect, useState} from 'react'
import {afterFirstScreen} from '@/core/first-screen/firstScreen'

/** Milliseconds in which those who know what they want have tapped. */
const HASTE = 600

/**
 * Whether it is time for what the first screen can do without. Whoever starts to search at once has the line and the processor to
 * themselves; `ahead` fetches what they need for it.
 */
export function useIsFurtherNeeded(ahead?: () => Promise<void> | undefined) {
  const isFocused = useIsFocused()
  const [isNeeded, setNeeded] = useState(false)
  useEffect(() => {
    if (!isFocused || isNeeded) return
    let hasLeft = false
    void afterFirstScreen()
      .then(ahead)
      .then(() => new Promise(resolve => setTimeout(resolve, HASTE)))
      .then(() => hasLeft || setNeeded(true))
    return () => {
      hasLeft = true
    }
  }, [isFocused, isNeeded, ahead])
  return isNeeded
}
