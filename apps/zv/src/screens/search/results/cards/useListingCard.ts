import {reaction} from 'mobx'
import {useCallback, useMemo, useSyncExternalStore} from 'react'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {listingMembers} from '@zv/listings/listingMembers'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {srpCardConfigResolver} from './cardConfig'
import type {ResultCardProps} from './ResultCardProps'
import {useIsFocusedCard} from './useIsFocusedCard'
import {useOpenCard} from './useOpenCard'
import {useVerifiedListingIntroduction} from './useVerifiedListingIntroduction'

/** What the newer cards have in common: what they draw, and what becomes of a press. */
export function useListingCard(props: ResultCardProps) {
  const {item, viewModel} = props
  const card = useCardConfig(item)
  const {open, ...pictures} = useOpenCard(props, card.mediaCarousel.medias)
  return {
    ...pictures,
    listingCardV2Data: card,
    agentBannerProps: card.header,
    verifiedListingIntroduction: useVerifiedListingIntroduction(props),
    isFocusedCard: useIsFocusedCard(viewModel, item.id),
    handleItemPress: () => open(),
  }
}

/** What a card draws of a home. */
export function useCardConfig(item: ListingRecord) {
  const {t, currentLocale} = useLocale()
  const lines = useStationLines()
  return useMemo(() => srpCardConfigResolver(item, item.agent?.rating, t, currentLocale, lines), [item, t, currentLocale, lines])
}

/** The stations may come after the first homes. Cards follow nothing else by themselves: all would be drawn again with every page of results. */
function useStationLines() {
  const {mrtDataService} = useStore(listingMembers)
  const subscribe = useCallback((hear: () => void) => reaction(() => mrtDataService.data, hear), [mrtDataService])
  return useSyncExternalStore(subscribe, () => mrtDataService.data)
}
