import {t} from '@/core/i18n/modular/t'
import type {KeyOf, TextParams} from '@/core/i18n/tables'
import type texts from './en.json'

export const NAMESPACE = 'listing-actions'

export type ActionTextKey = KeyOf<typeof texts>

export const actionText = (key: ActionTextKey, params?: TextParams) => t(key, {...params, ns: NAMESPACE})
