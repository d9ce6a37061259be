/*
 * Gives the buttons and sheets of the page their actions, and tells analytics about them. Hiding
 * and reporting pass through the login gating, which runs the given action with a login method if
 * the user had to sign in first. The action then writes to the atoms of listingActions, which
 * decide the open sheet and call the services; toasts tell the result. The submit functions are
 * for the sheets, which get back whether the answer has arrived.
 */
import {useAtomValue, useSetAtom} from 'jotai'
import {isLoginOver} from '@/core/account/endedLogin'
import {useListingActionGating} from '@/core/account/useListingActionGating'
import {LETTER_SOURCES} from '@/core/analytics/letterSources'
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import type {Reason} from '@/feature/listing-actions'
import {shareSheet} from '@/platform/share'
import {listingUiAtom} from '../state/listingUi'
import {campaignSourceParamAtom, recommenderAtom} from '../state/params'
import {useCommonTracker} from '../state/useCommonTracker'
import {useLoginTracker} from '../state/useLoginTracker'
import {listingText} from '../texts/listingText'
import {ToastService} from '../toast/ToastService'
import {actionSheetAtom, hideWithReasonsActionAtom, listingActionUiAtom, reportActionAtom, toggleHiddenActionAtom} from './listingActions'

/** Shares, hides and reports the listing. Nothing that takes a login is there while nobody could sign in. */
export function useListingActions({isInMenu = false} = {}) {
  const {listingHidden, displayHideAction} = useAtomValue(listingActionUiAtom)
  const {link, title, rankInOriginPage, originPageNumber} = useAtomValue(listingUiAtom)
  const isFromLetter = LETTER_SOURCES.includes(useAtomValue(campaignSourceParamAtom) ?? '')
  const recommender = useAtomValue(recommenderAtom)
  const openSheet = useSetAtom(actionSheetAtom)
  const toggleHidden = useSetAtom(toggleHiddenActionAtom)
  const sendHideReasons = useSetAtom(hideWithReasonsActionAtom)
  const sendReport = useSetAtom(reportActionAtom)
  const handleListingAction = useListingActionGating()
  const trackLogin = useLoginTracker()
  const report = useScreenEventTracker()
  const tracker = useCommonTracker()

  // Events about reports and about hiding differ in their source: a report names 'LdpLcm' if a
  // letter led here, the others carry the recommender's fields. Several reasons are joined with
  // commas; without reasons the field is undefined.
  const track = (event: string, action: string, reasons?: Reason[]) =>
    report(event, {
      ...tracker,
      action,
      // That is what analytics calls the page in reports.
      subPageType: event === 'Report_Listing' ? 'Listing Details' : 'Listing Detail',
      eventData: {
        // Wherever it was pressed.
        loc: 'Bottom',
        rankInOriginPage,
        originPageNumber,
        reason: reasons?.join(),
        ...(event === 'Report_Listing' ? {productSource: isFromLetter ? 'LdpLcm' : undefined} : recommender),
      },
    })

  // listingHidden is the state at the press and stays so throughout, even when a login or the
  // service's answer changes it meanwhile. The texts at the end rely on that.
  async function hide(hasJustSignedIn: boolean) {
    if (listingHidden) track('Restore_Listing', 'Restore_Listing')
    else track('Hide_Listing', 'Click Hide Listing')
    // Who has just signed in may have hidden it long ago.
    if (!listingHidden && !hasJustSignedIn) openSheet('hide')
    // For a user who was signed in before, the question may be open by now. Every outcome but
    // 'done' therefore has to replace or close it.
    const outcome = await toggleHidden(listingHidden)
    if (outcome === 'full') track('Hide_Listing', 'Maximum Limit Warning')
    if (outcome === 'full' || outcome === 'already') return openSheet(outcome)
    // Only now is it known that the listing wasn't hidden before, so a user fresh from the login
    // is asked here.
    if (outcome === 'done' && hasJustSignedIn) openSheet('hide')
    if (outcome === 'refused') {
      // Closes the question opened ahead of the answer: there is nothing to give reasons for.
      openSheet(undefined)
      if (isLoginOver()) return false
      ToastService.show({text: listingText(listingHidden ? 'restore_failed' : 'hide_listing_failed')})
    } else if (listingHidden) ToastService.show({text: listingText('restore_successful')})
  }
  return {
    async share() {
      // Who closes the phone's sheet has changed their mind.
      await shareSheet.open({url: link, title: title ?? '', subject: title}).catch(() => {})
      report('Share', {...tracker, action: 'Click Share'})
    },
    toggleHidden:
      displayHideAction && handleListingAction
        ? () =>
            handleListingAction({
              productSource: 'HideListing',
              action(method) {
                if (isInMenu) trackLogin('HideListing', method)
                // The method is present only after a login on the way: 'otp' gives true, undefined
                // gives false.
                return hide(Boolean(method))
              },
            })
        : undefined,
    openReport:
      handleListingAction &&
      (() =>
        handleListingAction({
          productSource: 'ReportListing',
          action(method) {
            // Analytics knows the menu by its logins, and the row by its presses.
            if (isInMenu) trackLogin('ReportListing', method)
            else track('Report_Listing', 'Click Report Listing')
            // Opened from within the action, so a guest who turns back at the login doesn't see
            // the sheet.
            openSheet('report')
          },
        })),
    async submitHideReasons(reasons: Reason[], feedback: string) {
      // Told before sending, so a second try after a failure counts as another event.
      track('Hide_Listing', 'Submit Reason', reasons)
      // Waits for a hiding that is still under way, and is false if that did not succeed.
      const hasArrived = await sendHideReasons({reasons, feedback})
      if (hasArrived) ToastService.show({text: listingText('hid_view_feedback_submitted')})
      return hasArrived
    },
    async submitReport(reasons: Reason[], feedback: string) {
      track('Report_Listing', 'Submit Reason', reasons)
      const hasArrived = await sendReport({reasons, feedback})
      if (hasArrived) ToastService.show({text: listingText('feedback_submitted_toast')})
      // Handed back so that the sheet can tell a failed report from one that has arrived; there is
      // no toast for failure here.
      return hasArrived
    },
  }
}
