import {atom} from 'jotai'

const seenAtom = atom<ReadonlySet<string>>(new Set<string>())

/** The sections that somebody has had before their eyes, by name. Writing adds one. */
export const seenSectionsAtom = atom(
  get => get(seenAtom),
  (get, set, section: string) => set(seenAtom, new Set([...get(seenAtom), section])),
)
