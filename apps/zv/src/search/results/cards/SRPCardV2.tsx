/*
 * Puts an ordinary search result together: agent banner, pictures with their overlay, and details.
 * `useListingCard` turns the props into what is drawn and into the handlers, and this component
 * hands both on to the parts. A press on the pictures or details opens the listing, while the
 * banner lies outside that touch area and has a handler of its own. The card is memoized on its
 * item alone.
 */
import {memo} from 'react'
import {View} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {Touchable} from '../../../kit/base/touchable/Touchable'
import {Gallery} from '../gallery/Gallery'
import {CardImageOverlay} from './CardImageOverlay'
import {getTestIds} from './getTestIds'
import {HiddenResult} from './HiddenResult'
import {ListingDetails} from './ListingDetails'
import type {ResultCardProps} from './ResultCardProps'
import {SrpAgentBanner} from './SrpAgentBanner'
import {useCardStyles} from './useCardStyles'
import {useListingCard} from './useListingCard'

/** The card of an ordinary result. */
export const SRPCardV2 = memo(function SRPCardV2(props: ResultCardProps) {
  const {item, id, containerId, listingTestIds, viewModel, onAgentPress} = props
  // Hooks have to run in the same order on each render, so they come before the two early returns.
  // An item can become hidden while its card is mounted.
  const card = useListingCard(props)
  const styles = useCardStyles()
  if (item.shouldNotShowOnUi) return null
  // The placeholder gets the card's handlers and state on top of the props; where names are equal,
  // the card's value wins.
  if (item.isHidden) return <HiddenResult {...props} {...card} />

  const {badge, mediaCarousel, details} = card.listingCardV2Data
  const {backgroundColor} = card.agentBannerProps
  const {listingBannerTestIds, listingImageTestIds} = getTestIds(listingTestIds, id)
  // A background colour from the banner replaces the body style instead of lying over it. The
  // gallery is keyed by `listId`, so its inner state starts anew when this card is given another
  // listing. Without `onAgentPress` the banner gets no handler at all.
  return (
    <View style={[styles.frame, styles.inList, backgroundColor ? {backgroundColor} : styles.body]} {...injectViewId(containerId)}>
      <SrpAgentBanner {...card.agentBannerProps} id={listingBannerTestIds} onPress={onAgentPress && (() => onAgentPress(item))} />
      <Touchable
        id={listingTestIds?.listingCardCta}
        accessibilityRole="link"
        activeOpacity={1}
        style={styles.press}
        onPress={card.handleItemPress}
      >
        <View style={styles.pictures}>
          <Gallery
            key={item.listId}
            {...mediaCarousel}
            coverImageUrl={item.coverImageUrl}
            index={card.activeImageIndex}
            onIndexChange={card.setActiveImageIndex}
            isFocusedCard={card.isFocusedCard}
            id={listingImageTestIds.videoOverlay}
          />
          <CardImageOverlay
            listing={item}
            listingLabel={badge}
            id={listingTestIds?.listingType}
            handleHideListing={card.handleHideListing}
            handleShortlistListing={card.handleSaveListing}
          />
        </View>
        <ListingDetails
          listing={item}
          details={details.listingDetails}
          isWalkingDistanceAvailable={viewModel.isWalkingDistanceAvailable}
          toggleVerifiedListingModal={props.toggleVerifiedListingModal}
          isContactAgentHidden={!details.contactCTA}
          contactSheetRef={props.contactSheetRef}
          searchId={viewModel.searchId}
          currentPage={props.currentPage}
          originPage={props.originPage}
        />
      </Touchable>
    </View>
  )
}, isSameItem)

/**
 * New handlers or another view model alone don't draw the card again, which keeps rows still while
 * the list renders. The price is that a change to a listing has to arrive as a new object: one
 * altered in place counts as the same. As a hoisted declaration it can be used by `memo` above.
 */
export function isSameItem(before: ResultCardProps, after: ResultCardProps) {
  return before.item === after.item
}
