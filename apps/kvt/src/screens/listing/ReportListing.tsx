import {observer} from 'mobx-react-lite'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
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
import {ListingFeedbackBottomSheet} from '@/feature/listing-actions'
import {asyncStorage} from '@/platform/async-storage'
import {textsFrom} from '@kvt/base/texts'
import {usePending} from '@kvt/kit/usePending'
import type {Listing} from '@kvt/listings/Listing'
import {alreadyReported, useReport} from './useReport'

const t = textsFrom({
  report_listing: 'Report this listing',
  report_listing_tooltip_subtitle: 'No longer available, or not as described? Tell us here, and we’ll look into it.',
})

/** Holds "false" once somebody has read what the row is for. */
const INTRODUCTION = '@storage:user:show:tooltip'

interface ReportListingProps {
  listing: Listing
  /** Says in passing what has become of a report. */
  onNotice: (text: string) => void
}

/** Takes what is wrong with a listing, once from everybody. Without an agent there is nobody to ask about it. */
export const ReportListing = observer(function ReportListing({listing, onNotice}: ReportListingProps) {
  const {date, ...report} = useReport(listing, onNotice)
  const {spacing} = useVandra()
  const [pending, press] = usePending<'report'>()
  const [isOpen, setOpen] = useState(false)
  const [isNews, setNews] = useState(() => asyncStorage.getItemNow(INTRODUCTION) !== 'false')
  if (!listing.listers?.length) return null

  function closeIntroduction() {
    setNews(false)
    void asyncStorage.setItem(INTRODUCTION, 'false').catch(() => {})
  }

  async function open() {
    closeIntroduction()
    if (await report.begin()) setOpen(true)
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
          {date ? alreadyReported(date) : t('report_listing')}
        </Text>
        {pending ? <Spinner size="small" /> : date ? null : <Icon icon={ChevronRightSmallOutline} color="icon/inactive/primary" />}
      </Surface.Pressable>
      <ListingFeedbackBottomSheet
        isVisible={isOpen}
        feedbackType="report"
        onDismiss={() => {
          setOpen(false)
          report.close()
        }}
        onSubmit={report.send}
      />
    </View>
  )
})

const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center'}, text: {flex: 1}})
