import {useNavigation} from '@react-navigation/native'
import {View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {Button} from '@/design-system/button/Button'
import {Icon, type SvgIcon} from '@/design-system/icon/Icon'
import {CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline} from '@/design-system/icons/CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline'
import {ErrorWarningAlertOutline} from '@/design-system/icons/ErrorWarningAlertOutline'
import {UndoBackOutline} from '@/design-system/icons/UndoBackOutline'
import {Spinner} from '@/design-system/spinner/Spinner'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import type {ColorToken} from '@/design-system/theme/VandraTheme'
import type {Reason} from '@/feature/listing-actions'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ROUTES} from '@zv/base/routes/routes'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {AppNavigation} from '@zv/navigation/ScreenProps'
import {PresetFeedbackData} from './presetReasons'

interface ListingHiddenFooterProps {
  listing: ListingRecord
  /** The reasons that are on their way. */
  sending?: Reason[]
  onSubmit: (reason: Reason) => void
  onUndo: () => void
  /** Nothing while the app can't show them. */
  onMoreReasons?: () => void
}

/** Asks why a home was hidden, and thanks for the answer. */
export function ListingHiddenFooter({listing, sending, onSubmit, onUndo, onMoreReasons}: ListingHiddenFooterProps) {
  const {t} = useLocale()
  const {hiddenListings} = useAutomationTest()
  const styles = useStyles()
  const navigation = useNavigation<AppNavigation>()
  const {isHideFeedbackSubmitted, isHideListingSuccessful} = listing

  const undo = (
    <Button type="secondary" size="small" disabled={Boolean(sending)} onPress={onUndo} {...injectViewId(hiddenListings.buttonRestore)}>
      <Button.Icon>
        <UndoBackOutline />
      </Button.Icon>
      <Button.Text>{t('undo')}</Button.Text>
    </Button>
  )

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
          <Button
            type="secondary"
            size="small"
            onPress={() => navigation.navigate(ROUTES.HIDDEN_PROPERTIES, {})}
            {...injectViewId(hiddenListings.manageHiddenListingsButton)}
          >
            <Button.Text>{t('hid_view_desc')}</Button.Text>
          </Button>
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
        {PresetFeedbackData.map(({code, titleId}, index) => (
          <Touchable
            key={code}
            id={`${hiddenListings.reasonChip}_${index}`}
            disabled={Boolean(sending)}
            style={[styles.reason, sending?.includes(code) && styles.sent]}
            onPress={() => onSubmit(code)}
          >
            <Text typography="body/s">{t(titleId)}</Text>
            {sending?.includes(code) ? <Spinner size="small" /> : null}
          </Touchable>
        ))}
      </View>
      <View style={styles.buttons}>
        {onMoreReasons ? (
          <Button type="secondary" size="small" onPress={onMoreReasons} {...injectViewId(hiddenListings.moreReasonButton)}>
            <Button.Text>{t('more_reasons')}</Button.Text>
          </Button>
        ) : null}
        {undo}
      </View>
    </View>
  )
}

function Notice({id, color, icon, text}: {id: string; color: ColorToken; icon: SvgIcon; text: string}) {
  const styles = useStyles()
  return (
    <Surface role="status" backgroundColor={color} borderRadius="small" style={styles.notice} {...injectGroupId(id)}>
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
