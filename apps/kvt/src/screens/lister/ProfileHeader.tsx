import type {ReactNode} from 'react'
import {PageHeader} from '@/core/navigation/PageHeader'
import {logEvent} from '@kvt/analytics/logEvent'
import {ShareButton} from '@kvt/kit/ShareButton'
import {agentParameters} from '@kvt/listings/listingParameters'

interface Lister {
  id: string
  name?: string | null
  license?: string | null
  shareLink?: string | null
}

interface ProfileHeaderProps {
  lister: Lister
  source: 'agentProfilePage' | 'developerProfilePage'
  /** Names them once their name below is out of sight. */
  isNamed: boolean
  below?: ReactNode
}

/** Lies over the top of a lister's page. */
export function ProfileHeader({lister, source, isNamed, below}: ProfileHeaderProps) {
  const {name, license, shareLink} = lister
  function tellOfSharing() {
    const action = source === 'agentProfilePage' ? 'shareForAgent' : 'shareForDeveloper'
    const told = {category: 'agentInteractions', action, source} as const
    logEvent('agent_navigation', told, agentParameters(lister))
  }
  return (
    <PageHeader title={name} caption={license ?? undefined} isOverPicture={!isNamed} below={below}>
      <ShareButton link={shareLink} title={name} onPress={tellOfSharing} />
    </PageHeader>
  )
}
