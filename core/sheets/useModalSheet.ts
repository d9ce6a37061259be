import {createContext, useContext, useEffect} from 'react'
import {announce} from '@/platform/announce'

/** Counts the sheets that are open over a page. */
export const OpenSheets = createContext<(change: (open: number) => number) => void>(() => {})

/** While a sheet is open, a screen reader knows nothing else, and begins with its name. */
export function useModalSheet(isOpen: boolean, name?: string) {
  const count = useContext(OpenSheets)
  useEffect(() => {
    if (!isOpen) return
    count(open => open + 1)
    return () => count(open => open - 1)
  }, [isOpen, count])
  useEffect(() => {
    if (isOpen && name) announce(name)
  }, [isOpen, name])
}
