import {Pressable} from 'react-native'
import {BadgeSmall} from '@/design-system/badge/BadgeSmall'
import {Icon} from '@/design-system/icon/Icon'
import {BadgeVerifiedAwardFill} from '@/design-system/icons/BadgeVerifiedAwardFill'
import type {Say} from './texts/agentFactTexts'

interface VerifiedAgentBadgeProps {
  t: Say
  /** Only its sign, where there is no room for words. */
  isShort?: boolean
  onPressBadge?: () => void
}

/** Says that the agent was checked, and opens what that means where it can be pressed. */
export function VerifiedAgentBadge({t, isShort = false, onPressBadge}: VerifiedAgentBadgeProps) {
  const name = t('verified_agent')
  const badge = (
    <BadgeSmall
      type="primary"
      backgroundColor="fill/brand/blue"
      style={{alignSelf: 'flex-start'}}
      {...(isShort && {accessible: true, role: 'img', 'aria-label': name})}
    >
      <Icon icon={BadgeVerifiedAwardFill} color="icon/static/primary" width={14} height={14} />
      {!isShort && <BadgeSmall.Text color="text/static/primary">{name}</BadgeSmall.Text>}
    </BadgeSmall>
  )
  if (!onPressBadge) return badge
  return (
    <Pressable role="button" hitSlop={10} testID="verifiedAgentBadge" style={{alignSelf: 'flex-start'}} onPress={onPressBadge}>
      {badge}
    </Pressable>
  )
}
