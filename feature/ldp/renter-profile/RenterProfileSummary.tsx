/*
 * Joins the renter's stored preferences to the card that shows them, and handles its two actions:
 * opening the page to edit them, and switching whether they are shared. The switch shows the
 * stored choice and not the one just pressed, so a change that fails leaves it where it was. Such
 * a failure is remembered here, to be told in the card, or in a toast if the card is gone by then.
 */
import {useAtomValue, useSetAtom} from 'jotai'
import {useEffect, useRef, useState} from 'react'
import {NudgeTag} from '@/core/account/NudgeTag'
import {RenterProfileCard} from '@/core/account/RenterProfileCard'
import {useAfterSignOut} from '@/core/account/useAfterSignOut'
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {usePush} from '@/core/navigation/usePush'
import {setIsContactAgentModalVisible} from '../contact/contactAgentUiAtom'
import {fullListingAtom} from '../state/listingUi'
import {useCommonTracker} from '../state/useCommonTracker'
import {listingText} from '../texts/listingText'
import {ToastService} from '../toast/ToastService'
import {isSavingShareAtom, renterProfileSummaryUiAtom, shareRenterProfileActionAtom} from './renterProfileSummaryUiAtom'

/** The preferences of who looks for a home to rent, and the way to change them. */
export function RenterProfileSummary() {
  const {isRenterProfileEmpty, isShareProfile = false, ...profile} = useAtomValue(renterProfileSummaryUiAtom)
  const isSaving = useAtomValue(isSavingShareAtom)
  const share = useSetAtom(shareRenterProfileActionAtom)
  const push = usePush(SHARED_ROUTES.RENTER_PROFILE_SCREEN)
  const showSheet = useSetAtom(setIsContactAgentModalVisible)
  const track = useScreenEventTracker()
  const tracker = useCommonTracker()
  const listing = useAtomValue(fullListingAtom)
  /** What the switch couldn't be set to. The same choice may have been taken in the sheet since. */
  const [refused, setRefused] = useState<boolean>()
  useAfterSignOut(() => setRefused(undefined))
  // Setting state while rendering makes React render again at once. If sharing was refused and has
  // since been turned on elsewhere, both are true and the message goes. The default of false above
  // keeps undefined from matching.
  if (refused === isShareProfile) setRefused(undefined)
  const isHere = useRef(false)
  // Set in the effect and not only as the initial value, because React's strict mode runs the
  // cleanup once and then the effect again.
  useEffect(() => {
    isHere.current = true
    return () => {
      isHere.current = false
    }
  }, [])
  // Either is enough to be of use: a page to edit on, or a summary to show.
  if (!profile.displayRenterPreferences || (!push && !profile.showRenterProfileSummary)) return null

  // Stays undefined without a route, and the card then gets no way to edit.
  const edit =
    push &&
    (() => {
      showSheet(false)
      push({
        analyticsInfo: {
          originPage: profile.isDeveloperProject ? 'Project Listing Detail' : 'ListingDetail',
          viewSource: NudgeTag.AgentCard,
          listing,
        },
      })
      // An unknown state is left undefined; String would make it the text "null" or "undefined".
      const eventData = {
        loc: 'Rightside',
        hasRentalProfile: isRenterProfileEmpty == null ? undefined : String(isRenterProfileEmpty),
        shareRentalProfile: String(isShareProfile),
      }
      track('Click', {...tracker, action: 'Click_RentProfileNudge', eventData})
    })

  // Clears the old failure before asking, so that it doesn't show during a new try. The value of
  // isShareProfile is that of the press, so what is noted after the wait is still the choice that
  // was refused.
  async function changeShare() {
    setRefused(undefined)
    if (await share(!isShareProfile)) return
    // In browsers a toast lies behind the sheet that this may stand in. Once that has closed, there is nothing else to say it.
    if (isHere.current) setRefused(!isShareProfile)
    else ToastService.show({text: listingText('share_with_agent_failed')})
  }
  return (
    <RenterProfileCard
      say={listingText}
      renting={profile.showRenterProfileSummary ? profile.renting : undefined}
      isShareProfile={isShareProfile}
      isSaving={isSaving}
      hasFailed={refused !== undefined}
      onShareChange={() => void changeShare()}
      onEdit={edit}
      hasEditButton={!isRenterProfileEmpty}
    />
  )
}
