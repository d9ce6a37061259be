import {useState} from 'react'
import {CardSheet} from '@/core/sheets/CardSheet'
import {actionText} from '../texts/actionText'
import {FeedbackForm} from './FeedbackForm'
import type {FeedbackType, Reason, ReasonCategory} from './reasons'

interface ListingFeedbackBottomSheetProps {
  isVisible: boolean
  feedbackType: FeedbackType
  onDismiss: () => void
  /** Tells whether the answer has arrived. If not, the sheet says so and lets the user try again. */
  onSubmit: (reasons: Reason[], text: string) => Promise<boolean>
}

const titles = {hide: 'hide_listing_title', report: 'report_listing_title'} as const

/** Asks why a listing was hidden, or what is wrong with it. */
export function ListingFeedbackBottomSheet({isVisible, feedbackType, onDismiss, onSubmit}: ListingFeedbackBottomSheetProps) {
  const [category, setCategory] = useState<ReasonCategory>()
  const close = () => {
    setCategory(undefined)
    onDismiss()
  }
  return (
    <CardSheet
      isVisible={isVisible}
      title={actionText(category ? 'tell_us_more' : titles[feedbackType])}
      stackBehavior="replace"
      onClosePress={close}
    >
      <FeedbackForm
        feedbackType={feedbackType}
        category={category}
        onOpen={setCategory}
        onSubmit={async (reason, text) => {
          const hasArrived = await onSubmit([reason], text)
          if (hasArrived) close()
          return hasArrived
        }}
      />
    </CardSheet>
  )
}
