import {observer} from 'mobx-react-lite'
import {useMemo} from 'react'
import {shownPoint} from '@/core/places/getApproximateLocation'
import type {Coordinate} from '@/platform/map'
import {type Translation} from '@zv/base/providers/TranslationProvider'
import {useLocale} from '@zv/base/hooks/useLocale'
import {CONSUMER_ICONS} from '@zv/kit/icons/font/Icon'
import {formatMarkerPrice} from '@zv/listing-card/listing/formatMarkerPrice'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {MapCluster} from '@zv/listings/maps/MapCluster'
import type {MapSearchViewModel} from '../MapSearchViewModel'
import {fitLabels} from './fitLabels'
import {Pin, type PinProps} from './Pin'

interface MapPinsProps {
  viewModel: MapSearchViewModel
  onPress: (cluster: MapCluster, coordinate: Coordinate) => void
}

export const MapPins = observer(function MapPins({viewModel, onPress}: MapPinsProps) {
  const {t} = useLocale()
  const {markers, selectedMarker, camera} = viewModel
  const listings = markers.map(viewModel.listingOf)
  const facts = listings.map(listing => listing?.rawPrice).join()
  // Prices find their room anew when there are others, or when the map goes closer.
  const isReadable = useMemo(() => {
    const pins = markers.flatMap((cluster, index) => pinOf(cluster, listings[index], t) ?? [])
    const room = pins.map(({latitude, longitude, text, isCount, icon}) => ({
      coordinate: {latitude, longitude},
      width: isCount ? 40 : text.length * 7.5 + (icon ? 46 : 28),
      height: 34,
    }))
    const fits = fitLabels(room, camera.zoom)
    return new Map(pins.map(({cluster}, index) => [cluster.markerId, fits[index]]))
    // The facts stand for the listings.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [markers, facts, camera.zoom, t])

  return markers.map((cluster, index) => {
    const pin = pinOf(cluster, listings[index], t)
    if (!pin) return null
    const isSelected = cluster.markerId === selectedMarker?.markerId
    const state = isSelected ? 'selected' : !cluster.canBeExpanded && viewModel.isPinViewed(cluster) ? 'viewed' : 'default'
    return (
      <Pin
        key={cluster.markerId}
        {...pin}
        state={state}
        isReadable={isSelected || (isReadable.get(cluster.markerId) ?? true)}
        onPress={onPress}
      />
    )
  })
})

type Look = Omit<PinProps, 'state' | 'isReadable' | 'onPress'>

/** A single home shows once its price is known: until then nobody can tell whether its place may be shown. */
function pinOf(cluster: MapCluster, listing: ListingRecord | undefined, t: Translation['t']): Look | undefined {
  const {latitude, longitude, count, canBeExpanded} = cluster
  const name = t('map_search_marker', {count, number: count})
  if (canBeExpanded || (!listing && count > 1)) {
    const text = count < 1000 ? String(count) : t('map_search_marker_thousand', {value: Math.round(count / 1000)})
    return {cluster, latitude, longitude, text, isCount: true, name}
  }
  if (!listing) return undefined
  const price = formatMarkerPrice(listing)
  const place = shownPoint({latitude, longitude}, listing.isMaskedLocation)
  return {
    cluster,
    ...place,
    text: count > 1 ? `${price} +${count - 1}` : price,
    isCount: false,
    icon: iconOf(listing),
    name: `${price}, ${name}`,
  }
}

function iconOf({isShortListed, isDeveloperProject, isMaskedLocation}: ListingRecord) {
  if (isShortListed) return CONSUMER_ICONS.SavedFilled
  if (isDeveloperProject) return CONSUMER_ICONS.New
  return isMaskedLocation ? CONSUMER_ICONS.Compass : undefined
}
