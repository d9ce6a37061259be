import {atom} from 'jotai'

const imageIndexAtom = atom(0)

/** The page of the gallery that is in sight, counted from 0. */
export const setImageIndexAtom = atom(
  get => get(imageIndexAtom),
  (_get, set, index: number) => set(imageIndexAtom, index),
)
