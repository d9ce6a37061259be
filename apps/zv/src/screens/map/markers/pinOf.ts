/*
 * Turns a cluster of homes into the place, text and icon of its pin. A cluster that can be
 * expanded, or has several homes but no listing yet, shows its count; otherwise the listing gives
 * price, icon and shown point. One home without a listing gets no pin.
 */
import {shownPoint} from '@/core/places/getApproximateLocation'
import type {Translation} from '@zv/base/providers/TranslationProvider'
import {CONSUMER_ICONS} from '@zv/kit/icons/font/Icon'
import {formatMarkerPrice} from '@zv/listing-card/listing/formatMarkerPrice'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {MapCluster} from '@zv/listings/maps/MapCluster'
import type {PinProps} from './Pin'

/** What a pin says of its homes. A single one shows once it is known: until then nobody can tell whether its place may be shown. */
export function pinOf(
  cluster: MapCluster,
  listing: ListingRecord | undefined,
  t: Translation['t'],
): Omit<PinProps, 'state' | 'isReadable' | 'onPress'> | undefined {
  const {latitude, longitude, count, canBeExpanded} = cluster
  const name = t('map_search_marker', {count, number: count})
  if (canBeExpanded || (!listing && count > 1)) {
    // 999 stays as it is, while 1499 becomes 1 and 1500 becomes 2 in the text for thousands.
    const text = count < 1000 ? String(count) : t('map_search_marker_thousand', {value: Math.round(count / 1000)})
    return {cluster, latitude, longitude, text, isCount: true, name}
  }
  if (!listing) return undefined
  const price = formatMarkerPrice(listing)
  // A count of 3 adds +2, since the price stands for one home already.
  const text = count > 1 ? `${price} +${count - 1}` : price
  return {cluster, ...shownPoint(cluster, listing.isMaskedLocation), text, isCount: false, icon: iconOf(listing), name: `${text}, ${name}`}
}

function iconOf({isShortListed, isDeveloperProject, isMaskedLocation}: ListingRecord) {
  if (isShortListed) return CONSUMER_ICONS.SavedFilled
  if (isDeveloperProject) return CONSUMER_ICONS.New
  return isMaskedLocation ? CONSUMER_ICONS.Compass : undefined
}
