import {useReducer, useState} from 'react'
import {View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {Late} from '@/core/sections/Late'
import {Divider} from '@/design-system/divider/Divider'
import {Icon} from '@/design-system/icon/Icon'
import {CrossedSmallDeleteRemoveOutline} from '@/design-system/icons/CrossedSmallDeleteRemoveOutline'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import type {Reason} from '@/feature/listing-actions'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {ListingHiddenFooter} from './ListingHiddenFooter'

export interface ListingHiddenProps {
  listing: ListingRecord
  onCloseIconPress?: () => void
  onUndoPress: () => void
  /** The full list of reasons is opening. */
  onTellUsWhyPress?: () => void
  /** Tells whether the answer has arrived. */
  onSubmitReason: (reasons: Reason[], freeText: string) => Promise<boolean>
}

/** Every list of homes has this card, and few people ask for the sheet. */
const loadAllReasons = async () => (await import('@/feature/listing-actions')).ListingFeedbackBottomSheet

/** Stands in place of a card that the user has hidden: asks why, and offers the way back. */
export function ListingHidden({listing, onCloseIconPress, onUndoPress, onTellUsWhyPress, onSubmitReason}: ListingHiddenProps) {
  const styles = useStyles()
  const [isAsking, setAsking] = useState(false)
  const [hasMoreReasons, doWithoutThem] = useReducer(() => false, true)
  const [sending, setSending] = useState<Reason[]>()

  async function submit(reasons: Reason[], freeText = '') {
    setSending(reasons)
    const hasArrived = await onSubmitReason(reasons, freeText)
    setSending(undefined)
    return hasArrived
  }
  return (
    <Surface elevation="soft/down/medium" borderRadius="large" backgroundColor="fill/neutral/secondary" style={styles.card}>
      <ListingHiddenHeader onClose={onCloseIconPress} />
      <Divider />
      <ListingHiddenFooter
        listing={listing}
        onUndo={onUndoPress}
        sending={sending}
        onSubmit={reason => void submit([reason])}
        onMoreReasons={
          hasMoreReasons
            ? () => {
                setAsking(true)
                onTellUsWhyPress?.()
              }
            : undefined
        }
      />
      <Late
        load={loadAllReasons}
        props={{
          feedbackType: 'hide',
          withoutPersonalReasons: true,
          isVisible: isAsking,
          onDismiss: () => setAsking(false),
          onSubmit: submit,
        }}
        onMissing={doWithoutThem}
      />
    </Surface>
  )
}

function ListingHiddenHeader({onClose}: {onClose?: () => void}) {
  const {t} = useLocale()
  const {hiddenListings} = useAutomationTest()
  const styles = useStyles()
  return (
    <View style={styles.header}>
      <Text typography="label/m" style={styles.title} {...injectViewId(hiddenListings.hideListingViewTitle)}>
        {t('hid_view_title')}
      </Text>
      {onClose ? (
        <Touchable aria-label={t('close')} style={styles.close} onPress={onClose}>
          <Icon icon={CrossedSmallDeleteRemoveOutline} />
        </Touchable>
      ) : null}
    </View>
  )
}

const useStyles = themedStyles(({spacing}) => ({
  card: {marginHorizontal: spacing('x4')},
  header: {alignItems: 'center', paddingHorizontal: 56, paddingVertical: spacing('x4')},
  title: {textAlign: 'center'},
  close: {position: 'absolute', top: spacing('x1'), right: spacing('x1'), padding: spacing('x3')},
}))
