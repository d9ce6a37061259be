/*
 * Draws the blue badge for a checked agent. The same badge is returned bare or wrapped in a
 * button, depending on whether the caller passes onPressBadge.
 */
import {Pressable} from 'react-native'
import {BadgeSmall} from '@/design-system/badge/BadgeSmall'
import {Icon} from '@/design-system/icon/Icon'
import {BadgeVerifiedAwardFill} from '@/design-system/icons/BadgeVerifiedAwardFill'
import {listingText} from '../texts/listingText'

/** Says that the agent was checked, and opens what that means where it can be pressed. */
export function VerifiedAgentBadge({onPressBadge}: {onPressBadge?: () => void}) {
  const badge = (
    <BadgeSmall type="primary" backgroundColor="fill/brand/blue" style={{alignSelf: 'flex-start'}}>
      <Icon icon={BadgeVerifiedAwardFill} color="icon/static/primary" width={14} height={14} />
      <BadgeSmall.Text color="text/static/primary">{listingText('verified_agent')}</BadgeSmall.Text>
    </BadgeSmall>
  )
  // Without a handler there must be no button, or a screen reader would announce one that does
  // nothing.
  if (!onPressBadge) return badge
  return (
    <Pressable role="button" hitSlop={10} testID="verifiedAgentBadge" style={{alignSelf: 'flex-start'}} onPress={onPressBadge}>
      {badge}
    </Pressable>
  )
}
