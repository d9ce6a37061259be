import {reaction} from 'mobx'
import {useCallback, useSyncExternalStore} from 'react'
import type {BaseSearchResultsViewModel} from '../BaseSearchResultsViewModel'

type Results = Pick<BaseSearchResultsViewModel, 'isFocused' | 'viewableListingIds'>

interface Attention {
  focused?: number
  /** Who wants to hear of a card, by its listing. */
  cards: Map<number, Set<() => void>>
}

const attentions = new WeakMap<Results, Attention>()

/** One subscription for the whole list: only the card that loses the reader's attention and the one that gains it hear of it. */
function attentionIn(results: Results): Attention {
  const known = attentions.get(results)
  if (known) return known
  const attention: Attention = {cards: new Map()}
  attentions.set(results, attention)
  reaction(
    () => (results.isFocused ? results.viewableListingIds[0] : undefined),
    focused => {
      const concerned = [attention.focused, focused]
      attention.focused = focused
      for (const id of concerned) attention.cards.get(id!)?.forEach(hear => hear())
    },
    {fireImmediately: true},
  )
  return attention
}

/** Whether the reader looks at this card: its pictures may move. */
export function useIsFocusedCard(results: Results, id: number) {
  const subscribe = useCallback(
    (hear: () => void) => {
      const {cards} = attentionIn(results)
      const hearers = cards.get(id) ?? new Set()
      cards.set(id, hearers.add(hear))
      return () => {
        hearers.delete(hear)
        if (!hearers.size) cards.delete(id)
      }
    },
    [results, id],
  )
  return useSyncExternalStore(subscribe, () => attentionIn(results).focused === id)
}
