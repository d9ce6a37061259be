import {observer} from 'mobx-react-lite'
import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Load} from '@/core/loading/Load'
import {useStore} from '@/core/store/useStore'
import {Alert} from '@/design-system/alert/Alert'
import {Divider} from '@/design-system/divider/Divider'
import {Icon} from '@/design-system/icon/Icon'
import {ChevronRightSmallOutline} from '@/design-system/icons/ChevronRightSmallOutline'
import {FlagReportOutline} from '@/design-system/icons/FlagReportOutline'
import {Spinner} from '@/design-system/spinner/Spinner'
import {Surface} from '@/design-system/surface/Surface'
import {surfaceBackground} from '@/design-system/surface/surfaceBackground'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {ListingFeedbackBottomSheet, mapReasonsToApiStrings, type Reason} from '@/feature/listing-actions/src'
import {asyncStorage} from '@/platform/async-storage'
import {logEvent} from '@kvt/analytics/logEvent'
import type {Action} from '@kvt/analytics/vocabulary'
import {formatDateText} from '@kvt/base/dates'
import {textsFrom} from '@kvt/base/texts'
import {usePending} from '@kvt/kit/usePending'
import type {Listing} from '@kvt/listings/Listing'
import {listingParameters} from '@kvt/listings/listingParameters'
import {useLeadGate} from '@kvt/user/useSignIn'
import {userMembers} from '@kvt/user/useUser'
import {reportedOn, sendReport} from './reports'

const t = textsFrom({
  report_listing: 'Report this listing',
  already_reported: 'You reported this listing on {{date}}.',
  report_listing_tooltip_subtitle: 'Sold already, or not as described? Tell us here, and we’ll look into it.',
})

/** Holds "false" once somebody has read what the row is for. */
const INTRODUCTION = '@storage:user:show:tooltip'

/** Takes what is wrong with a listing, once from everybody. Without an agent there is nobody to ask about it. */
export const ReportListing = observer(function ReportListing({listing}: {listing: Listing}) {
  const {user} = useStore(userMembers)
  const mayGoOn = useLeadGate()
  const {spacing} = useVandra()
  const [pending, press] = usePending<'report'>()
  const [isOpen, setOpen] = useState(false)
  const [isNews, setNews] = useState(() => asyncStorage.getItemNow(INTRODUCTION) !== 'false')
  const listingId = listing.id
  const agentId = listing.listers?.[0]?.id
  const userId = user.account?.id
  const [reported] = useState(() => new Load((asked: {listingId: string; userId: string}, {signal}) => reportedOn(asked, signal)))
  useEffect(() => {
    if (userId) void reported.start({listingId, userId})
    return () => reported.reset()
  }, [reported, listingId, userId])
  if (!agentId) return null

  const date = userId && reported.result.status === 'success' ? reported.result.data : undefined
  const tell = (action: Action, feedback?: object) => {
    const told = {category: 'listingInteractions', action, source: 'pdp', content: 'Listing'} as const
    logEvent('view_item', told, listingParameters(listing), feedback)
  }

  function closeIntroduction() {
    setNews(false)
    void asyncStorage.setItem(INTRODUCTION, 'false').catch(() => {})
  }

  async function open() {
    closeIntroduction()
    const told = {source: 'pdp', target: 'reportListing'} as const
    const tellOfGate = () =>
      logEvent('navigation', {...told, category: 'gatingEnquirer', action: 'gatingReportListing', label: 'intentionLead'})
    if (!(await mayGoOn({...told, triggerPoint: 'reportListing', isListerAgent: true}, tellOfGate))) return
    const account = await user.whenKnown()
    if (!account) return
    // Whoever has just signed in may have reported it long ago. Nobody is kept from it because that can't be told.
    if (await reportedOn({listingId, userId: account.id}).catch(() => undefined)) return
    tell('reportListingClicked')
    setOpen(true)
  }

  async function send(reasons: Reason[], reviewText: string) {
    const reviewEnum = mapReasonsToApiStrings(reasons)
    const feedback = {feedback_reason: reviewEnum[0], feedback_type: 'Report'}
    tell('reportListingSubmit', feedback)
    try {
      await sendReport({listingId, agentId: agentId!, userId: user.account!.id, review: {reviewEnum, reviewText}})
    } catch {
      tell('reportListingFailed', feedback)
      return false
    }
    tell('reportListingSuccess', feedback)
    void reported.again()
    return true
  }

  return (
    <View style={{paddingHorizontal: spacing('x4')}}>
      <Divider />
      {isNews && !date ? (
        <Alert color="light" style={{marginTop: spacing('x4')}}>
          <Alert.Layout>
            <Alert.Layout.BodyText numberOfLines={undefined}>{t('report_listing_tooltip_subtitle')}</Alert.Layout.BodyText>
          </Alert.Layout>
          <Alert.CloseButton onPress={closeIntroduction} />
        </Alert>
      ) : null}
      <Surface.Pressable
        role="button"
        disabled={Boolean(date)}
        backgroundColor={surfaceBackground}
        style={[styles.row, {gap: spacing('x3'), paddingVertical: spacing('x4')}]}
        onPress={() => void press('report', open).catch(() => {})}
      >
        <Icon icon={FlagReportOutline} />
        <Text typography="body/s" style={styles.text}>
          {date ? t('already_reported', {date: formatDateText(date) ?? ''}) : t('report_listing')}
        </Text>
        {pending ? <Spinner size="small" /> : date ? null : <Icon icon={ChevronRightSmallOutline} color="icon/inactive/primary" />}
      </Surface.Pressable>
      <ListingFeedbackBottomSheet
        isVisible={isOpen}
        feedbackType="report"
        onDismiss={() => {
          setOpen(false)
          tell('reportListingClosed')
        }}
        onSubmit={send}
      />
    </View>
  )
})

const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center'}, text: {flex: 1}})
