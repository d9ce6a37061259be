import {once} from '@/core/async/once'
import {graphql} from '@kvt/base/graphql'
import type {PickedItem} from '@kvt/search/picks'

const LOCATIONS = `query ascLocationSuggestions($level1: String) {
  ascLocationSuggestions(level1: $level1) {
    items { id type title subtitle label multilanguagePlace { enGB { level1 level2 level3 } } }
  }
}`

const asked = new Map<string, () => Promise<PickedItem[]>>()

/** The states, or the areas of one of them. They don't change while the app runs. */
export function fetchPlaces(level1: string): Promise<PickedItem[]> {
  if (!asked.has(level1)) {
    asked.set(
      level1,
      once(async () => (await graphql<{ascLocationSuggestions: {items: PickedItem[]}}>(LOCATIONS, {level1})).ascLocationSuggestions.items),
    )
  }
  return asked.get(level1)!()
}
