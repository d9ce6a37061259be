import {useEffect, useRef} from 'react'
import {paced} from '@/platform/pace'

const DOUBLE_TAP_MS = paced(300)

/** Handles presses beside a dialog. The second press of a double tap lands there and must not close what the first one opened. */
export function useBackdropPress(isOpen: boolean, onPress: () => void) {
  const openedAt = useRef(0)
  useEffect(() => {
    if (isOpen) openedAt.current = Date.now()
  }, [isOpen])
  return () => {
    if (Date.now() - openedAt.current > DOUBLE_TAP_MS) onPress()
  }
}
