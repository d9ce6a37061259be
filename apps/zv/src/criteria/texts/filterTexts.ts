import {featureTexts} from '@/core/i18n/older/t'
import english from './en-SG.json'
import englishInThailand from './en-TH.json'

type FilterTexts = typeof english

declare module '@/core/i18n/older/TextKey' {
  interface OlderTexts extends FilterTexts {}
}

/** The names of filters and units, for every screen that shows what is searched for. */
export const filterTexts = featureTexts({
  'en-SG': english,
  'en-MY': {filter_floor_size: 'Built-up'},
  'en-TH': englishInThailand,
  'th-TH': () => import('./th-TH.json'),
})
