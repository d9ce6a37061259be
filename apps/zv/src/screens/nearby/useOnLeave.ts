import {useEffect, useEffectEvent} from 'react'

/** However people leave a screen: by its button, the phone's or the browser's. */
export function useOnLeave(onLeave: () => void) {
  const leave = useEffectEvent(onLeave)
  useEffect(() => () => leave(), [])
}
