import {useAtomValue, useSetAtom} from 'jotai'
import {NudgeTag} from '@/core/account/NudgeTag'
import {RenterProfileCard} from '@/core/account/RenterProfileCard'
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {usePush} from '@/core/navigation/usePush'
import {setIsContactAgentModalVisible} from '../contact/contactAgentUiAtom'
import {useCommonTracker} from '../state/useCommonTracker'
import {listingText} from '../texts/listingText'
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
  if (!profile.displayRenterPreferences || (!push && !profile.showRenterProfileSummary)) return null

  const edit =
    push &&
    (() => {
      showSheet(false)
      push({
        analyticsInfo: {
          originPage: profile.isDeveloperProject ? 'Project Listing Detail' : 'ListingDetail',
          viewSource: NudgeTag.AgentCard,
        },
      })
      const eventData = {
        loc: 'Rightside',
        hasRentalProfile: isRenterProfileEmpty == null ? undefined : String(isRenterProfileEmpty),
        shareRentalProfile: String(isShareProfile),
      }
      track('Click', {...tracker, action: 'Click_RentProfileNudge', eventData})
    })
  return (
    <RenterProfileCard
      say={listingText}
      renting={profile.showRenterProfileSummary ? profile.renting : undefined}
      isShareProfile={isShareProfile}
      isSaving={isSaving}
      onShareChange={() => {
        track('Click', {...tracker, action: 'Click_ShareProfile', eventData: {state: isShareProfile ? 'Off' : 'On'}})
        void share(!isShareProfile)
      }}
      onEdit={edit}
    />
  )
}
