import type {KeyOf, TextParams} from '@/core/i18n/tables'
import type english from './en-SG.json'

/** How both layers word what renters tell of themselves. Each joins these tables to its own. */
export const renterProfileTexts = {en: () => import('./en-SG.json'), th: () => import('./th-TH.json')}

export type RenterProfileTexts = typeof english

/** The lookup of the layer that shows them. */
export type SayOfRenter = (key: KeyOf<RenterProfileTexts>, params?: TextParams) => string
