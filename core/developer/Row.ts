import type {ReactElement} from 'react'

export interface Row {
  /** What somebody may look for it by. */
  words: string
  shown: ReactElement
}
