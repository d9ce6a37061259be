import {atom} from 'jotai'

/** Set by who wants the page to go to one of its sections. */
export const wantedSectionAtom = atom<string | undefined>(undefined)

/** Where somebody has been brought: the focus goes along. */
export const reachedSectionAtom = atom<{section: string} | undefined>(undefined)

export const tapOnMapActionAtom = atom(
  get => get(wantedSectionAtom) === 'location',
  (_get, set, isTapped: boolean) => set(wantedSectionAtom, isTapped ? 'location' : undefined),
)
