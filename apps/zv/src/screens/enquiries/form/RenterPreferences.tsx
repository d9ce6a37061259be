/*
 * Shows the renter's profile above the send button, with a switch for sharing it and a way to edit
 * it. What is displayed comes from authModel.userProfile, so after a change the profile is fetched
 * again instead of being altered here. Sights, edits and switches are reported with the same set
 * of page details.
 */
import {useNavigation} from '@react-navigation/native'
import {useStore as useAtomStore} from 'jotai'
import {observer} from 'mobx-react-lite'
import {useEffect, useEffectEvent, useState} from 'react'
import {NudgeTag} from '@/core/account/NudgeTag'
import {RenterProfileRepository} from '@/core/account/RenterProfileRepository'
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {orUnknown} from '@/core/async/orUnknown'
import {ldpScreen} from '@/core/automation/tables/listing'
import {getRootContainerAtom} from '@/core/container/rootContainer'
import {RenterProfileSummary} from '@zv/actions/contact/RenterProfileSummary'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {AppNavigation} from '@zv/navigation/ScreenProps'

const viewSource = NudgeTag.Details

interface RenterPreferencesProps {
  listing?: ListingRecord
  searchId?: string
  originPage?: AnalyticOrigin
}

/** What goes to the lister of a rental with the message, if the user likes. */
export const RenterPreferences = observer(function RenterPreferences({listing, searchId, originPage}: RenterPreferencesProps) {
  const {t} = useLocale()
  const {appState, authModel} = useStore()
  const {trackViewRentProfileNudge, trackClickRentProfileNudge, trackClickShareProfileToggle} = useAnalytics()
  const atoms = useAtomStore()
  const navigation = useNavigation<AppNavigation>()
  const [isSaving, setSaving] = useState(false)
  // Until there is a profile, renting is undefined and sharing counts as off.
  const {renting, shareProfile = false} = authModel.userProfile ?? {}
  const page = {currentPage: AnalyticOrigin.ListingDetail, originPage, searchId, listing, renterProfile: renting, shareProfile}
  // An effect event sees the values of the latest render, so the report can use the current page
  // details without making the effect run, and report, again whenever they change.
  const reportSight = useEffectEvent(() => trackViewRentProfileNudge({...page, location: viewSource}))
  // The sight is reported after the fetch, so that it can carry the profile. The void keeps the
  // promise from being returned, as React would take a returned value for a cleanup function.
  useEffect(() => void orUnknown(authModel.fetchUserProfileInfo()).then(reportSight), [authModel])

  // shareProfile is the value from the render in which the switch was pressed, and stays so across
  // the awaits: if it was false, both the update and the report say true.
  async function share() {
    setSaving(true)
    try {
      await atoms.get(getRootContainerAtom).get(RenterProfileRepository).updateUserProfile(!shareProfile)
      // Stands behind the update, so a switch that failed is not reported.
      trackClickShareProfileToggle({...page, viewSource, state: !shareProfile})
    } catch {
      Toast.show({props: {message: t('share_with_agent_failed')}})
    }
    // Runs after success and failure alike, so the switch ends up showing what the account holds.
    // isSaving lasts until this is done.
    await orUnknown(authModel.fetchUserProfileInfo())
    setSaving(false)
  }

  function edit() {
    trackClickRentProfileNudge({...page, location: viewSource})
    navigation.navigate(ROUTES.RENTER_PROFILE_SCREEN, {analyticsInfo: {originPage: AnalyticOrigin.ListingDetail, viewSource, listing}})
  }
  // Default texts; in the spread below, whatever appState.renterProfileNudgeContent brings takes
  // their place field by field.
  const nudge = {title: t('renter_profile_title'), description: t('renter_profile_desc'), cta: t('renter_profile_complete_preferences')}
  return (
    <RenterProfileSummary
      id={ldpScreen.renterProfileNudge.container}
      userProfile={{renting, shareProfile}}
      nudgeContent={{...nudge, ...appState.renterProfileNudgeContent}}
      isSaving={isSaving}
      onShareProfilePress={share}
      onEditPress={edit}
    />
  )
})
