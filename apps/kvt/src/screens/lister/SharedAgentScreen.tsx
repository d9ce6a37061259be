import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {AgentProfileScreen} from './AgentProfileScreen'

interface AgentParams {
  agentId: number | string
}

declare module '@kvt/base/routes' {
  interface RouteParams {
    AGENT_DETAILS_HOME_STACK: AgentParams
    AGENT_DETAILS_HOME_STACK_V2: AgentParams
  }
}

/** Where the page that both apps share sends somebody to learn more about an agent. */
export const SharedAgentScreen = ({route, ...props}: ScreenProps<'AGENT_DETAILS_HOME_STACK'>) => (
  <AgentProfileScreen {...props} route={{...route, params: {listerId: String(route.params.agentId)}}} />
)
