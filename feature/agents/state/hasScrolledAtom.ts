import {atom} from 'jotai'

/** Whoever has moved the page wants more than to know who it is. */
export const hasScrolledAtom = atom(false)
