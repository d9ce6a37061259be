import {StyleSheet, View} from 'react-native'
import {sharedId} from '@/core/automation/sharedId'
import type {RenterProfileNudgeContent} from '@/core/config/remoteConfig'
import {t} from '@/core/i18n/modular/t'
import {Button} from '@/design-system/button/Button'
import {Divider} from '@/design-system/divider/Divider'
import {Icon} from '@/design-system/icon/Icon'
import {EditPencilWriteOutline} from '@/design-system/icons/EditPencilWriteOutline'
import {ProgressBar} from '@/design-system/progress-bar/ProgressBar'
import {Switch} from '@/design-system/selection/switch/Switch'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {getCompletionPercentage} from './getCompletionPercentage'
import type {RenterProfile} from './isRenterProfileEmpty'
import {renterPreferencesText} from './renterPreferencesText'
import type {SayOfRenter} from './texts/renterProfileTexts'

/** By these the outside UI suite finds the card in every build. */
const RenterProfileTestId = {
  container: 'container',
  title: 'title',
  description: 'description',
  progressText: 'progressText',
  editButton: 'editButton',
  shareProfileButton: 'shareProfileButton',
  completeProfileButton: 'completeProfileButton',
} as const

interface RenterProfileCardProps {
  say: SayOfRenter
  /** Nothing for who hasn't told anything. */
  renting?: RenterProfile
  isShareProfile: boolean
  isSaving: boolean
  /** The last change wasn't taken. Whoever says so in another place leaves it out. */
  hasFailed?: boolean
  onShareChange: () => void
  onEdit?: () => void
  /** Whether the way there also stands beside the title. */
  hasEditButton?: boolean
  /** In place of the usual words for who has told nothing. What it leaves out isn't shown. */
  nudge?: RenterProfileNudgeContent
}

/** What listers learn of a renter, and whether they do; for who has told nothing yet, why to do so. */
export function RenterProfileCard({
  say,
  renting,
  isShareProfile,
  isSaving,
  hasFailed,
  onShareChange,
  onEdit,
  hasEditButton = renting !== undefined,
  nudge,
}: RenterProfileCardProps) {
  const {color, spacing} = useVandra()
  const usual = {
    title: say('renter_profile_title'),
    description: say('renter_profile_desc'),
    cta: say('renter_profile_complete_preferences'),
  }
  const {title, description, cta} = renting ? {...usual, description: renterPreferencesText(renting, say)} : (nudge ?? usual)
  const percentage = getCompletionPercentage(renting)
  return (
    <Surface
      backgroundColor="fill/inactive/primary"
      borderRadius="large"
      {...sharedId(RenterProfileTestId.container)}
      style={{padding: spacing('x4'), gap: spacing('x3')}}
    >
      {title ? (
        <View style={styles.row}>
          <Text typography="label/m" role="heading" aria-level={2} style={styles.rest} {...sharedId(RenterProfileTestId.title)}>
            {title}
          </Text>
          {hasEditButton && onEdit ? (
            <Surface.Pressable
              role="button"
              aria-label={t('common:edit')}
              hitSlop={12}
              borderRadius="large"
              foregroundColor={({pressed}) => (pressed ? 'fill/neutral/secondary' : undefined)}
              {...sharedId(RenterProfileTestId.editButton)}
              onPress={onEdit}
            >
              <Icon icon={EditPencilWriteOutline} width={24} height={24} />
            </Surface.Pressable>
          ) : null}
        </View>
      ) : null}
      {description ? (
        <Text typography="body/xs" {...sharedId(RenterProfileTestId.description)}>
          {description}
        </Text>
      ) : null}
      <View style={[styles.row, {gap: spacing('x3')}]}>
        <View style={styles.rest}>
          {/* Empty, it wouldn't look like something to fill. */}
          <ProgressBar railColor="fill/static/primary" aria-label={usual.title} percentage={renting ? percentage : 2} />
        </View>
        <Text typography="caption/xs" {...sharedId(RenterProfileTestId.progressText)}>
          {say('profile_completion', {value: percentage})}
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
            {...sharedId(RenterProfileTestId.shareProfileButton)}
            style={styles.switch}
          >
            <Switch.Label typography="body/s">{say('share_with_agent')}</Switch.Label>
          </Switch>
          {hasFailed ? (
            <Text role="alert" typography="body/xs" color="text/error/primary">
              {say('share_with_agent_failed')}
            </Text>
          ) : null}
        </>
      ) : cta ? (
        <Button type="secondary" size="medium" {...sharedId(RenterProfileTestId.completeProfileButton)} onPress={onEdit}>
          <Button.Text>{cta}</Button.Text>
        </Button>
      ) : null}
    </Surface>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  rest: {flex: 1},
  switch: {paddingHorizontal: 0, paddingVertical: 0},
})
