/*
 * Draws an ordinary result in two layers that are redrawn apart. The outer card works out the
 * lister strip from the record; Home holds the link with the gallery. When just the rating
 * changes, the record is a new object, so the strip is drawn again while Home finds itself
 * unchanged and stays.
 */
import {memo} from 'react'
import {View} from 'react-native'
import {injectGroupId} from '@/core/automation/injectViewId'
import {Gallery} from '../gallery/Gallery'
import {bannerOf} from './cardConfig'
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
  const styles = useCardStyles()
  if (item.isHidden) return <HiddenResult {...props} />

  // Taken straight from the record and its rating; useListingCard is called in Home, where a new
  // rating alone causes no redraw.
  const banner = bannerOf(item, item.agent?.rating)
  const {backgroundColor} = banner
  // A banner colour fills the whole frame, not the strip alone; without one the frame takes the
  // body style.
  return (
    <View style={[styles.frame, styles.inList, backgroundColor ? {backgroundColor} : styles.body]} {...injectGroupId(containerId)}>
      <SrpAgentBanner
        {...banner}
        id={getTestIds(listingTestIds, id).listingBannerTestIds}
        onPress={onAgentPress && (() => onAgentPress(item))}
      />
      <Home {...props} />
    </View>
  )
}, isSameItem)

/** All but the strip that tells of the lister. */
const Home = memo(function Home(props: ResultCardProps) {
  const {item, id, listingTestIds} = props
  const card = useListingCard(props)
  const {mediaCarousel, details} = card.listingCardV2Data
  return (
    <CardLink props={props} card={card} labelId={listingTestIds?.listingType} isContactAgentHidden={!details.contactCTA}>
      <Gallery
        key={item.listId}
        {...mediaCarousel}
        coverImageUrl={item.coverImageUrl}
        index={card.activeImageIndex}
        onIndexChange={card.setActiveImageIndex}
        isFocusedCard={card.isFocusedCard}
        ids={getTestIds(listingTestIds, id).listingImageTestIds}
      />
    </CardLink>
  )
}, isSameHome)

/**
 * Must stay a hoisted function, like isSameHome: the memo calls above read both while the module
 * loads, when a const here would have no value yet.
 */
export function isSameItem(before: ResultCardProps, after: ResultCardProps) {
  return before.item === after.item
}

/** How people rate the lister comes after the homes: their pictures and facts aren't drawn again for it. */
export function isSameHome(before: ResultCardProps, after: ResultCardProps) {
  // JSON leaves out undefined fields, so ratings 4.5 and 4.8 give equal texts, and a missing agent
  // equals an empty one. Key order counts: the same facts in another order are a change.
  const unrated = ({item: {agent, ...home}}: ResultCardProps) => JSON.stringify({...home, agent: {...agent, rating: undefined}})
  // Identity is tried first, which spares writing both records out as text.
  return isSameItem(before, after) || unrated(before) === unrated(after)
}
