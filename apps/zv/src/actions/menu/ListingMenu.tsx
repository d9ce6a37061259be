/*
 * Draws a card's menu button and, from its first press on, the sheets behind it. The button holds
 * the name of the open sheet; the sheets get it along with its setter, so one value decides
 * whether the menu, the report form or neither is visible. Hiding and restoring go through the
 * hooks of the marks folder, which do their own tracking, while sharing and reporting are tracked
 * here. The hidden mark is read from the repository's shared state.
 */
import {useNavigation} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {useEffect, useState} from 'react'
import {useListingActionGating} from '@/core/account/useListingActionGating'
import type {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {injectViewId, viewIdOf} from '@/core/automation/injectViewId'
import {isOffered} from '@/core/navigation/offeredRoutes'
import {ActionSheetLayout} from '@/core/sheets/ActionSheetLayout'
import {Icon} from '@/design-system/icon/Icon'
import {DotVerticalMenuGrabFill} from '@/design-system/icons/DotVerticalMenuGrabFill'
import {EyeOpenOutline} from '@/design-system/icons/EyeOpenOutline'
import {FlagReportOutline} from '@/design-system/icons/FlagReportOutline'
import {HideEyeCrossedOutline} from '@/design-system/icons/HideEyeCrossedOutline'
import {MapOutline} from '@/design-system/icons/MapOutline'
import {ShareOutline} from '@/design-system/icons/ShareOutline'
import {ListingFeedbackBottomSheet, type Reason, useListingReport} from '@/feature/listing-actions'
import {getAnalyticsPageType} from '@zv/analytics/mapping/pageTypes'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import type {CoreProductSource, HideEventLocation} from '@zv/analytics/vocabulary/positions'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {AppNavigation} from '@zv/navigation/ScreenProps'
import {markMembers} from '../marks/markMembers'
import {useHideAction} from '../marks/useHideAction'
import {useRestoreAction} from '../marks/useRestoreAction'

interface MenuOfHome {
  listing: ListingRecord
  currentPage: AnalyticOrigin
  location: HideEventLocation
  productSource?: CoreProductSource
  /** What is left of the card asks why, and has the way back. */
  onHidden: () => void
}

/** The button of a card for all that can be done with its home beside keeping it. The sheets come with the first press: lists are long. */
export function ListingMenu({id, ...props}: MenuOfHome & {id: string}) {
  const {t} = useLocale()
  const [sheet, openSheet] = useState<Sheet>()
  // Is never set back: the sheets stay mounted after closing and keep their state for the next
  // press.
  const [isNeeded, setNeeded] = useState(false)
  return (
    <>
      <Touchable
        aria-label={t('home_menu')}
        style={{padding: 8}}
        onPress={() => {
          // React batches both updates, so the sheets mount with the menu already chosen.
          setNeeded(true)
          openSheet('menu')
        }}
        {...injectViewId(id)}
      >
        <Icon icon={DotVerticalMenuGrabFill} />
      </Touchable>
      {isNeeded ? <ListingSheets {...props} sheet={sheet} openSheet={openSheet} /> : null}
    </>
  )
}

/**
 * One value for both sheets means that they can't be open together; undefined closes whichever is
 * open.
 */
type Sheet = 'menu' | 'report'

interface ListingSheetsProps extends MenuOfHome {
  sheet?: Sheet
  openSheet: (sheet?: Sheet) => void
}

/**
 * After the destructuring, place holds currentPage, location and productSource. The hooks and the
 * feedback events need the listing too, so it is put back where they are called.
 */
const ListingSheets = observer(function ListingSheets({listing, sheet, openSheet, onHidden, ...place}: ListingSheetsProps) {
  const {t} = useLocale()
  const navigation = useNavigation<AppNavigation>()
  const {listingHideRepository, listingsRepository} = useStore(markMembers)
  const {trackShare, trackClickListingFeedback, trackSubmitListingFeedback} = useAnalytics()
  const handleListingAction = useListingActionGating()
  const {reportedOn, report} = useListingReport(String(listing.id), String(listing.agent?.id ?? ''))
  // Read inside an observer, so a change of hiddenIds turns the entry between hiding and restoring
  // without a new prop from the card.
  const isHidden = listingHideRepository.hiddenIds.has(listing.id)
  const close = () => openSheet(undefined)
  // Right after a start nobody else may have asked.
  useEffect(() => void listingHideRepository.ready(), [listingHideRepository])

  const restore = useRestoreAction({...place, listing})
  // Is undefined when the gating hook gives no handler, and the menu then leaves the entry out,
  // even for a home that is already hidden.
  const hide = useHideAction({...place, listing}, async () => {
    const result = await listingHideRepository.hide(listing.id)
    // Runs only after a success, so a failed hide leaves the card as it is. The result still goes
    // back to useHideAction, which decides on the toast.
    if (result.isSuccessful) onHidden()
    return result
  })

  async function sendReport(reasons: Reason[], feedback: string) {
    const hasArrived = await report(reasons, feedback)
    // A report that did not arrive is neither tracked nor thanked for; the sheet is handed false
    // instead.
    if (hasArrived) {
      trackSubmitListingFeedback({...place, listing, reasons, freetext: feedback})
      Toast.show({props: {message: t('report_sent')}})
    }
    return hasArrived
  }
  /** Closes the menu first: what follows may be another page. */
  const entry = (action: () => unknown) => () => {
    // The order matters for reporting as well: the action may set the sheet to 'report', and a
    // close() after it would wipe that out again.
    close()
    action()
  }
  return (
    <>
      <ActionSheetLayout isVisible={sheet === 'menu'} title={t('home_menu')} onClosePress={close}>
        <ActionSheetLayout.ContentAction
          prefixIcon={ShareOutline}
          title={t('home_menu_share')}
          testID={viewIdOf('share')}
          onPress={entry(async () => {
            // Tracking waits for the share, so one that rejects is not reported.
            await listingsRepository.shareListing(listing)
            trackShare({currentPage: place.currentPage, listing, label: getAnalyticsPageType(place.currentPage)})
          })}
        />
        {isOffered(ROUTES.NEARBY_POI_SCREEN) ? (
          <ActionSheetLayout.ContentAction
            prefixIcon={MapOutline}
            title={t('nearby_places')}
            onPress={entry(() => navigation.navigate(ROUTES.NEARBY_POI_SCREEN, {listing}))}
          />
        ) : null}
        {hide ? (
          <ActionSheetLayout.ContentAction
            prefixIcon={isHidden ? EyeOpenOutline : HideEyeCrossedOutline}
            title={t(isHidden ? 'home_menu_unhide' : 'home_menu_hide')}
            testID={viewIdOf('hide')}
            onPress={entry(isHidden ? restore : hide)}
          />
        ) : null}
        {handleListingAction ? (
          <ActionSheetLayout.ContentAction
            prefixIcon={FlagReportOutline}
            title={t(reportedOn ? 'home_menu_reported' : 'home_menu_report')}
            testID={viewIdOf('report')}
            isDisabled={Boolean(reportedOn)}
            onPress={entry(() => {
              // Counted ahead of the gate, so it includes presses that never get as far as the
              // report form.
              trackClickListingFeedback({...place, listing})
              void handleListingAction({productSource: 'ReportListing', action: () => openSheet('report')})
            })}
          />
        ) : null}
      </ActionSheetLayout>
      <ListingFeedbackBottomSheet
        feedbackType="report"
        reportedOn={reportedOn}
        isVisible={sheet === 'report'}
        onDismiss={close}
        onSubmit={sendReport}
      />
    </>
  )
})
