/*
 * Lays a pile of pictures along the bottom of a card and reports to analytics when it is opened or
 * folded and when a picture is tapped. A tap is reported first and then handed to onShow.
 */
import {StyleSheet, View} from 'react-native'
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {injectGroupId} from '@/core/automation/injectViewId'
import {getGalleryDataSource, getGalleryMedia} from '@/core/listing/gallery'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {PhotoStack} from '@zv/kit/display/photo-stack/PhotoStack'
import type {ListingRecord} from '@zv/listings/ListingRecord'

interface CardPhotoStackProps {
  listing: ListingRecord
  currentPage?: AnalyticOrigin
  /** Turns the card to a picture. */
  onShow: (index: number) => void
}

/** A project's pictures as a pile in the corner of its card, to be laid out and chosen from. */
export function CardPhotoStack({listing, currentPage = AnalyticOrigin.ListingSearch, onShow}: CardPhotoStackProps) {
  const {trackPhotostackToggle, trackPhotostackImageTap} = useAnalytics()
  // The key makes React build a new pile for another listing, so that one left open doesn't stay
  // open for the next.
  return (
    <View style={styles.corner} {...injectGroupId(`item.${listing.id}.photo.header.photoStack`)}>
      <PhotoStack
        key={listing.listId}
        medias={getGalleryDataSource(getGalleryMedia(listing))}
        onViewabilityToggle={isExpanded => trackPhotostackToggle({listing, currentPage, isExpanded})}
        onPhotoPress={(_, index) => {
          // Analytics count from one and onShow from zero: the third picture is reported as 3 and
          // shown as 2.
          trackPhotostackImageTap({listing, currentPage, position: index + 1})
          onShow(index)
        }}
      />
    </View>
  )
}

/**
 * The layer spans the card's full width; box-none lets touches beside the pile through to what
 * lies beneath.
 */
const styles = StyleSheet.create({corner: {position: 'absolute', right: 0, bottom: 0, left: 0, pointerEvents: 'box-none'}})
