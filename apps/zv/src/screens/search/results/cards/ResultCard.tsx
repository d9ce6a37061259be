/*
 * Draws a result as a frame with an optional lister header, the pictures, an optional paid tag and
 * the facts. The header lies outside the press area that opens the listing; the card, its title
 * and its unit types share one `open` from useOpenCard. That hook also holds the index of the
 * picture shown, which the big picture and the photo stack both set. The memo compares records by
 * identity: a changed record must arrive as a new object, and a change of another prop alone isn't
 * drawn.
 */
import {memo} from 'react'
import {View} from 'react-native'
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {injectGroupId} from '@/core/automation/injectViewId'
import {PressArea} from '@/design-system/internal/PressArea'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {useDeveloperLead} from '@zv/actions/contact/useDeveloperLead'
import {getListingProducts} from '@zv/analytics/mapping/getListingProducts'
import {useStore} from '@zv/base/hooks/useStore'
import {ListingCardInfo} from '@zv/listing-card/info/ListingCardInfo'
import {ListingLabel} from '@zv/listing-card/labels/ListingLabel'
import {PromotedTag} from '@zv/listing-card/labels/PromotedTag'
import {DeveloperChatButton} from '@zv/listing-card/lister/DeveloperChatButton'
import {DSLContactButton} from '@zv/listing-card/lister/DSLContactButton'
import {ListingHeader} from '@zv/listing-card/lister/ListingHeader'
import {ListingImage} from '@zv/listing-card/pictures/ListingImage'
import {CardImageOverlay} from './CardImageOverlay'
import {CardPhotoStack} from './CardPhotoStack'
import {HiddenResult} from './HiddenResult'
import type {ResultCardProps} from './ResultCardProps'
import {isSameItem} from './SRPCardV2'
import {useCardStyles} from './useCardStyles'
import {useOpenCard} from './useOpenCard'
import {useVerifiedListingIntroduction} from './useVerifiedListingIntroduction'

/** The card of a developer's project, and of every result where the newer cards are switched off. */
export const ResultCard = memo(function ResultCard(props: ResultCardProps) {
  const {item, id, containerId, listingTestIds, viewModel, onAgentPress, contactSheetRef, hasPriceCarousel} = props
  const {location = 'ListingCard', currentPage = AnalyticOrigin.ListingSearch, originPage} = props
  const styles = useStyles()
  const cardStyles = useCardStyles()
  // Projects get the pile of pictures while the V3 switch is on. The counter on the big picture
  // then goes, as isCounterVisible is the opposite of this.
  const hasPhotoStack = useStore().appState.isListingCardV3Enabled && Boolean(item.isDeveloperProject)
  const hasAdProducts = Boolean(getListingProducts(item))
  // A project gets no header even with ad products. For other records the header also needs
  // contactSheetRef; without that, ListingCardInfo is given showAdContent instead.
  const hasHeader = hasAdProducts && !item.isDeveloperProject
  // Spread into the header, both developer buttons and the reported lead, so that they name the
  // same search and page.
  const origin = {searchId: viewModel.searchId, location, currentPage, originPage}
  // Read after the default above: a card without currentPage counts as ListingSearch, so this is
  // false.
  const isNewLaunch = currentPage === AnalyticOrigin.NewLaunches
  const reportLead = useDeveloperLead()
  const {activeImageIndex, setActiveImageIndex, open} = useOpenCard(props)
  const introduction = useVerifiedListingIntroduction(props)
  // Returns after the last hook: returning sooner would change the hook count when a shown record
  // becomes hidden.
  if (item.isHidden) return <HiddenResult {...props} />

  // A flag label needs a flagType and no promotion; a promoted record shows the tag under the
  // pictures instead, and a promoted project also gets the contact buttons. listId as key gives
  // the picture component fresh state when the card is reused for another record. `open` is
  // wrapped for the card and title presses, which keeps the press event out of its arguments, but
  // goes unwrapped to onUnitTypePress, so that it gets what is passed there.
  return (
    <View style={[cardStyles.frame, cardStyles.inList]} {...injectGroupId(containerId)}>
      {contactSheetRef && hasHeader ? (
        <ListingHeader {...origin} {...{contactSheetRef, listingTestIds, onAgentPress}} listing={item} />
      ) : null}
      <PressArea
        android_ripple={{borderless: true, foreground: true}}
        style={cardStyles.press}
        onPress={() => open()}
        {...injectGroupId(listingTestIds?.listingCardCta)}
      >
        <View style={contactSheetRef && hasHeader ? undefined : cardStyles.pictures}>
          <ListingImage
            key={item.listId}
            id={{...listingTestIds, image: id}}
            listing={item}
            isCarouselVisible={hasAdProducts}
            hasListingHeader={Boolean(contactSheetRef) && hasHeader}
            isIndicatorsVisible={false}
            isCounterVisible={!hasPhotoStack}
            counterType="absolute"
            isNewCounter
            index={activeImageIndex}
            onIndexChange={setActiveImageIndex}
          />
          <CardImageOverlay listing={item} actions={props} isBesidePile={hasPhotoStack} />
          {hasPhotoStack ? <CardPhotoStack listing={item} currentPage={currentPage} onShow={setActiveImageIndex} /> : null}
          {item.flagType && !item.isPromoted ? (
            <ListingLabel type={item.flagType} id={listingTestIds?.listingType} style={styles.flag} />
          ) : null}
        </View>
        {item.isPromoted ? (
          <PromotedTag
            id={{tag: listingTestIds?.promotedTag, lister: listingTestIds?.promotedTagLister}}
            explainerLabel={viewModel.isPromoteExplainerLabelSupported ? item.explainerLabel : undefined}
          />
        ) : null}
        <View style={styles.text}>
          <ListingCardInfo
            id={id}
            listing={item}
            headerTestIds={{titleId: listingTestIds?.listingCardHeaderTitle}}
            listingTestIds={listingTestIds}
            verifiedBadgeProps={{showVerifiedBadge: Boolean(item.isVerified), toggleModal: props.toggleVerifiedListingModal}}
            {...introduction}
            isWalkingDistanceAvailable={viewModel.isWalkingDistanceAvailable}
            showUnitTypes={item.isDeveloperProject}
            hasPriceCarousel={hasPriceCarousel}
            onTitlePress={() => open()}
            onUnitTypePress={open}
            showListerContent
            showAdContent={!contactSheetRef}
            onAgentPress={onAgentPress}
          />
          {item.isDeveloperProject && item.isPromoted ? (
            <View style={styles.developer}>
              <DSLContactButton
                {...origin}
                listing={item}
                isNewLaunch={isNewLaunch}
                style={styles.contact}
                onPress={() => reportLead({...origin, listing: item, isNewLaunch})}
              />
              <DeveloperChatButton {...origin} listing={item} />
            </View>
          ) : null}
        </View>
      </PressArea>
    </View>
  )
}, isSameItem)

/**
 * The flag lies over the pictures, out of the layout. The contact button takes the width that the
 * chat button leaves.
 */
const useStyles = themedStyles(({spacing}) => ({
  flag: {position: 'absolute', top: spacing('x4'), left: spacing('x4')},
  developer: {flexDirection: 'row', alignItems: 'center', gap: spacing('x2')},
  contact: {flex: 1},
  text: {gap: spacing('x3'), paddingHorizontal: spacing('x4'), paddingTop: spacing('x3'), paddingBottom: spacing('x4')},
}))
