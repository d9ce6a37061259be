/*
 * Sets up the client token and the container modules of the `agentPerformance` service.
 */
import {defineService} from '../defineService'

export const {
  clientId: agentPerformanceFeedbackApiClientId,
  ApiModule: AgentPerformanceFeedbackApiModule,
  InternalApiModule: InternalAgentPerformanceFeedbackApiModule,
} = defineService('agentPerformance')
