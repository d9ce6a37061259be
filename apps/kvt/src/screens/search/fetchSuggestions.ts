/*
 * Asks the service what a typed text may mean and returns the suggested items as they come. The
 * toggle decides which fields the query names, and the question decides which types may be
 * returned. The caller's AbortController can call the request off through its signal.
 */
import {graphql} from '@kvt/base/graphql'
import {readToggle} from '@kvt/base/Toggles'
import type {Channel} from '@kvt/search/FiltersModel'
import type {PickedItem} from '@kvt/search/picks'

export type SuggestionType = 'location' | 'property' | 'developer' | 'development' | 'transportationStation'

/** What the service offers for a typed text. */
export interface SuggestionItem extends PickedItem {
  type: SuggestionType
  parentNanoId?: string | null
  organisationId?: string | null
}

/**
 * The finer levels and the nanoId are requested only with the toggle on; without it, code that
 * reads level50 finds nothing.
 */
const SUGGESTION_QUERY = (lsotEnabled: boolean) => `query SUGGESTION_QUERY(
  $query: String!, $channel: Channel, $maxSuggestions: Int, $types: [String], $administrativeArea: String
) {
  ascSuggestions(
    query: $query, channel: $channel, administrativeArea: $administrativeArea, maxSuggestions: $maxSuggestions, types: $types
  ) {
    items {
      id parentNanoId nanoId type title subtitle label organisationId
      multilanguagePlace {
        placeId ${lsotEnabled ? 'nanoId' : ''} enGB { level1 level2 level3 ${lsotEnabled ? 'level10 level20 level30 level40 level50' : ''} }
      }
    }
  }
}`

const everyType: SuggestionType[] = ['location', 'property', 'developer', 'development', 'transportationStation']

export interface Question {
  text: string
  channel: Channel
  /** Only these can join what is picked. */
  only?: SuggestionType
  /** Remote configuration tells, where nobody else does. */
  lsotEnabled?: boolean
}

export async function fetchSuggestions({text, channel, only, ...told}: Question, {signal}: AbortController) {
  // An explicit false counts as told, because ?? falls through on null and undefined alone. The
  // toggle is then not read.
  const lsotEnabled = told.lsotEnabled ?? (await readToggle('lsotEnabled'))
  // Any channel other than "buy" is asked as RENT.
  const variables = {query: text, channel: channel === 'buy' ? 'SALE' : 'RENT', maxSuggestions: 30, types: only ? [only] : everyType}
  const answer = await graphql<{ascSuggestions: {items: SuggestionItem[]}}>(SUGGESTION_QUERY(lsotEnabled), variables, signal)
  return answer.ascSuggestions.items
}
