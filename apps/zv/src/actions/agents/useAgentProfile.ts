import {useNavigation} from '@react-navigation/native'
import {useCallback} from 'react'
import type {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import type {EnquiryType} from '@/core/enquiry/enquiryTypes'
import {isOffered} from '@/core/navigation/offeredRoutes'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import type {Agent} from '@zv/listings/agents/Agent'
import type {AppNavigation} from '@zv/navigation/ScreenProps'

interface Origin {
  originPage: AnalyticOrigin
  /** What somebody was looking to do when they met the agent. */
  leadIntent?: EnquiryType
}

/** Opens an agent's profile with what is known of them already. Nothing where the app has none to open. */
export function useAgentProfile(): ((agent: Agent, origin: Origin) => void) | undefined {
  const navigation = useNavigation<AppNavigation>()
  const {isAgentProfileV2Enabled} = useStore().appState
  const open = useCallback(
    (agent: Agent, origin: Origin) => {
      // The second press of a double tap still hits the agent's name.
      if (!navigation.isFocused()) return
      const route = isAgentProfileV2Enabled && !agent.isDeveloper ? 'AGENT_DETAILS_HOME_STACK_V2' : 'AGENT_DETAILS_HOME_STACK'
      navigation.push(ROUTES[route], {...origin, agentId: agent.agentId, agentName: agent.agentName, agent})
    },
    [navigation, isAgentProfileV2Enabled],
  )
  return isOffered(ROUTES.AGENT_DETAILS_HOME_STACK) ? open : undefined
}
