import {useMemo, useState} from 'react'
import {useLocale} from '../../../hooks/useLocale'
import {useStore} from '../../../hooks/useStore'
import {srpCardConfigResolver} from './cardConfig'
import type {ResultCardProps} from './ResultCardProps'
import {useIsFocusedCard} from './useIsFocusedCard'

/** What the newer cards have in common: what they draw, and what becomes of a press. */
export function useListingCard({item, viewModel, onItemPress}: ResultCardProps) {
  const {t, currentLocale} = useLocale()
  const {mrtDataService} = useStore()
  const card = useMemo(
    () => srpCardConfigResolver(item, item.agent?.rating, t, currentLocale, mrtDataService.data),
    [item, t, currentLocale, mrtDataService],
  )
  // Rows are used again for other listings.
  const [shown, setShown] = useState({listId: item.listId, picture: 0})
  const activeImageIndex = shown.listId === item.listId ? shown.picture : 0
  const setActiveImageIndex = (picture: number) => setShown({listId: item.listId, picture})

  return {
    listingCardV2Data: card,
    agentBannerProps: card.header,
    activeImageIndex,
    setActiveImageIndex,
    isFocusedCard: useIsFocusedCard(viewModel, item.id),
    handleItemPress: () =>
      onItemPress({item, activeImageIndex, handlers: {onBeforeClose: ({activeImageIndex: picture = 0}) => setActiveImageIndex(picture)}}),
  }
}
