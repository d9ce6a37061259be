import {useAtomValue} from 'jotai'
import {PlacesMap, type PlacesMapProps} from '@/core/places/map/PlacesMap'
import {listingText} from '../../texts/listingText'
import {poiMapAtom} from '../locationUiAtom'

/** The home and the places of the chosen category around it. */
export const PoiMap = (props: Omit<PlacesMapProps, 'say' | 'home' | 'isHidden' | 'places' | 'showsAll' | 'selectedId'>) => (
  <PlacesMap {...props} {...useAtomValue(poiMapAtom)} say={listingText} />
)
