import type {ReactNode} from 'react'
import {PageHeader} from '@/core/navigation/PageHeader'
import {RoundButton} from '@/design-system/button/RoundButton'
import {ShareOutline} from '@/design-system/icons/ShareOutline'
import {shareSheet} from '@/platform/share'
import {logEvent} from '@kvt/analytics/logEvent'
import {agentParameters} from '@kvt/listings/listingParameters'
import {t} from './texts'

interface Lister {
  id: string
  name?: string | null
  license?: string | null
  shareLink?: string | null
}

interface ProfileHeaderProps {
  /** Nothing before they are known: then there is only the way back. */
  lister?: Lister
  source: 'agentProfilePage' | 'developerProfilePage'
  /** Names them once their name below is out of sight. */
  isNamed?: boolean
  below?: ReactNode
}

/** Lies over the top of a lister's page. */
export function ProfileHeader({lister, source, isNamed = false, below}: ProfileHeaderProps) {
  const {name, license, shareLink} = lister ?? {}
  function share() {
    const action = source === 'agentProfilePage' ? 'shareForAgent' : 'shareForDeveloper'
    const told = {category: 'agentInteractions', action, source} as const
    logEvent('agent_navigation', told, agentParameters(lister!))
    // Who closes the sheet has changed their mind.
    void shareSheet.open({url: shareLink!, title: name ?? ''}).catch(() => {})
  }
  return (
    <PageHeader title={name} caption={license ?? undefined} isOverPicture={!isNamed} below={below}>
      {shareLink ? (
        <RoundButton small appearance="light" aria-label={t('share')} onPress={share}>
          <ShareOutline />
        </RoundButton>
      ) : null}
    </PageHeader>
  )
}
