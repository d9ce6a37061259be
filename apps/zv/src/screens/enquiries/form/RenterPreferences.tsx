import {useNavigation} from '@react-navigation/native'
import {useStore as useAtomStore} from 'jotai'
import {observer} from 'mobx-react-lite'
import {useEffect, useState} from 'react'
import {RenterProfileRepository} from '@/core/account/RenterProfileRepository'
import {orUnknown} from '@/core/async/orUnknown'
import {AnalyticOrigin} from '@/core/constants/analytics'
import {getRootContainerAtom} from '@/core/container/rootContainer'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {RenterProfileSummary} from '@zv/home-actions/contact/RenterProfileSummary'
import type {AppNavigation} from '@zv/navigation/ScreenProps'

/** What goes to the lister of a rental with the message, if the user likes. */
export const RenterPreferences = observer(function RenterPreferences() {
  const {t} = useLocale()
  const {appState, authModel} = useStore()
  const atoms = useAtomStore()
  const navigation = useNavigation<AppNavigation>()
  const [isSaving, setSaving] = useState(false)
  useEffect(() => void orUnknown(authModel.fetchUserProfileInfo()), [authModel])

  const {renting, shareProfile = false} = authModel.userProfile ?? {}
  async function share() {
    setSaving(true)
    // Where it fails, the switch stays as it was.
    await atoms
      .get(getRootContainerAtom)
      .get(RenterProfileRepository)
      .updateUserProfile(!shareProfile)
      .catch(() => {})
    await orUnknown(authModel.fetchUserProfileInfo())
    setSaving(false)
  }
  const nudge = {title: t('renter_profile_title'), description: t('renter_profile_desc'), cta: t('renter_profile_complete_preferences')}
  return (
    <RenterProfileSummary
      userProfile={{renting, shareProfile}}
      nudgeContent={{...nudge, ...appState.renterProfileNudgeContent}}
      isSaving={isSaving}
      onShareProfilePress={share}
      onEditPress={() => navigation.navigate(ROUTES.RENTER_PROFILE_SCREEN, {analyticsInfo: {originPage: AnalyticOrigin.ListingDetail}})}
    />
  )
})
