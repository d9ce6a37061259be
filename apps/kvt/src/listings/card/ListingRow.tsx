import {memo} from 'react'
import {Text, View} from 'react-native'
import {PlatformPressable} from '@/design-system/internal/PlatformPressable'
import {useHasLargeText} from '@/design-system/text/useHasLargeText'
import {themedStyles} from '@/design-system/theme/themedStyles'
import type {Source} from '@kvt/analytics/vocabulary'
import {formatPrices} from '@kvt/base/price'
import {textsFrom} from '@kvt/base/texts'
import {ListingBookmarkButton} from '../bookmarks/ListingBookmarkButton'
import type {Listing} from '../Listing'
import {builtUpOf, featuresOf, landAreaOf, pricePerSizeOf, propertyTypeOf} from '../listingFacts'
import {useOpenListing} from '../useOpenListing'
import {SmallPicture} from './SmallPicture'

const t = textsFrom({lister: 'Listed by {{name}}'})

/** Roughly, for lists that haven't drawn it yet. */
export const ROW_HEIGHT = 140

interface ListingRowProps {
  listing: Listing
  source: Source
  /** What events of its star call the list, where that is another name. */
  starSource?: Source
  /** What events tell of the list that it stands in. */
  around?: object
  /** Says more, where somebody sees the home for the first time. */
  isDetailed?: boolean
  onListingUnbookmarked?: (listing: Listing) => void
}

/** A home in a list of those that somebody knows already. */
export const ListingRow = memo(function ListingRow(props: ListingRowProps) {
  const {listing, source, starSource = source, around, isDetailed = false, onListingUnbookmarked} = props
  const styles = useStyles()
  const hasLargeText = useHasLargeText(300)
  // A project's own page knows its address only.
  const locality = listing.address?.locality || listing.address?.formattedAddress
  const openListing = useOpenListing(source, around)
  const [perSize, lister] = isDetailed ? [pricePerSizeOf(listing), listing.listers?.[0]?.name] : []
  const sizes = isDetailed
    ? [builtUpOf(listing), landAreaOf(listing), listing.attributes?.furnishing]
    : [builtUpOf(listing) || landAreaOf(listing)]
  return (
    <View style={styles.row}>
      <PlatformPressable role="link" style={styles.link} onPress={() => openListing(listing)}>
        <SmallPicture listing={listing} style={[styles.picture, hasLargeText && styles.narrow]} />
        <View style={styles.facts}>
          <Text numberOfLines={2} style={styles.price}>
            {formatPrices(listing.prices ?? [], {separator: ' | ', ignoresPriceSymbol: true})}
          </Text>
          {perSize ? <Text style={styles.minor}>{perSize}</Text> : null}
          <Text numberOfLines={2} style={styles.title}>
            {listing.locationTitle ?? listing.title}
          </Text>
          {locality ? (
            // Of those viewed last it is the whole address, which ends with the town.
            <Text numberOfLines={2} style={styles.minor}>
              {locality}
            </Text>
          ) : null}
          <Text numberOfLines={2} style={styles.minor}>
            {propertyTypeOf(listing)}
          </Text>
          <View style={styles.sizes}>
            {[...featuresOf(listing).map(({name}) => name), ...sizes].map(fact =>
              fact ? (
                <Text key={fact} style={styles.minor}>
                  {fact}
                </Text>
              ) : null,
            )}
          </View>
          {lister ? (
            <Text numberOfLines={2} style={styles.minor}>
              {t('lister', {name: lister})}
            </Text>
          ) : null}
        </View>
      </PlatformPressable>
      <ListingBookmarkButton listing={listing} source={starSource} onListingUnbookmarked={onListingUnbookmarked} />
    </View>
  )
})

const useStyles = themedStyles(({color, typography, spacing}) => ({
  row: {flexDirection: 'row', paddingVertical: spacing('x3'), paddingLeft: spacing('x4'), paddingRight: spacing('x2')},
  link: {flex: 1, flexDirection: 'row', gap: spacing('x3')},
  picture: {width: 120, height: 100},
  // Prices in millions stay in one line.
  narrow: {width: 84},
  facts: {flex: 1, gap: 2},
  sizes: {flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing('x2')},
  price: {...typography('label/m'), color: color('text/active/primary')},
  title: {...typography('label/s'), color: color('text/active/primary')},
  minor: {...typography('body/xs'), color: color('text/active/secondary')},
}))
