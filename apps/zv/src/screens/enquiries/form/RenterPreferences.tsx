import {useNavigation} from '@react-navigation/native'
import {useStore as useAtomStore} from 'jotai'
import {observer} from 'mobx-react-lite'
import {useEffect, useState} from 'react'
import {isRenterProfileEmpty} from '@/core/account/isRenterProfileEmpty'
import {RenterProfileCard} from '@/core/account/RenterProfileCard'
import {RenterProfileRepository} from '@/core/account/RenterProfileRepository'
import {orUnknown} from '@/core/async/orUnknown'
import {AnalyticOrigin} from '@/core/constants/analytics'
import {getRootContainerAtom} from '@/core/container/rootContainer'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import type {AppNavigation} from '@zv/navigation/ScreenProps'

/** What goes to the lister of a rental with the message, if the user likes. */
export const RenterPreferences = observer(function RenterPreferences() {
  const {t} = useLocale()
  const {authModel} = useStore()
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
  return (
    <RenterProfileCard
      say={t}
      renting={isRenterProfileEmpty(renting) ? undefined : renting}
      isShareProfile={shareProfile}
      isSaving={isSaving}
      onShareChange={share}
      onEdit={() => navigation.navigate(ROUTES.RENTER_PROFILE_SCREEN, {analyticsInfo: {originPage: AnalyticOrigin.ListingDetail}})}
    />
  )
})
