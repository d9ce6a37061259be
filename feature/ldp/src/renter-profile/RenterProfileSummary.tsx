import {useAtomValue, useSetAtom} from 'jotai'
import {StyleSheet, View} from 'react-native'
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import type {RenterProfile} from '@/core/account/isRenterProfileEmpty'
import {t} from '@/core/i18n/modular/t'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {Button} from '@/design-system/button/Button'
import {Divider} from '@/design-system/divider/Divider'
import {Icon} from '@/design-system/icon/Icon'
import {EditPencilWriteOutline} from '@/design-system/icons/EditPencilWriteOutline'
import {ProgressBar} from '@/design-system/progress-bar/ProgressBar'
import {Switch} from '@/design-system/selection/switch/Switch'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {useCommonTracker} from '../state/useCommonTracker'
import {RenterProfileTestId} from '../testIds'
import {listingText} from '../texts/listingText'
import {usePush} from '../ui/usePush'
import {renterPreferencesText} from './renterPreferencesText'
import {isSavingShareAtom, renterProfileSummaryUiAtom, shareRenterProfileActionAtom} from './renterProfileSummaryUiAtom'

/** What the lister will learn of the renter; for who has told nothing yet, why to do so. */
export function RenterProfileSummary() {
  const {isRenterProfileEmpty, isShareProfile = false, ...profile} = useAtomValue(renterProfileSummaryUiAtom)
  const isSaving = useAtomValue(isSavingShareAtom)
  const share = useSetAtom(shareRenterProfileActionAtom)
  const push = usePush(SHARED_ROUTES.RENTER_PROFILE_SCREEN)
  const track = useScreenEventTracker()
  const tracker = useCommonTracker()
  if (!profile.displayRenterPreferences || (!push && !profile.showRenterProfileSummary)) return null

  const edit =
    push &&
    (() => {
      push({analyticsInfo: {originPage: profile.isDeveloperProject ? 'Project Listing Detail' : 'ListingDetail', viewSource: 'NudgeTag'}})
      const eventData = {
        loc: 'Rightside',
        hasRentalProfile: isRenterProfileEmpty == null ? undefined : String(isRenterProfileEmpty),
        shareRentalProfile: String(isShareProfile),
      }
      track('Click', {...tracker, action: 'Click_RentProfileNudge', eventData})
    })
  return (
    <RenterProfileCard
      renting={profile.showRenterProfileSummary ? profile.renting : undefined}
      completionPercentage={profile.completionPercentage}
      isShareProfile={isShareProfile}
      isSaving={isSaving}
      onShareChange={() => share(!isShareProfile)}
      onEdit={edit}
    />
  )
}

interface RenterProfileCardProps {
  /** Nothing for who hasn't told anything. */
  renting?: RenterProfile
  completionPercentage: number
  isShareProfile: boolean
  isSaving: boolean
  onShareChange: () => void
  onEdit?: () => void
}

export function RenterProfileCard({
  renting,
  completionPercentage,
  isShareProfile,
  isSaving,
  onShareChange,
  onEdit,
}: RenterProfileCardProps) {
  const {color, spacing} = useVandra()
  const text = renting ? renterPreferencesText(renting) : listingText('renter_profile_desc')
  return (
    <Surface
      backgroundColor="fill/inactive/primary"
      borderRadius="large"
      testID={RenterProfileTestId.container}
      style={{padding: spacing('x4'), gap: spacing('x3')}}
    >
      <View style={styles.row}>
        <Text typography="label/m" role="heading" aria-level={3} style={styles.rest} testID={RenterProfileTestId.title}>
          {listingText('renter_profile_title')}
        </Text>
        {renting && onEdit ? (
          <Surface.Pressable
            role="button"
            aria-label={t('common:edit')}
            hitSlop={12}
            borderRadius="large"
            foregroundColor={({pressed}) => (pressed ? 'fill/neutral/secondary' : undefined)}
            testID={RenterProfileTestId.editButton}
            onPress={onEdit}
          >
            <Icon icon={EditPencilWriteOutline} width={24} height={24} />
          </Surface.Pressable>
        ) : null}
      </View>
      {text ? (
        <Text typography="body/xs" testID={RenterProfileTestId.description}>
          {text}
        </Text>
      ) : null}
      <View style={[styles.row, {gap: spacing('x3')}]}>
        <View style={styles.rest}>
          {/* Empty, it wouldn't look like something to fill. */}
          <ProgressBar
            railColor="fill/static/primary"
            aria-label={listingText('renter_profile_title')}
            percentage={renting ? completionPercentage : 2}
          />
        </View>
        <Text typography="caption/xs" testID={RenterProfileTestId.progressText}>
          {listingText('profile_completion', {value: renting ? completionPercentage : 0})}
        </Text>
      </View>
      {renting ? (
        <>
          <Divider style={{backgroundColor: color('border/inactive/primary')}} />
          <Switch
            checked={isShareProfile}
            isLoading={isSaving}
            backgroundColor="fill/inactive/primary"
            onCheckedChange={onShareChange}
            testID={RenterProfileTestId.shareProfileButton}
            style={styles.switch}
          >
            <Switch.Label typography="body/s">{listingText('share_with_agent')}</Switch.Label>
          </Switch>
        </>
      ) : (
        <Button type="secondary" size="medium" testID={RenterProfileTestId.completeProfileButton} onPress={onEdit}>
          <Button.Text>{listingText('renter_profile_complete_preferences')}</Button.Text>
        </Button>
      )}
    </Surface>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  rest: {flex: 1},
  switch: {paddingHorizontal: 0, paddingVertical: 0},
})
