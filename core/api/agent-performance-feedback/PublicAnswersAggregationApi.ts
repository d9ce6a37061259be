/*
 * Fetches the summary of an agent's ratings: the average, the total and how they split. The build
 * profile picks the rating form, and the client of the agent performance service sends the request
 * and reads the answer as JSON.
 */
import {type BuildProfile, buildProfileId} from '@/core/config/BuildProfile'
import {inject, injectable} from '@/core/container/injectable'
import {HttpClient} from '@/core/network/HttpClient'
import {agentPerformanceFeedbackApiClientId} from './agentPerformanceFeedbackService'

export interface AgentRatingAnswer {
  responseData: {
    averageRating: number
    totalRating: number
    ratingSplit: any
    /** Missing as long as nobody has rated these. */
    featureListing?: Partial<
      Record<'Service Quality' | 'Knowledge and Expertise' | 'Marketing and Negotiation Skills' | 'Reliability', number>
    >
  }
}

// Thailand and the second app have no form of their own.
const forms: Record<BuildProfile, string> = {sg: 'sg-agent-rating', my: 'my-agent-rating', th: '', kvt: ''}

@injectable('Singleton')
export class PublicAnswersAggregationApi {
  constructor(
    @inject(agentPerformanceFeedbackApiClientId) private readonly client: HttpClient,
    @inject(buildProfileId) private readonly buildProfile: BuildProfile,
  ) {}

  getAgentRating(agentId: string | number) {
    // The form follows the build and not the agent: the profile `my` asks for `my-agent-rating`.
    // The brand is `zv` whatever the profile.
    const searchParams = {agentId, brand: 'zv', formIdentifier: forms[this.buildProfile]}
    return this.client.get('v2/public/answers/aggregation', {searchParams}).json<AgentRatingAnswer>()
  }
}
