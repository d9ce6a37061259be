import {atom} from 'jotai'

/** Set by who wants the page to go to its map. */
export const tapOnMapActionAtom = atom(false)
