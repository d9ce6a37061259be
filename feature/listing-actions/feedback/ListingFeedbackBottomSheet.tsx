import {useIsFocused} from '@react-navigation/native'
import {useEffect, useRef, useState} from 'react'
import {isLoginOver} from '@/core/account/endedLogin'
import {useListingActionGating} from '@/core/account/useListingActionGating'
import {DateService} from '@/core/dates/DateService'
import {CardSheet} from '@/core/sheets/CardSheet'
import {Text} from '@/design-system/text/Text'
import {HiddenListingsTestId} from '../testIds'
import {actionText} from '../texts/actionText'
import {FeedbackForm} from './FeedbackForm'
import {type FeedbackType, type Reason, ReasonCategories, type ReasonCategory} from './reasons'
import {testIdsOf} from './testIdsOf'

interface ListingFeedbackBottomSheetProps {
  isVisible: boolean
  /** When the user has reported the listing before: once is enough. */
  reportedOn?: string
  feedbackType: FeedbackType
  /** Those that concern the user alone stand beside it already. */
  withoutPersonalReasons?: boolean
  onDismiss: () => void
  /** Tells whether the answer has arrived. If not, the sheet says so and lets the user try again. */
  onSubmit: (reasons: Reason[], text: string) => Promise<boolean>
}

const titles = {hide: 'hide_listing_title', report: 'report_listing_title'} as const
const purposes = {hide: 'HideListing', report: 'ReportListing'} as const

/** Asks why a listing was hidden, or what is wrong with it. */
export function ListingFeedbackBottomSheet({
  isVisible,
  feedbackType,
  withoutPersonalReasons,
  reportedOn,
  onDismiss,
  onSubmit,
}: ListingFeedbackBottomSheetProps) {
  // The report that is being sent is no earlier one.
  const [isSending, setSending] = useState(false)
  const [category, setCategory] = useState<ReasonCategory>()
  /** The answer was still on its way when the sheet closed, and failed: the sheet comes back to say so. */
  const [isBack, setBack] = useState(false)
  /** As it is once the answer comes: somebody may have closed the sheet by then, and opened it again. */
  const isOpen = useRef(false)
  useEffect(() => {
    isOpen.current = isVisible || isBack
  }, [isVisible, isBack])
  const isFocused = useIsFocused()
  const handleListingAction = useListingActionGating()
  const close = () => {
    setCategory(undefined)
    setBack(false)
    onDismiss()
  }
  async function submit(reason: Reason, text: string) {
    let hasArrived = false
    let hasLeft = false
    const send = async () => {
      hasArrived = await onSubmit([reason], text)
      if (!isOpen.current) setBack(!hasArrived)
      return hasArrived || !isLoginOver()
    }
    const onLeave = () => {
      close()
      hasLeft = true
    }
    setSending(true)
    await (handleListingAction ? handleListingAction({productSource: purposes[feedbackType], action: send, onLeave}) : send())
    if (!hasArrived) setSending(false)
    else if (isOpen.current) close()
    return hasArrived || hasLeft
  }
  if (reportedOn && !isSending) {
    const date = DateService.format(reportedOn, 'D MMMM YYYY', true)
    return (
      <CardSheet
        isVisible={isVisible}
        title={actionText('feedback_already_reported')}
        closeButtonProps={{testID: 'closeButton'}}
        stackBehavior="replace"
        onClosePress={close}
      >
        <Text typography="body/m" testID="alreadyReportedSection">
          {actionText('feedback_already_reported_description', {date})}
        </Text>
      </CardSheet>
    )
  }
  return (
    <CardSheet
      // It would come back over whatever page has opened since.
      isVisible={isVisible || (isBack && isFocused)}
      title={actionText(category ? 'tell_us_more' : titles[feedbackType])}
      testID={HiddenListingsTestId.listingItemContainer}
      headerProps={{testID: testIdsOf[feedbackType].around?.header}}
      titleProps={{testID: testIdsOf[feedbackType].title}}
      stackBehavior="replace"
      onClosePress={close}
    >
      <FeedbackForm
        feedbackType={feedbackType}
        categories={ReasonCategories[withoutPersonalReasons ? 'report' : feedbackType]}
        category={category}
        hasFailedBefore={isBack}
        onOpen={setCategory}
        onSubmit={submit}
      />
    </CardSheet>
  )
}
