/*
 * Draws one listing as a fixed-width card: picture, price, title, and a last text of sizes and
 * property type. The whole card is a single link that opens the listing, with `source` passed to
 * the hook that does so. Facts that are missing are dropped before joining, so they leave no stray
 * separators.
 */
import {Text} from 'react-native'
import {PlatformPressable} from '@/design-system/internal/PlatformPressable'
import {themedStyles} from '@/design-system/theme/themedStyles'
import type {Source} from '@kvt/analytics/vocabulary'
import {formatPrices} from '@kvt/base/price'
import {SmallPicture} from '@kvt/listings/card/SmallPicture'
import type {Listing} from '@kvt/listings/Listing'
import {builtUpOf, propertyTypeOf, roomsInWordsOf, titleOf} from '@kvt/listings/listingFacts'
import {useOpenListing} from '@kvt/listings/useOpenListing'

/** A home in a `CardRow`; `source` tells events of it. */
export function ListingTile({listing, source}: {listing: Listing; source: Source}) {
  const styles = useStyles()
  const open = useOpenListing(source)
  // With two room texts and no built-up size this gives "a · b". With nothing known it is an empty
  // string, which the second `filter(Boolean)` below removes, so the property type doesn't start
  // after a blank line.
  const sizes = [...roomsInWordsOf(listing), builtUpOf(listing)].filter(Boolean).join(' · ')
  return (
    <PlatformPressable role="link" style={styles.card} onPress={() => open(listing)}>
      <SmallPicture listing={listing} style={styles.picture} />
      <Text numberOfLines={2} style={styles.price}>
        {formatPrices(listing.prices ?? [], {separator: ' | ', ignoresPriceSymbol: true})}
      </Text>
      <Text numberOfLines={1} style={styles.title}>
        {titleOf(listing)}
      </Text>
      <Text numberOfLines={4} style={styles.minor}>
        {[sizes, propertyTypeOf(listing)].filter(Boolean).join('\n')}
      </Text>
    </PlatformPressable>
  )
}

/**
 * The width is fixed because the row scrolls sideways and gives a card no width to fill. Line
 * limits bound the height: two lines for prices, one for the title, four for the rest.
 */
const useStyles = themedStyles(({color, typography, spacing, borderRadius}) => ({
  card: {width: 184},
  picture: {height: 124, marginBottom: spacing('x2'), borderRadius: borderRadius('small-medium')},
  price: {...typography('label/m'), color: color('text/active/primary')},
  title: {...typography('body/s'), color: color('text/active/primary')},
  minor: {...typography('body/xs'), color: color('text/active/secondary')},
}))
