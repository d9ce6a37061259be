/*
 * Shows a kept listing with the pieces that the search results use: agent banner, gallery, overlay
 * and details. The listing is first turned into a card configuration, whose parts are then handed
 * to those pieces. The index of the active picture is shared between the gallery, which changes
 * it, and the hook that opens the card. Being edited or no longer on offer veils the pictures and
 * hides the contact button. savedRows holds what a list needs to know about such rows.
 */
import type {ReactNode} from 'react'
import {View} from 'react-native'
import type {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {injectGroupId} from '@/core/automation/injectViewId'
import {StatusCode} from '@/core/market-data/codes'
import {PressArea} from '@/design-system/internal/PressArea'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {hasProfile} from '@zv/actions/agents/hasProfile'
import {useListerProfile} from '@zv/actions/agents/useListerProfile'
import type {ContactSheetRef} from '@zv/actions/contact/contactSheet'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {CardImageOverlay} from '../search/results/cards/CardImageOverlay'
import {ListingDetails} from '../search/results/cards/ListingDetails'
import {SrpAgentBanner} from '../search/results/cards/SrpAgentBanner'
import {useCardStyles} from '../search/results/cards/useCardStyles'
import {useCardConfig} from '../search/results/cards/useListingCard'
import {useOpenCard} from '../search/results/cards/useOpenCard'
import {Gallery} from '../search/results/gallery/Gallery'
import type {OpenedCard} from '../search/results/openListing'
import {SavedListingsToCome} from './SavedListingsToCome'

interface SavedListingCardProps {
  listing: ListingRecord
  currentPage: AnalyticOrigin
  id?: string
  nameId?: string
  pictureId?: string
  /**
   * Veils the pictures, hides the contact button and takes the press away from the agent banner.
   * Pressing the card itself still reaches onPress.
   */
  isEdited?: boolean
  /**
   * Gets the card as useOpenCard describes it, not the press event.
   */
  onPress: (card: OpenedCard) => void
  /** Without it nobody is to be contacted. */
  contactSheetRef?: ContactSheetRef
  /** Lies over the top of the picture. */
  corner?: ReactNode
  /** Stands below the facts. */
  children?: ReactNode
}

/** What a list of these cards tells about its rows. The height is a rough one. */
export const savedRows = {keyOf: ({id}: ListingRecord) => String(id), rowHeight: 560, loading: <SavedListingsToCome />}

/** A home in the lists that the user keeps, as the results show it. */
export function SavedListingCard({
  listing,
  currentPage,
  id,
  nameId,
  pictureId,
  isEdited = false,
  onPress,
  contactSheetRef,
  corner,
  children,
}: SavedListingCardProps) {
  const {t} = useLocale()
  const styles = useStyles()
  const cardStyles = useCardStyles()
  const {appState} = useStore()
  // May be missing, which is why it is tested before the banner gets a press handler.
  const openProfile = useListerProfile(currentPage)
  const {header, mediaCarousel, badge, details} = useCardConfig(listing)
  // The gallery reads and sets the index kept here, and the press area and the details both call
  // open. They wrap it in a function of their own so that the press event isn't passed on as an
  // argument.
  const {activeImageIndex, setActiveImageIndex, open} = useOpenCard({item: listing, onItemPress: onPress}, mediaCarousel.medias)
  // No status means still available: undefined gives false, Act gives false, and another status
  // gives true.
  const isGone = listing.statusCode !== undefined && listing.statusCode !== StatusCode.Act
  // A colour from the header takes the place of the usual body style on the whole frame, so it
  // also lies behind the children. Whoever puts text there has to choose a colour that can be read
  // on it.
  const {backgroundColor} = header
  // The banner and the children are outside the press area and don't open the card, whereas the
  // corner lies within it. The banner can be pressed only if there is a profile opener, the card
  // isn't being edited and the lister has a profile. The overlay is told that the home is not
  // viewed, whatever the listing says.
  return (
    <View
      style={[cardStyles.frame, cardStyles.inList, styles.card, backgroundColor ? {backgroundColor} : cardStyles.body]}
      {...injectGroupId(id)}
    >
      <SrpAgentBanner
        {...header}
        onPress={openProfile && !isEdited && hasProfile(listing, appState) ? () => openProfile(listing) : undefined}
      />
      <PressArea style={cardStyles.press} onPress={() => open()}>
        <View style={cardStyles.pictures} {...injectGroupId(pictureId)}>
          <Gallery {...mediaCarousel} coverImageUrl={listing.coverImageUrl} index={activeImageIndex} onIndexChange={setActiveImageIndex} />
          {isEdited || isGone ? <View style={styles.veil} /> : null}
          <CardImageOverlay listing={{isViewed: false}} listingLabel={badge}>
            {corner}
          </CardImageOverlay>
        </View>
        {isGone ? (
          <Text typography="label/s" color="text/error/primary" style={styles.gone}>
            {t('listing_not_available')}
          </Text>
        ) : null}
        <ListingDetails
          listing={listing}
          details={details.listingDetails}
          isContactAgentHidden={isEdited || isGone || !details.contactCTA}
          contactSheetRef={contactSheetRef}
          currentPage={currentPage}
          titleId={nameId}
          onPress={() => open()}
        />
      </PressArea>
      {children}
    </View>
  )
}

/**
 * The veil covers the pictures but lets touches through, so the gallery can still be swiped
 * beneath it. The notice has a background of its own because the frame may have the header's
 * colour.
 */
const useStyles = themedStyles(({color, spacing}) => ({
  card: {marginVertical: spacing('x2')},
  gone: {paddingHorizontal: spacing('x4'), paddingTop: spacing('x3'), backgroundColor: color('fill/neutral/secondary')},
  veil: {position: 'absolute', inset: 0, pointerEvents: 'none', backgroundColor: 'rgba(255, 255, 255, 0.5)'},
}))
