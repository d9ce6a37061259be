import {useContext, useEffect, useEffectEvent, useRef, useState} from 'react'
import {View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {Divider} from '@/design-system/divider/Divider'
import {Icon} from '@/design-system/icon/Icon'
import {CrossedSmallDeleteRemoveOutline} from '@/design-system/icons/CrossedSmallDeleteRemoveOutline'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {ListingActionsContext, type FeedbackSheetHandle} from '../actions/ListingActions'
import {themedStyles} from '../themedStyles'
import {ListingHiddenFooter} from './ListingHiddenFooter'

export interface ListingHiddenProps {
  listing: ListingRecord
  onCloseIconPress?: (listing: ListingRecord) => void
  onUndoPress?: (listing: ListingRecord) => void
  /** The full list of reasons is opening. */
  onTellUsWhyPress?: (listing: ListingRecord) => void
  /** Resolves when the answer is there. */
  onSubmitReason?: (listing: ListingRecord, reasons: string[], freeText: string) => Promise<unknown>
  onManageHiddenPropertyPress?: () => void
  /** It was on the hidden list before hide was pressed: a notice says so, and the card stays as it is. */
  isListingAlreadyHidden?: boolean
  setIsListingAlreadyHidden?: (isHidden: boolean) => void
}

/** Stands in place of a card that the user has hidden: asks why, and offers the way back. */
export function ListingHidden({
  listing,
  onCloseIconPress,
  onUndoPress,
  onTellUsWhyPress,
  onSubmitReason,
  onManageHiddenPropertyPress,
  isListingAlreadyHidden = false,
  setIsListingAlreadyHidden,
}: ListingHiddenProps) {
  const styles = useStyles()
  const sheet = useRef<FeedbackSheetHandle>(null)
  const FeedbackSheet = useContext(ListingActionsContext)?.FeedbackSheet

  const [sending, setSending] = useState<string[]>()

  async function submit(reasons: string[], freeText = '') {
    sheet.current?.close()
    setSending(reasons)
    try {
      await onSubmitReason?.(listing, reasons, freeText)
    } finally {
      // Whatever became of it: the record may have been marked by an earlier try.
      setSending(undefined)
    }
  }
  const closeSheet = () => {
    sheet.current?.close()
    setIsListingAlreadyHidden?.(false)
  }
  const openSheet = () => {
    sheet.current?.present()
    onTellUsWhyPress?.(listing)
  }
  const tellThatItWasHidden = useEffectEvent(openSheet)
  useEffect(() => {
    if (isListingAlreadyHidden) tellThatItWasHidden()
  }, [isListingAlreadyHidden])

  const feedback = FeedbackSheet ? (
    <FeedbackSheet
      ref={sheet}
      listing={listing}
      feedbackType="hide"
      withPresetData={isListingAlreadyHidden}
      wasFeedbackSentBefore={isListingAlreadyHidden}
      isSubmissionFailed={listing.isHideFeedbackSubmitted && !listing.isHideListingSuccessful}
      onClosePress={closeSheet}
      onSubmitReason={(_, reasons, freeText) => void submit(reasons, freeText)}
    />
  ) : null
  if (isListingAlreadyHidden) return feedback

  return (
    <Surface elevation="soft/down/medium" borderRadius="large" backgroundColor="fill/neutral/secondary" style={styles.card}>
      <ListingHiddenHeader
        onClose={() => {
          onCloseIconPress?.(listing)
          closeSheet()
        }}
      />
      <Divider />
      <ListingHiddenFooter
        listing={listing}
        onUndo={onUndoPress && (() => onUndoPress(listing))}
        sending={sending}
        onSubmit={reason => void submit([reason])}
        onMoreReasons={FeedbackSheet && openSheet}
        onManageHiddenPropertyPress={onManageHiddenPropertyPress}
      />
      {feedback}
    </Surface>
  )
}

function ListingHiddenHeader({onClose}: {onClose: () => void}) {
  const {t} = useLocale()
  const {hiddenListings} = useAutomationTest()
  const styles = useStyles()
  return (
    <View style={styles.header}>
      <Text typography="label/m" style={styles.title} {...injectViewId(hiddenListings.hideListingViewTitle)}>
        {t('hid_view_title')}
      </Text>
      <Touchable aria-label={t('close')} style={styles.close} onPress={onClose}>
        <Icon icon={CrossedSmallDeleteRemoveOutline} />
      </Touchable>
    </View>
  )
}

const useStyles = themedStyles(({spacing}) => ({
  card: {marginHorizontal: spacing('x4')},
  header: {alignItems: 'center', paddingHorizontal: 56, paddingVertical: spacing('x4')},
  title: {textAlign: 'center'},
  close: {position: 'absolute', top: spacing('x1'), right: spacing('x1'), padding: spacing('x3')},
}))
