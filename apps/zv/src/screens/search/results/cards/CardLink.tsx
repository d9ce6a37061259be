/*
 * Joins a card's pictures, the overlay on them and the written details into one pressable area
 * that opens the listing. The badge from the card's data goes to the overlay and the texts go to
 * the details, while the handlers come from the hook's result.
 */
import type {ReactNode} from 'react'
import {View} from 'react-native'
import {injectGroupId} from '@/core/automation/injectViewId'
import {PressArea} from '@/design-system/internal/PressArea'
import {CardImageOverlay} from './CardImageOverlay'
import {ListingDetails, type ListingDetailsProps} from './ListingDetails'
import type {ResultCardProps} from './ResultCardProps'
import {useCardStyles} from './useCardStyles'
import type {useListingCard} from './useListingCard'

interface CardLinkProps extends Pick<ListingDetailsProps, 'isContactAgentHidden' | 'noHeadline'> {
  /**
   * Kept whole rather than spread, because the same object also serves as the overlay's actions.
   */
  props: ResultCardProps
  card: ReturnType<typeof useListingCard>
  /** The id of the label on the pictures. */
  labelId?: string
  /** The pictures. */
  children: ReactNode
}

/** The part of a newer card that opens its listing. */
export function CardLink({props, card, labelId, children, ...details}: CardLinkProps) {
  const {item, viewModel, listingTestIds} = props
  // The rest of the component's props is already called details, so the card's own are renamed to
  // texts.
  const {badge, details: texts} = card.listingCardV2Data
  const styles = useCardStyles()
  // The same handler goes to the area and to the details, where the price is a link of its own.
  // The inner link takes a press on the price, so it has to open the listing itself.
  return (
    <PressArea
      android_ripple={{borderless: true, foreground: true}}
      style={styles.press}
      onPress={card.handleItemPress}
      {...injectGroupId(listingTestIds?.listingCardCta)}
    >
      <View style={styles.pictures}>
        {children}
        <CardImageOverlay listing={item} listingLabel={badge} id={labelId} actions={props} />
      </View>
      <ListingDetails
        {...details}
        listing={item}
        details={texts.listingDetails}
        onPress={card.handleItemPress}
        isWalkingDistanceAvailable={viewModel.isWalkingDistanceAvailable}
        toggleVerifiedListingModal={props.toggleVerifiedListingModal}
        {...card.verifiedListingIntroduction}
        contactSheetRef={props.contactSheetRef}
        searchId={viewModel.searchId}
        location={props.location}
        currentPage={props.currentPage}
        originPage={props.originPage}
      />
    </PressArea>
  )
}
