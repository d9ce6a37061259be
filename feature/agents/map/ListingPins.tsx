/*
 * Turns clusters into markers: a lone home gets an icon that can be selected, a group gets its
 * count. Without a press handler the markers carry neither label nor expanded state.
 */
import {CustomMapMarker} from '@/core/places/pins/CustomMapMarker'
import {HomeOpenHouseFill} from '@/design-system/icons/HomeOpenHouseFill'
import {Marker} from '@/platform/map'
import type {Cluster} from '../data/AgentProfileRepository'
import {agentText} from '../texts/agentText'

/**
 * The middle of the pin's lower edge sits on the coordinate.
 */
const TIP = {x: 0.5, y: 1}

interface ListingPinsProps {
  clusters: readonly Cluster[]
  selectedId?: string
  /** Without it the pins are a picture. */
  onPress?: (cluster: Cluster) => void
}

/** The agent's homes on the map: one by one, or how many stand together. */
export function ListingPins({clusters, selectedId, onPress}: ListingPinsProps) {
  // Lone homes in the order of the clusters, for numbering the labels: with counts 1, 4, 1 the
  // third cluster is 2 of 2. Positions are found by identity, so these must stay the very objects
  // that are drawn.
  const single = clusters.filter(({noOfListings}) => noOfListings === 1)
  return clusters.map(cluster => {
    const {lat, lng, listingId, noOfListings: count} = cluster
    // The selection is text, so the id is compared as text. A group is never selected, even if its
    // listingId matches.
    const isSelected = count === 1 && selectedId !== undefined && String(listingId) === selectedId
    return (
      <Marker
        key={`${lat} ${lng} ${count}`}
        coordinate={{latitude: lat, longitude: lng}}
        anchor={TIP}
        zIndex={isSelected ? 21 : 20}
        aria-label={
          onPress &&
          (count === 1 && single.length > 1
            ? agentText('listing_of', {place: single.indexOf(cluster) + 1, total: single.length})
            : agentText('listings_here', {count}))
        }
        aria-expanded={onPress && count === 1 ? isSelected : undefined}
        look={`${count} ${isSelected}`}
        onPress={onPress && (() => onPress(cluster))}
      >
        {count > 1 ? (
          <CustomMapMarker text={String(count)} color="fill/brand/blue" />
        ) : (
          <CustomMapMarker icon={HomeOpenHouseFill} isSelected={isSelected} />
        )}
      </Marker>
    )
  })
}
