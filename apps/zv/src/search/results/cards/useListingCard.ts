/*
 * Gathers what a result card needs from the stores, the locale and its props. The card's content
 * is computed once per item and language, while picture state and opening come from `useOpenCard`.
 */
import {useMemo} from 'react'
import {useLocale} from '../../../hooks/useLocale'
import {useStore} from '../../../hooks/useStore'
import {srpCardConfigResolver} from './cardConfig'
import type {ResultCardProps} from './ResultCardProps'
import {useIsFocusedCard} from './useIsFocusedCard'
import {useOpenCard} from './useOpenCard'

/** What the newer cards have in common: what they draw, and what becomes of a press. */
export function useListingCard(props: ResultCardProps) {
  const {item, viewModel} = props
  const {t, currentLocale} = useLocale()
  const {mrtDataService} = useStore()
  const card = useMemo(
    () => srpCardConfigResolver(item, item.agent?.rating, t, currentLocale, mrtDataService.data),
    [item, t, currentLocale, mrtDataService],
  )
  // `open` is held back, and the rest is passed on unchanged.
  const {open, ...pictures} = useOpenCard(props)
  return {
    ...pictures,
    listingCardV2Data: card,
    agentBannerProps: card.header,
    isFocusedCard: useIsFocusedCard(viewModel, item.id),
    // The wrapper keeps the press event from reaching `open` as an argument.
    handleItemPress: () => open(),
  }
}
