/*
 * Shows the round button of the page together with the menu it opens and the four sheets that can
 * follow. One atom, actionSheetAtom, says which of them is visible, so setting one value hides the
 * rest. A press on hide or report clears the atom and starts an action from useListingActions;
 * that action may then set the atom to 'hide', 'already', 'full' or 'report', and the matching
 * sheet here appears. What the user submits there goes back through the same hook. Sharing leaves
 * the atom alone, so the menu stays open behind it.
 */
import {useAtom, useAtomValue} from 'jotai'
import {ldpScreen} from '@/core/automation/tables/listing'
import {ActionSheetLayout} from '@/core/sheets/ActionSheetLayout'
import {RoundButton} from '@/design-system/button/RoundButton'
import {DotVerticalMenuGrabFill} from '@/design-system/icons/DotVerticalMenuGrabFill'
import {EyeOpenOutline} from '@/design-system/icons/EyeOpenOutline'
import {FlagReportOutline} from '@/design-system/icons/FlagReportOutline'
import {HideEyeCrossedOutline} from '@/design-system/icons/HideEyeCrossedOutline'
import {ShareOutline} from '@/design-system/icons/ShareOutline'
import {HiddenListingsTestId, ListingFeedbackBottomSheet} from '@/feature/listing-actions'
import {listingUiAtom} from '../state/listingUi'
import {LdpScreenTestId} from '../testIds'
import {listingText} from '../texts/listingText'
import {HiddenListingsSheet} from './HiddenListingsSheet'
import {actionSheetAtom, listingActionUiAtom} from './listingActions'
import {useListingActions} from './useListingActions'
import {useReportLink} from './useReportLink'

/** The menu of the page, and the sheets that its entries open. */
export function ListingOverflowAction() {
  // Both report values come from one date: once reportedOn is defined, the menu entry is disabled
  // and reads as reported, and the report sheet is handed the date.
  const {listingHidden, isListingReported, reportedOn} = useAtomValue(listingActionUiAtom)
  const {isDeveloperProject} = useAtomValue(listingUiAtom)
  // The atom lives outside this component, so useListingActions called from another place on the
  // page opens the sheets rendered here too.
  const [sheet, openSheet] = useAtom(actionSheetAtom)
  // isInMenu changes what analytics hears, not what the actions do. toggleHidden and openReport
  // may be absent, for instance when no login can be offered; their entries then drop out of the
  // menu.
  const {share, toggleHidden, openReport, submitHideReasons, submitReport} = useListingActions({isInMenu: true})
  const close = () => openSheet(undefined)
  // Who comes by it hasn't opened the menu: it counts as a press on the page.
  useReportLink(useListingActions().openReport)
  return (
    <>
      <RoundButton
        small
        appearance="light"
        aria-label={listingText('listing_actions_modal_title')}
        testID={LdpScreenTestId.headerRightMore}
        onPress={() => openSheet('menu')}
      >
        <DotVerticalMenuGrabFill />
      </RoundButton>
      <ActionSheetLayout
        stackBehavior="replace"
        testID="listing-actions-modal"
        titleProps={{testID: 'listing-actions-modal-title'}}
        closeButtonProps={{testID: 'listing-actions-modal-button'}}
        title={listingText('listing_actions_modal_title')}
        isVisible={sheet === 'menu'}
        onClosePress={close}
      >
        <ActionSheetLayout.ContentAction
          prefixIcon={ShareOutline}
          title={listingText('listing_actions_share')}
          testID={isDeveloperProject ? ldpScreen.shareIcon : LdpScreenTestId.shareIcon}
          onPress={() => void share()}
        />
        {toggleHidden ? (
          <ActionSheetLayout.ContentAction
            prefixIcon={listingHidden ? EyeOpenOutline : HideEyeCrossedOutline}
            title={listingText(listingHidden ? 'listing_actions_unhide' : 'listing_actions_hide')}
            testID={listingHidden ? HiddenListingsTestId.unHideIconLdp : HiddenListingsTestId.hideIconLdp}
            onPress={() => {
              // Closing has to come first: the action writes 'hide' to the same atom, and a close
              // after it could wipe out the sheet that was just opened.
              close()
              void toggleHidden()
            }}
          />
        ) : null}
        {openReport ? (
          <ActionSheetLayout.ContentAction
            prefixIcon={FlagReportOutline}
            title={listingText(isListingReported ? 'reported' : 'listing_actions_report')}
            testID={LdpScreenTestId.headerReport}
            isDisabled={isListingReported}
            onPress={() => {
              close()
              // Sets the atom to 'report' once the login is settled, so here too the menu is
              // closed beforehand.
              void openReport()
            }}
          />
        ) : null}
      </ActionSheetLayout>
      <ListingFeedbackBottomSheet feedbackType="hide" isVisible={sheet === 'hide'} onDismiss={close} onSubmit={submitHideReasons} />
      <HiddenListingsSheet
        id="already-hidden"
        title={listingText('already_hidden')}
        text={listingText('already_hid_listing')}
        isVisible={sheet === 'already'}
        onClosePress={close}
      />
      <HiddenListingsSheet
        id="hide-limit"
        title={listingText('cant_hide_this_listing')}
        text={listingText('hidden_listings_limit_description')}
        isVisible={sheet === 'full'}
        onClosePress={close}
      />
      <ListingFeedbackBottomSheet
        feedbackType="report"
        reportedOn={reportedOn}
        isVisible={sheet === 'report'}
        onDismiss={close}
        onSubmit={submitReport}
      />
    </>
  )
}
