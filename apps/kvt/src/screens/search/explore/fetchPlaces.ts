import {once} from '@/core/async/once'
import {graphql} from '@kvt/base/graphql'
import {readToggle} from '@kvt/base/Toggles'
import type {PickedItem} from '@kvt/search/picks'

const LOCATIONS = `query ascLocationSuggestions($level1: String) {
  ascLocationSuggestions(level1: $level1) {
    items { id type title subtitle label multilanguagePlace { enGB { level1 level2 level3 } } }
  }
}`

type State = Pick<PickedItem, 'id' | 'title'>

async function ask(state?: State) {
  // Older services know states by their names.
  const level1 = state && ((await readToggle('lsotEnabled')) ? state.id : state.title)
  return (await graphql<{ascLocationSuggestions: {items: PickedItem[]}}>(LOCATIONS, {level1: level1 ?? ''})).ascLocationSuggestions.items
}

const asked = new Map<string | undefined, () => Promise<PickedItem[]>>()

/** The states, or the areas of one of them. They don't change while the app runs. */
export function fetchPlaces(state?: State): Promise<PickedItem[]> {
  if (!asked.has(state?.id))
    asked.set(
      state?.id,
      once(() => ask(state)),
    )
  return asked.get(state?.id)!()
}
