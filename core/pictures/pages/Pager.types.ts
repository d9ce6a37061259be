import type {ReactNode, Ref} from 'react'

export interface PagerHandle {
  showPage(page: number, animated: boolean): void
}

export interface PagerProps {
  ref?: Ref<PagerHandle>
  count: number
  /** Its card takes the press and says what there is: in browsers nothing here is for a keyboard or a screen reader. */
  isSilent?: boolean
  /** How many pages a swipe has gone, in part too. */
  onMove: (position: number) => void
  /** A finger or a mouse is on the pages, or is about to be. */
  onTouch: () => void
  /** Each a `PagerPage`; those that nobody is about to see may be missing. */
  children: ReactNode
}

export interface PagerPageProps {
  page: number
  count: number
  /** Nobody can reach what it holds. */
  isInert?: boolean
  children: ReactNode
}
