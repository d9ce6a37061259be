import type {KeyOf, TextParams} from '@/core/i18n/tables'
import type english from './en-SG.json'

/** What listings and profiles alike say of an agent. Each layer joins these tables to its own. */
export const agentFactTexts = {en: () => import('./en-SG.json'), th: () => import('./th-TH.json')}

export type AgentFactTexts = typeof english

/** The text lookup of either layer. */
export type Say = (key: KeyOf<AgentFactTexts>, params?: TextParams) => string
