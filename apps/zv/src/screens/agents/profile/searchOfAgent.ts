import type {LocaleCode} from '@/core/config/markets'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {AgentMarket, Intent} from '@zv/listings/agents/AgentProfile'

interface Homes {
  market: AgentMarket
  intent: Intent
  locale: LocaleCode
}

/** The search for an agent's homes of one kind. */
export function searchOfAgent(agentId: number, {market, intent, locale}: Homes) {
  const criteria = market === 'residential' ? SearchCriteria.newResidential() : SearchCriteria.newCommercial({locale})
  criteria.setAgentId(agentId)
  criteria.setListingType(intent)
  return criteria
}
