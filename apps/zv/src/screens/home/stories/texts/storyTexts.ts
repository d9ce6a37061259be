/*
 * Registers the stories' texts, with English bundled, Thai imported on demand and the English keys
 * as types.
 */
import {featureTexts} from '@/core/i18n/older/t'
import english from './en-SG.json'

type StoryTexts = typeof english

declare module '@/core/i18n/older/TextKey' {
  interface OlderTexts extends StoryTexts {}
}

export const storyTexts = featureTexts({'en-SG': english, 'th-TH': () => import('./th-TH.json')})
