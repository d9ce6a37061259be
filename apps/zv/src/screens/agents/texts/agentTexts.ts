import {type AgentFactTexts, agentFactTexts} from '@/core/agent/texts/agentFactTexts'
import facts from '@/core/agent/texts/en-SG.json'
import {featureTexts} from '@/core/i18n/older/t'
import {joined} from '@/core/i18n/tables'
import english from './en-SG.json'

type AgentTexts = typeof english & AgentFactTexts

declare module '@/core/i18n/older/TextKey' {
  interface OlderTexts extends AgentTexts {}
}

export const agentTexts = featureTexts({
  'en-SG': {...facts, ...english},
  'th-TH': joined(agentFactTexts.th, () => import('./th-TH.json')),
})
