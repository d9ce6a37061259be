import type {SuggestionFields} from '@zv/criteria/AutoSuggestionItem'

interface Point {
  latitude?: number
  longitude?: number
}

/** Suggestions say in one of three ways where they are, if at all. */
export function getLocationFromSuggestion(suggestion: SuggestionFields & {properties?: Point | Point[]}): Point {
  const [inside] = [suggestion.properties].flat()
  const {latitude, longitude} = inside?.latitude && inside.longitude ? inside : suggestion
  return {latitude, longitude}
}
