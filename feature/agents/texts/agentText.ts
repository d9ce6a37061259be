import {t} from '@/core/i18n/modular/t'
import type {KeyOf, TextParams} from '@/core/i18n/tables'
import type {ListingTexts} from '@/core/listing/texts/listingTexts'
import type texts from './en.json'

export const NAMESPACE = 'AgentProfile'

export type AgentTextKey = KeyOf<typeof texts & ListingTexts>

export const agentText = (key: AgentTextKey, params?: TextParams) => t(key, {...params, ns: NAMESPACE})
