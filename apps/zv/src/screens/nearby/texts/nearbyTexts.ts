/*
 * Joins the texts of the nearby screens with the shared ones about places and adds their keys to
 * the typed text keys.
 */
import {featureTexts} from '@/core/i18n/older/t'
import {joined} from '@/core/i18n/tables'
import places from '@/core/places/texts/en-SG.json'
import {type PlacesTexts, placesTexts} from '@/core/places/texts/placesTexts'
import english from './en-SG.json'

type NearbyTexts = typeof english

declare module '@/core/i18n/older/TextKey' {
  interface OlderTexts extends NearbyTexts, PlacesTexts {}
}

/**
 * The screens' own English texts are spread last, so they win where both have a key.
 */
export const nearbyTexts = featureTexts({
  'en-SG': {...places, ...english},
  'th-TH': joined(placesTexts.th, () => import('./th-TH.json')),
})
