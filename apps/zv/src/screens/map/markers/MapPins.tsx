/*
 * Turns the markers of the view model into pins and decides for each whether its text is readable
 * and which state it has. The costly part, looks and label fitting, sits in a computed value;
 * selection and viewed state are added afterwards, on each render.
 */
import {computed} from 'mobx'
import {observer} from 'mobx-react-lite'
import {useMemo} from 'react'
import type {Coordinate} from '@/platform/map'
import {markMembers} from '@zv/actions/marks/markMembers'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import type {MapCluster} from '@zv/listings/maps/MapCluster'
import type {MapSearchViewModel} from '../MapSearchViewModel'
import {fitLabels} from './fitLabels'
import {Pin} from './Pin'
import {pinOf} from './pinOf'

interface MapPinsProps {
  viewModel: MapSearchViewModel
  onPress: (cluster: MapCluster, coordinate: Coordinate) => void
}

export const MapPins = observer(function MapPins({viewModel, onPress}: MapPinsProps) {
  const {t} = useLocale()
  const {shortListRepository} = useStore(markMembers)
  // Worked out anew when there are other homes, prices or hearts, or when the map is closer; not for every move.
  const pins = useMemo(
    () =>
      computed(() => {
        // Read inside the computed value, so that a changed heart works the pins out again.
        const {shortlistedIds} = shortListRepository
        // Clusters for which `pinOf` gives nothing are dropped here, before labels compete for
        // room.
        const looks = viewModel.markers.flatMap(cluster => {
          const listing = viewModel.listingOf(cluster)
          return pinOf(cluster, listing && {...listing, isShortListed: shortlistedIds.has(listing.id)}, t) ?? []
        })
        // Has one answer per look in the same order, which is why the index can pair them.
        const fits = fitLabels(looks, viewModel.zoom)
        return looks.map((look, index) => ({...look, isReadable: fits[index]}))
      }),
    [viewModel, shortListRepository, t],
  )
  // Read outside the computed value, so choosing another pin doesn't fit the labels again. The
  // chosen pin is shown readable even where its label had no room.
  const chosen = viewModel.selectedMarker?.markerId
  return pins.get().map(({isReadable, ...pin}) => {
    const {cluster} = pin
    const isSelected = cluster.markerId === chosen
    const isViewed = !cluster.canBeExpanded && viewModel.isPinViewed(cluster)
    return (
      <Pin
        key={cluster.markerId}
        {...pin}
        state={isSelected ? 'selected' : isViewed ? 'viewed' : 'default'}
        isReadable={isReadable || isSelected}
        onPress={onPress}
      />
    )
  })
})
