import {useEffect} from 'react'
import {Text} from 'react-native'
import type {SectionProps} from '@/core/sections/SectionProps'
import {PlatformPressable} from '@/design-system/internal/PlatformPressable'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {logEvent} from '@kvt/analytics/logEvent'
import {formatPrices} from '@kvt/base/price'
import {SmallPicture} from '@kvt/listings/card/SmallPicture'
import type {Listing} from '@kvt/listings/Listing'
import {builtUpOf, roomsInWordsOf, titleOf} from '@kvt/listings/listingFacts'
import {useOpenListing} from '@kvt/listings/useOpenListing'
import {useViewedListings} from '@kvt/listings/useViewedListings'
import {usePush} from '@kvt/navigation/usePush'
import {CardRow, Section} from '../Section'
import {t} from '../texts'

/** The homes that somebody has looked at, the last one first. */
export function LocallyStoredViewedListing({onSettled}: SectionProps) {
  const listings = useViewedListings()
  const openViewed = usePush('ViewedListings')
  const isThere = listings.length > 0
  useEffect(onSettled, [onSettled])
  useEffect(() => {
    if (isThere) logEvent('view_item_list', {category: 'listingInteractions', action: 'impression', source: 'home'})
  }, [isThere])
  if (!isThere) return null

  function handleOnPressMore() {
    const told = {action: 'viewMore', label: 'recently_viewed', target: 'recentlyViewed'} as const
    logEvent('view_more', {category: 'searchInteractions', source: 'home', ...told})
    openViewed()
  }
  return (
    <Section title={t('recently_viewed')} onShowAll={handleOnPressMore}>
      <CardRow>
        {listings.map(listing => (
          <RecentlyViewedListing key={listing.id} listing={listing} />
        ))}
      </CardRow>
    </Section>
  )
}

function RecentlyViewedListing({listing}: {listing: Listing}) {
  const styles = useStyles()
  const open = useOpenListing('home')
  const facts = [roomsInWordsOf(listing)[0], builtUpOf(listing), listing.propertyType].filter(Boolean)
  return (
    <PlatformPressable role="link" style={styles.card} onPress={() => open(listing)}>
      <SmallPicture listing={listing} style={styles.picture} />
      <Text numberOfLines={2} style={styles.price}>
        {formatPrices(listing.prices ?? [], {separator: ' | ', ignoresPriceSymbol: true})}
      </Text>
      <Text numberOfLines={1} style={styles.title}>
        {titleOf(listing)}
      </Text>
      <Text numberOfLines={2} style={styles.minor}>
        {facts.join(' · ')}
      </Text>
    </PlatformPressable>
  )
}

const useStyles = themedStyles(({color, typography, spacing, borderRadius}) => ({
  card: {width: 184},
  picture: {height: 124, marginBottom: spacing('x2'), borderRadius: borderRadius('small-medium')},
  price: {...typography('label/m'), color: color('text/active/primary')},
  title: {...typography('body/s'), color: color('text/active/primary')},
  minor: {...typography('body/xs'), color: color('text/active/secondary')},
}))
