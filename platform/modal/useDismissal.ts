import {useEffect, useEffectEvent, useRef} from 'react'

/** Tells once a window that was open is no longer wanted. */
export function useDismissal(visible: boolean, onDismiss?: () => void) {
  const wasVisible = useRef(false)
  const dismissed = useEffectEvent(() => onDismiss?.())
  useEffect(() => {
    if (wasVisible.current && !visible) dismissed()
    wasVisible.current = visible
  }, [visible])
}
