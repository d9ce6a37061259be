/*
 * Frames a listing's page: a header above a scroll view with the carousel and the caller's
 * sections, and an optional foot below. Two measures steer the header: its own height, reported on
 * layout, and the scroll offset, which tells whether it still lies over the pictures. Showing a
 * listing also publishes it as recently viewed, and sharing is logged with the page's source.
 */
import {useEffect, useState, type ReactNode} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {backportRecentListingSyncSubject} from '@/core/change-streams/changeStreams'
import {clearOfHeader} from '@/core/navigation/barSizes'
import {PageHeader} from '@/core/navigation/PageHeader'
import {useVandra} from '@/design-system/theme/useVandra'
import {logEvent} from '@kvt/analytics/logEvent'
import {groundOf} from '@kvt/base/isDarkColor'
import {formatPrices} from '@kvt/base/price'
import {ShareButton} from '@kvt/kit/ShareButton'
import {PageStar} from '../bookmarks/PageStar'
import type {Listing} from '../Listing'
import {titleOf} from '../listingFacts'
import {listingParameters} from '../listingParameters'
import type {PageSource} from '../pageSource'
import {DetailedCarousel} from './DetailedCarousel'
import {usePictureHeight} from './usePictureHeight'

/**
 * The foot is laid out after the scroll view and not inside it. With a foot the scroll content
 * leaves out the bottom inset; without one the content adds the inset itself, so that its end
 * clears the edge of the screen.
 */
interface ListingPageProps {
  listing: Listing
  /** The page, as events call it. */
  source: PageSource
  /** The brand's, for the header. */
  color?: string | null
  /** Stays at hand while the page scrolls. */
  foot?: ReactNode
  children: ReactNode
}

/** A page of Kelmora's own about a home or a project: pictures, then one section after the other. */
export function ListingPage({listing, source, color, foot, children}: ListingPageProps) {
  const pictureHeight = usePictureHeight()
  const {bottom} = useSafeAreaInsets()
  const {spacing} = useVandra()
  // Zero until the first layout; from then on it sets both the scroll view's clearance and the
  // point where the header changes.
  const [headerHeight, setHeaderHeight] = useState(0)
  // Starts true because the page opens at the top. With a picture of 300 and a header of 90 it
  // turns false once the offset reaches 210, when the picture's lower edge meets that of the
  // header.
  const [isOverPicture, setOverPicture] = useState(true)
  const title = titleOf(listing)
  const {shareLink, prices} = listing
  // It is among those that were viewed last.
  useEffect(() => backportRecentListingSyncSubject.next(listing), [listing])

  function tellOfSharing() {
    const told = {category: 'listingInteractions', action: 'share', source} as const
    logEvent('tap_share', told, listingParameters(listing))
  }
  return (
    <View style={styles.page}>
      <PageHeader
        title={title}
        caption={prices?.length ? formatPrices(prices) : undefined}
        isOverPicture={isOverPicture}
        ground={groundOf(color)}
        onLayout={({nativeEvent}) => setHeaderHeight(nativeEvent.layout.height)}
      >
        <PageStar listing={listing} source={source} />
        <ShareButton link={shareLink} title={title} onPress={tellOfSharing} />
      </PageHeader>
      <ScrollView
        style={clearOfHeader(headerHeight)}
        scrollEventThrottle={16}
        onScroll={({nativeEvent}) => setOverPicture(nativeEvent.contentOffset.y < pictureHeight - headerHeight)}
        contentContainerStyle={{paddingBottom: (foot ? 0 : bottom) + spacing('x4')}}
      >
        <DetailedCarousel listing={listing} source={source} />
        {children}
      </ScrollView>
      {foot}
    </View>
  )
}

const styles = StyleSheet.create({page: {flex: 1}})
