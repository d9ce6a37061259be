import {createContext, useMemo, useState, type ReactNode} from 'react'
import {FillScreenPreloader} from '@zv/kit/basics/preloader/FillScreenPreloader'

interface Loader {
  isLoading: boolean
  setIsLoading(value: boolean): void
}

export const LoaderContext = createContext<Loader | null>(null)

/** One loading flag for the screens of a stack; while it is set, the stack is covered. */
export function LoaderProvider({children}: {children?: ReactNode}) {
  const [isLoading, setIsLoading] = useState(false)
  const loader = useMemo(() => ({isLoading, setIsLoading}), [isLoading])
  return (
    <LoaderContext value={loader}>
      {children}
      <FillScreenPreloader isVisible={isLoading} />
    </LoaderContext>
  )
}
