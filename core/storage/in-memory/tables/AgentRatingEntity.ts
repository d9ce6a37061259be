import {json, number} from '../../records/columns'
import {recordOf, tableScheme} from '../../records/StoredRecord'

const agentRatingTableScheme = tableScheme('agent_rating', {
  averageRating: number(),
  totalRating: number(),
  /** Number of ratings by stars, "1" to "5". */
  ratingSplit: json<Record<string, number>>(),
  serviceQuality: number(),
  knowledgeExpertise: number(),
  marketingNegotiationSkills: number(),
  reliability: number(),
})

/** What users think of an agent, all in all; the id is the agent's. */
export class AgentRatingEntity extends recordOf(agentRatingTableScheme) {}
