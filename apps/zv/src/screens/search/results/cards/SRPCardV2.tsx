import {memo} from 'react'
import {View} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {Gallery} from '../gallery/Gallery'
import {CardLink} from './CardLink'
import {getTestIds} from './getTestIds'
import {HiddenResult} from './HiddenResult'
import type {ResultCardProps} from './ResultCardProps'
import {SrpAgentBanner} from './SrpAgentBanner'
import {useCardStyles} from './useCardStyles'
import {useListingCard} from './useListingCard'

/** The card of an ordinary result. */
export const SRPCardV2 = memo(function SRPCardV2(props: ResultCardProps) {
  const {item, id, containerId, listingTestIds, onAgentPress} = props
  const card = useListingCard(props)
  const styles = useCardStyles()
  if (item.isHidden) return <HiddenResult {...props} />

  const {mediaCarousel, details} = card.listingCardV2Data
  const {backgroundColor} = card.agentBannerProps
  const {listingBannerTestIds, listingImageTestIds} = getTestIds(listingTestIds, id)
  return (
    <View style={[styles.frame, styles.inList, backgroundColor ? {backgroundColor} : styles.body]} {...injectViewId(containerId)}>
      <SrpAgentBanner {...card.agentBannerProps} id={listingBannerTestIds} onPress={onAgentPress && (() => onAgentPress(item))} />
      <CardLink props={props} card={card} labelId={listingTestIds?.listingType} isContactAgentHidden={!details.contactCTA}>
        <Gallery
          key={item.listId}
          {...mediaCarousel}
          coverImageUrl={item.coverImageUrl}
          index={card.activeImageIndex}
          onIndexChange={card.setActiveImageIndex}
          isFocusedCard={card.isFocusedCard}
          ids={listingImageTestIds}
        />
      </CardLink>
    </View>
  )
}, isSameItem)

export function isSameItem(before: ResultCardProps, after: ResultCardProps) {
  return before.item === after.item
}
