import {useRef, useState} from 'react'
import {useSingleTap} from '@/design-system/internal/useSingleTap'

/**
 * What was pressed last and is on its way: on a slow line it takes a moment to know who asks.
 *
 *   const [pending, press] = usePending<'call' | 'chat'>()
 *   <Button loading={pending === 'call'} onPress={() => press('call', call)} />
 */
export function usePending<Name extends string>() {
  const [pending, setPending] = useState<Name>()
  const last = useRef(0)
  // What was pressed may have happened before the second tap of a double one.
  const isSingleTap = useSingleTap()
  /** `after` follows, unless something else was pressed meanwhile. */
  const press = async (name: Name, act: () => unknown, after?: () => void) => {
    if (!isSingleTap()) return
    const turn = ++last.current
    setPending(name)
    try {
      await act()
    } finally {
      if (turn === last.current) {
        setPending(undefined)
        after?.()
      }
    }
  }
  return [pending, press] as const
}
