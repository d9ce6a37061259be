import {atom, type createStore} from 'jotai'
import type {Container} from './Container'

const containerAtom = atom<Container | undefined>(undefined)

/** The container of the current atom store; result atoms resolve their use cases from it. */
export const getRootContainerAtom = atom(get => {
  const container = get(containerAtom)
  if (!container) throw new Error('This atom store has no container: open the screen inside HydrateAtoms.')
  return container
})

export const setRootContainerAtom = atom(null, (_get, set, container: Container) => set(containerAtom, container))

export function setUpContainer(store: ReturnType<typeof createStore>, container: Container) {
  store.set(setRootContainerAtom, container)
}
