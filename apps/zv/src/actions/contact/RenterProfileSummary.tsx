import {View, type ViewProps} from 'react-native'
import {isRenterProfileEmpty} from '@/core/account/isRenterProfileEmpty'
import {RenterProfileCard} from '@/core/account/RenterProfileCard'
import type {UserProfile} from '@/core/account/RenterProfileRepository'
import {injectGroupId} from '@/core/automation/injectViewId'
import type {RenterProfileNudgeContent} from '@/core/config/remoteConfig'
import {useLocale} from '@zv/base/hooks/useLocale'

interface RenterProfileSummaryProps extends ViewProps {
  userProfile: UserProfile
  nudgeContent: RenterProfileNudgeContent
  /** The automation id of the card. */
  id?: string
  isSaving: boolean
  onEditPress: () => void
  onShareProfilePress: () => void
}

/** What agents learn of a renter; for who has told nothing yet, why to do so. Its texts are the `renterTexts`. */
export function RenterProfileSummary({
  userProfile: {renting, shareProfile = false},
  nudgeContent,
  id,
  isSaving,
  onEditPress,
  onShareProfilePress,
  ...props
}: RenterProfileSummaryProps) {
  const {t} = useLocale()
  const isEmpty = isRenterProfileEmpty(renting)
  return (
    <View {...props} {...injectGroupId(id && `${id}-${isEmpty ? 'card' : 'summary-card'}`)}>
      <RenterProfileCard
        say={t}
        renting={isEmpty ? undefined : renting}
        nudge={nudgeContent}
        isShareProfile={shareProfile}
        isSaving={isSaving}
        onShareChange={onShareProfilePress}
        onEdit={onEditPress}
      />
    </View>
  )
}
