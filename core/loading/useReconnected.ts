import {useEffect, useEffectEvent} from 'react'
import {reconnected} from '@/core/network/reconnected'

/** Asks once more when the connection is back, where no button offers to. */
export function useReconnected(hasFailed: boolean, ask: () => void) {
  const askAgain = useEffectEvent(ask)
  useEffect(() => {
    if (!hasFailed) return
    const connection = reconnected.subscribe(() => askAgain())
    return () => connection.unsubscribe()
  }, [hasFailed])
}
