import {useEffect} from 'react'
import type {Keys} from './useKeys.types'

/** Does what belongs to a pressed key, wherever the focus is. */
export function useKeys(keys: Keys) {
  useEffect(() => {
    const press = (event: KeyboardEvent) => {
      const act = keys[event.key as keyof Keys]
      if (!act || event.defaultPrevented) return
      event.preventDefault()
      act()
    }
    document.addEventListener('keydown', press)
    return () => document.removeEventListener('keydown', press)
  })
}
