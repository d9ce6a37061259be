import {useEffect, useState} from 'react'

const DOUBLE_TAP_MS = 350

/** Whether the tap that opened a screen is surely over. Without an animation the second press of a double tap falls on what it shows. */
export function useIsTapOver() {
  const [isOver, setOver] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setOver(true), DOUBLE_TAP_MS)
    return () => clearTimeout(timer)
  }, [])
  return isOver
}
