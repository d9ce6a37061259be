import {useEffect, useEffectEvent} from 'react'

const open = new Set<() => void>()

/** While a window is open, `leaveWindows` closes it as the back button does. */
export function useLeavable(isOpen: boolean, leave?: () => void) {
  const leaveNow = useEffectEvent(() => leave?.())
  useEffect(() => {
    if (!isOpen) return
    const close = () => leaveNow()
    open.add(close)
    return () => void open.delete(close)
  }, [isOpen])
}

/** Clears the way to a page that opens for the whole app: it would come up beneath them. The topmost goes first. */
export function leaveWindows() {
  for (const leave of [...open].toReversed()) leave()
}
