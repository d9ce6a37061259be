import {useEffect} from 'react'

/** Calls the handler that is named after the pressed key, wherever the focus is. */
export function useKeys(handlers: Readonly<Record<string, () => void>>) {
  useEffect(() => {
    const listen = (event: KeyboardEvent) => {
      const handle = handlers[event.key]
      if (!handle || event.defaultPrevented) return
      event.preventDefault()
      handle()
    }
    document.addEventListener('keydown', listen)
    return () => document.removeEventListener('keydown', listen)
  }, [handlers])
}
