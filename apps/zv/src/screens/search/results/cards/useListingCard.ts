import {useMemo} from 'react'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {listingMembers} from '@zv/listings/listingMembers'
import {srpCardConfigResolver} from './cardConfig'
import type {ResultCardProps} from './ResultCardProps'
import {useIsFocusedCard} from './useIsFocusedCard'
import {useOpenCard} from './useOpenCard'
import {useVerifiedListingIntroduction} from './useVerifiedListingIntroduction'

/** What the newer cards have in common: what they draw, and what becomes of a press. */
export function useListingCard(props: ResultCardProps) {
  const {item, viewModel} = props
  const {t, currentLocale} = useLocale()
  const {data: lines} = useStore(listingMembers).mrtDataService
  const card = useMemo(() => srpCardConfigResolver(item, item.agent?.rating, t, currentLocale, lines), [item, t, currentLocale, lines])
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
