import {createStore, Provider, useStore, type WritableAtom} from 'jotai'
import {useState, type ReactNode} from 'react'
import {getRootContainerAtom, setRootContainerAtom} from './rootContainer'

// The pairs are checked one by one where they are written: see `hydrate`.
export type AtomValue = readonly [WritableAtom<unknown, [never], unknown>, unknown]

/** Ties a seed to the type of its atom. */
export const hydrate = <Value,>(atom: WritableAtom<unknown, [Value], unknown>, value: Value): AtomValue => [atom, value]

interface Props {
  atomValues: readonly AtomValue[]
  children: ReactNode
}

/** Opens a screen's own atom scope, seeded once with its route parameters and the app's container. */
export function HydrateAtoms({atomValues, children}: Props) {
  const outer = useStore()
  const [store] = useState(() => {
    const scope = createStore()
    for (const [atom, value] of atomValues) scope.set(atom, value as never)
    scope.set(setRootContainerAtom, outer.get(getRootContainerAtom))
    return scope
  })
  return <Provider store={store}>{children}</Provider>
}
