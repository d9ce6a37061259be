import type {ContactFootProps} from '@/core/enquiry/ContactFoot'
import {Button} from '@/design-system/button/Button'
import {logEvent} from '@kvt/analytics/logEvent'
import {appConfiguration} from '@kvt/base/appConfiguration'
import {usePush} from '@kvt/navigation/usePush'
import type {Listing} from '../Listing'
import {listingParameters} from '../listingParameters'
import {ContactNotice} from './Notices'
import {t} from './texts'

interface ListerFootProps extends ContactFootProps {
  /** What somebody read when they pressed, for events. */
  listing?: Listing
  hasProfile?: boolean
}

/** Below the ways to reach an agent: more about them, and what somebody agrees to. */
export function ListerFoot({listerId, listing, hasProfile = true, onLeave}: ListerFootProps) {
  const openProfile = usePush('AgentProfile')
  function viewProfile() {
    const told = {category: 'listingInteractions', action: 'profile', source: 'pdp'} as const
    logEvent('select_agent', {...told, target: 'tapToProfilePage', content: 'Agent'}, listing && listingParameters(listing), {
      agent_id: listerId,
    })
    onLeave()
    openProfile({listerId})
  }
  return (
    <>
      {hasProfile && appConfiguration.agentProfile && (
        <Button type="tertiary" onPress={viewProfile}>
          <Button.Text>{t('view_profile')}</Button.Text>
        </Button>
      )}
      <ContactNotice />
    </>
  )
}

export const renderListerFoot = (props: ContactFootProps) => <ListerFoot {...props} />
