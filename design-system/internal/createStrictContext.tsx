import {createContext, useContext, type ReactNode} from 'react'

/** A context that exists only inside its component: the provider's props are the value, and the hook throws `error` elsewhere. */
export function createStrictContext<Value extends object>(error: string) {
  const Context = createContext<Value | null>(null)

  function Provider({children, ...value}: Value & {children?: ReactNode}) {
    return <Context value={value as unknown as Value}>{children}</Context>
  }

  function useValue() {
    const value = useContext(Context)
    if (!value) throw new Error(error)
    return value
  }

  return [Provider, useValue, Context] as const
}
