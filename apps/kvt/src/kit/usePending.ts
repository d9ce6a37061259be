import {useRef, useState} from 'react'

/**
 * What was pressed last and is on its way: on a slow line it takes a moment to know who asks.
 *
 *   const [pending, press] = usePending<'call' | 'chat'>()
 *   <Button loading={pending === 'call'} onPress={() => press('call', call)} />
 */
export function usePending<Name extends string>() {
  const [pending, setPending] = useState<Name>()
  const last = useRef(0)
  /** `after` follows, unless something else was pressed meanwhile. */
  const press = async (name: Name, act: () => unknown, after?: () => void) => {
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
