import {atom} from 'jotai'

/** The page of the gallery that is in sight, counted from 0. */
export const setImageIndexAtom = atom(0)
