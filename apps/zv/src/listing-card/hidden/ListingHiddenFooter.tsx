import {useContext} from 'react'
import {View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {Button} from '@/design-system/button/Button'
import {Icon, type SvgIcon} from '@/design-system/icon/Icon'
import {CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline} from '@/design-system/icons/CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline'
import {ErrorWarningAlertOutline} from '@/design-system/icons/ErrorWarningAlertOutline'
import {RotateClockwiseRotateOutline} from '@/design-system/icons/RotateClockwiseRotateOutline'
import {Spinner} from '@/design-system/spinner/Spinner'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import type {ColorToken} from '@/design-system/theme/VandraTheme'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {ListingActionsContext} from '../actions/ListingActions'
import {themedStyles} from '../themedStyles'
import {PresetFeedbackData} from './presetReasons'

interface ListingHiddenFooterProps {
  listing: ListingRecord
  /** The reasons that are on their way. */
  sending?: string[]
  onSubmit: (reason: string) => void
  onUndo?: () => void
  onMoreReasons?: () => void
  onManageHiddenPropertyPress?: () => void
}

/** Asks why a home was hidden, and thanks for the answer. */
export function ListingHiddenFooter({
  listing,
  sending,
  onSubmit,
  onUndo,
  onMoreReasons,
  onManageHiddenPropertyPress,
}: ListingHiddenFooterProps) {
  const {t} = useLocale()
  const {hiddenListings} = useAutomationTest()
  const styles = useStyles()
  const HiddenListingsLink = useContext(ListingActionsContext)?.HiddenListingsLink
  const {isHideFeedbackSubmitted, isHideListingSuccessful} = listing

  const undo = onUndo ? (
    <Button type="secondary" size="small" disabled={Boolean(sending)} onPress={onUndo} {...injectViewId(hiddenListings.buttonRestore)}>
      <Button.Icon>
        <RotateClockwiseRotateOutline />
      </Button.Icon>
      <Button.Text>{t('undo')}</Button.Text>
    </Button>
  ) : null

  if (isHideFeedbackSubmitted && isHideListingSuccessful) {
    return (
      <View style={styles.body}>
        <Notice
          id={hiddenListings.thanksForFeedback}
          color="fill/success/secondary"
          icon={CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline}
          text={t('hid_view_feedback_submitted')}
        />
        <View style={styles.buttons}>
          {HiddenListingsLink ? <HiddenListingsLink onManageHiddenPropertyPress={onManageHiddenPropertyPress} /> : <View />}
          {undo}
        </View>
      </View>
    )
  }
  return (
    <View style={styles.body}>
      {isHideFeedbackSubmitted && !sending ? (
        <Notice
          id={hiddenListings.feedbackSubmissionFailedMessage}
          color="fill/warning/secondary"
          icon={ErrorWarningAlertOutline}
          text={t('feedback_submission_failed')}
        />
      ) : null}
      <Text typography="body/s" {...injectViewId(hiddenListings.listingFeedback)}>
        {t('hid_view_feedback')}
      </Text>
      <View>
        {PresetFeedbackData.map(({optionCode, titleId}, index) => (
          <Touchable
            key={optionCode}
            id={`${hiddenListings.reasonChip}_${index}`}
            disabled={Boolean(sending)}
            style={[styles.reason, sending?.includes(optionCode) && styles.sent]}
            onPress={() => onSubmit(optionCode)}
          >
            <Text typography="body/s">{t(titleId)}</Text>
            {sending?.includes(optionCode) ? <Spinner size="small" /> : null}
          </Touchable>
        ))}
      </View>
      <View style={styles.buttons}>
        {onMoreReasons ? (
          <Button type="secondary" size="small" onPress={onMoreReasons} {...injectViewId(hiddenListings.moreReasonButton)}>
            <Button.Text>{t('more_reasons')}</Button.Text>
          </Button>
        ) : (
          <View />
        )}
        {undo}
      </View>
    </View>
  )
}

function Notice({id, color, icon, text}: {id: string; color: ColorToken; icon: SvgIcon; text: string}) {
  const styles = useStyles()
  return (
    <Surface role="status" backgroundColor={color} borderRadius="small" style={styles.notice} {...injectViewId(id)}>
      <Icon icon={icon} />
      <Text typography="body/xs" style={styles.noticeText}>
        {text}
      </Text>
    </Surface>
  )
}

const useStyles = themedStyles(({color, spacing}) => ({
  body: {gap: spacing('x4'), padding: spacing('x4')},
  buttons: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: spacing('x2')},
  reason: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    borderBottomWidth: 1,
    borderColor: color('border/active/secondary'),
  },
  sent: {backgroundColor: color('fill/neutral/tertiary')},
  notice: {flexDirection: 'row', alignItems: 'center', gap: spacing('x2'), padding: spacing('x3')},
  noticeText: {flexShrink: 1},
}))
