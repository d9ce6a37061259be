import {createContext, type ReactNode} from 'react'

export interface ContactFootProps {
  listerId: string
  /** What it opens takes the place of the sheet that it stands in. */
  onLeave: () => void
}

/** Draws what an app has below the ways to reach a lister, on pages that it shares with another app. */
export const ContactFoot = createContext<((props: ContactFootProps) => ReactNode) | undefined>(undefined)
