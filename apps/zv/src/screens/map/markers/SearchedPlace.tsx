/*
 * Marks the place that a search is centred on, with a look chosen by the type of the suggestion.
 * It reads everything from the view model and draws nothing when the point or a look for its type
 * is lacking.
 */
import {observer} from 'mobx-react-lite'
import {CustomMapMarker} from '@/core/places/pins/CustomMapMarker'
import {getCustomMarkerSpec} from '@/core/places/pins/getCustomMarkerSpec'
import {MapPinLocationOutline} from '@/design-system/icons/MapPinLocationOutline'
import {Marker} from '@/platform/map'
import {SuggestionObjectType} from '@zv/criteria/SuggestionObjectType'
import type {MapSearchViewModel} from '../MapSearchViewModel'

const TIP = {x: 0.5, y: 1}
const station = getCustomMarkerSpec('MRT')
/**
 * Partial on purpose of the lookup: types without an entry yield undefined, which the component
 * has to check.
 */
const looks: Partial<Record<string, ReturnType<typeof getCustomMarkerSpec>>> = {
  [SuggestionObjectType.School]: getCustomMarkerSpec('school'),
  [SuggestionObjectType.MrtStation]: station,
  [SuggestionObjectType.Transportation]: station,
  [SuggestionObjectType.Location]: {icon: MapPinLocationOutline},
}

/** The school, station or spot that homes are searched around. */
export const SearchedPlace = observer(function SearchedPlace({viewModel}: {viewModel: MapSearchViewModel}) {
  const {searchedPoint, searchCriteria} = viewModel
  const type = searchCriteria.autoSuggestionItem?.objectType ?? ''
  const look = looks[type]
  if (!searchedPoint || !look) return null
  // Lies above unselected pins, which use 1 and 2, but below the selected one at 9999.
  return (
    <Marker coordinate={searchedPoint} anchor={TIP} zIndex={3} look={type} testID="searchedPlace">
      <CustomMapMarker {...look} />
    </Marker>
  )
})
