/*
 * Chooses the profile route by flag and kind of account, and returns a function that pushes it
 * with the prepared parameters.
 */
import {useAtomValue} from 'jotai'
import {featureFlagAtom} from '@/core/config/featureFlagAtom'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {usePush} from '@/core/navigation/usePush'
import {agentDetailsNavigationParamsAtom, isDeveloperAccountAtom} from './contactAgentUiAtom'

/** Opens the lister's profile. Nothing where there is none to open. */
export function useAgentProfile(): (() => void) | undefined {
  const {isAgentProfileV2Enabled} = useAtomValue(featureFlagAtom)
  const isDeveloper = useAtomValue(isDeveloperAccountAtom)
  const params = useAtomValue(agentDetailsNavigationParamsAtom)
  // Developer accounts stay on the older route even with the flag on.
  const isNew = isAgentProfileV2Enabled && !isDeveloper
  const push = usePush(isNew ? SHARED_ROUTES.AGENT_DETAILS_HOME_STACK_V2 : SHARED_ROUTES.AGENT_DETAILS_HOME_STACK)
  // Callers must expect undefined, when there is no route or agent id.
  return push && params.agentId ? () => push(params) : undefined
}
