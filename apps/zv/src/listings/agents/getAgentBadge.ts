import {BadgeInfo} from '@/core/listing/lister'
import {capitalize} from '@/core/text/words'
import type {BadgesAnswer} from './AgentAnswers'

/** How far an agent has come at the academy. */
export interface AgentBadge {
  badgeInfo: BadgeInfo
  startDate: string
}

/** A tier that is new to the app counts as the first one. */
export function getAgentBadge(badges?: BadgesAnswer | null): AgentBadge | null {
  const {tier, started} = badges?.academy ?? {}
  if (!tier) return null
  const name = tier.split(' ').map(capitalize).join('')
  return {badgeInfo: Object.values(BadgeInfo).find(known => known === name) ?? BadgeInfo.RisingStar, startDate: started?.date ?? ''}
}
