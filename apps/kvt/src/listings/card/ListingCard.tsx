import {memo, type ReactNode} from 'react'
import {View} from 'react-native'
import {PlatformPressable} from '@/design-system/internal/PlatformPressable'
import {PressArea} from '@/design-system/internal/PressArea'
import {themedStyles} from '@/design-system/theme/themedStyles'
import type {Source} from '@kvt/analytics/vocabulary'
import {ListingBookmarkButton} from '../bookmarks/ListingBookmarkButton'
import type {Listing} from '../Listing'
import {isNew} from '../listingFacts'
import {useOpenListing, useShowListing} from '../useOpenListing'
import {Branding} from './Branding'
import {showsSRPLead} from './brandOf'
import {CardPictures} from './CardPictures'
import {CardSummary} from './CardSummary'
import {LeadCaptureSRP} from './LeadCaptureSRP'

/** Roughly, for lists that haven't drawn it yet. */
export const CARD_HEIGHT = 420

/** These lists say of every project whose it is. */
const brandingHeights: Partial<Record<Source, number>> = {greatDeals: 45, orbix: 36}

interface ListingCardProps {
  listing: Listing
  /** The list that it stands in, as events call it. */
  source: Source
  /** What of the places that were searched for is near. */
  near?: string
  /** What is special about it in this list. */
  children?: ReactNode
}

/** A home as every list of the app shows it. */
export const ListingCard = memo(function ListingCard({listing, source, near, children}: ListingCardProps) {
  const styles = useStyles()
  const openListing = useOpenListing(source)
  const show = useShowListing()
  const open = () => openListing(listing)
  const hasLead = source === 'srp' && showsSRPLead(listing)
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <Branding listing={listing} height={brandingHeights[source]} onPress={open} />
        <PressArea onPress={open}>
          <CardPictures listing={listing} onPlay={isNew(listing) ? player => show(listing, player) : undefined} />
        </PressArea>
      </View>
      <View style={styles.below}>
        <PlatformPressable role="link" onPress={open} style={styles.summary}>
          <CardSummary listing={listing} near={near} />
        </PlatformPressable>
        <ListingBookmarkButton listing={listing} source={source} />
      </View>
      {children}
      {hasLead && <LeadCaptureSRP listing={listing} />}
    </View>
  )
})

const useStyles = themedStyles(({spacing, borderRadius}) => ({
  card: {gap: spacing('x3'), paddingHorizontal: spacing('x4'), paddingBottom: spacing('x8')},
  below: {flexDirection: 'row'},
  summary: {flex: 1},
  top: {overflow: 'hidden', borderRadius: borderRadius('medium')},
}))
