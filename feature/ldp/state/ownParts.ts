import {atom} from 'jotai'
import type {ReactNode} from 'react'
import type {ListingFacts} from '@/core/listing/ListingFacts'
import type {ShortlistTestId} from '../testIds'

/** What an app has of its own for the page that it shares with the other one. */
export interface OwnParts {
  /** The home on the app's own site. */
  linkOf(listingId: number): string
  /** How a chat with its agent begins. */
  chatMessage(home: {agentName: string; isRent: boolean; link: string}): string
  /** Settles once the app knows who gets in touch: right after a login, their account may be on its way. */
  callerKnown(): Promise<unknown>
  /** What keeps the home, as on every other page of the app. `home` is what the page knows of it, once that is there. */
  star(home: {id: string} | undefined, testIds: typeof ShortlistTestId): ReactNode
  /** Where the app tells by itself what homes sold for. */
  pastSales: {
    /** `level` says how far around the home the page had to look. */
    open(home: ListingFacts, level?: string): void
    /** Whose figures they are, and what they don't tell. */
    disclaimer: ReactNode
  }
}

export const ownPartsAtom = atom<OwnParts | undefined>(undefined)
