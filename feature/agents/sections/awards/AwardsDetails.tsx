/*
 * Shows the first few awards on the profile, with a button that leads to the page of all of them
 * when some are held back.
 */
import {useAtomValue} from 'jotai'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {usePush} from '@/core/navigation/usePush'
import type {AgentAward} from '@/core/storage/in-memory/tables/AgentProfileEntity'
import {agentIdParamAtom} from '../../state/params'
import {agentText} from '../../texts/agentText'
import {SHOWN_AT_FIRST} from '../../ui/ListPreview'
import {PageSection} from '../../ui/PageSection'
import {AwardsList} from './AwardsList'

/** What the agent has won. */
export function AwardsDetails({awards}: {awards: readonly AgentAward[]}) {
  const agentId = useAtomValue(agentIdParamAtom)
  const push = usePush(SHARED_ROUTES.AWARDS_SCREEN)
  // Zero or negative when all awards fit, and then no button is drawn. With two awards more than
  // SHOWN_AT_FIRST the label counts 2, the hidden ones and not the total.
  const more = awards.length - SHOWN_AT_FIRST
  if (!awards.length) return null
  return (
    <PageSection
      testID="awards-details"
      title={agentText('award_details_section_title')}
      secondaryButton={push && more > 0 ? {label: agentText('view_n_more', {n: more}), onPress: () => push({agentId})} : undefined}
    >
      <AwardsList awards={awards.slice(0, SHOWN_AT_FIRST)} />
    </PageSection>
  )
}
