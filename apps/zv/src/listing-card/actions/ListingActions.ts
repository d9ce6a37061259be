import {createContext, type ComponentType, type Ref} from 'react'
import type {FailedResult} from '@/core/older/network/OlderResult'
import type {ListingRecord} from '@zv/listings/ListingRecord'

export interface FeedbackSheetHandle {
  present(): void
  close(): void
}

export interface FeedbackSheetProps {
  ref?: Ref<FeedbackSheetHandle>
  listing: ListingRecord
  feedbackType: 'hide'
  /** Lists the preset reasons, too: no card offers them. */
  withPresetData: boolean
  /** Says that the listing is hidden already, in place of the reasons. */
  wasFeedbackSentBefore: boolean
  isSubmissionFailed?: boolean
  onClosePress: () => void
  onSubmitReason: (listing: ListingRecord, reasons: string[], freeText: string) => void
}

interface HideSteps {
  isLimitReached: () => boolean
  /** Called after somebody had to sign in first. */
  onLoginSuccess: () => Promise<unknown>
  onHideLimitReached: () => void
  onHideToggled: () => void
}

interface ShortlistSteps {
  onSuccessLogin: () => Promise<unknown>
  onShortlistToggled: () => void
}

/** Hiding and shortlisting as their owner offers them to cards, sign-in included. */
export interface ListingActions {
  hideListing(listing: ListingRecord, steps: HideSteps): void
  shortlistListing(listing: ListingRecord, steps: ShortlistSteps): void
  handleShortlistError(failure: FailedResult): void
  FeedbackSheet: ComponentType<FeedbackSheetProps>
  /** The way to all hidden listings. */
  HiddenListingsLink: ComponentType<{onManageHiddenPropertyPress?: () => void}>
}

/** Without a provider the cards have no buttons for them. */
export const ListingActionsContext = createContext<ListingActions | null>(null)
