/*
 * Lists the places that the search has found, and hands a pressed one to the parent. A result that
 * hasn't succeeded counts as no places here.
 */
import {useAtomValue} from 'jotai'
import {succeededOr} from '@/core/network/Result'
import {FoundPlaceRow} from '@/core/places/add/FoundPlaceRow'
import {NoPlaces} from '@/core/places/list/NoPlaces'
import {listingText} from '../../texts/listingText'
import type {PlaceChoice} from '../data/PlaceChoice'
import {placesResultAtom, searchTextAtom} from './searchLocationAtoms'

/** So few letters find nothing, and nobody has to be told. */
const SHORT = 2

export function SearchPlacesContent({onChoose}: {onChoose: (place: PlaceChoice) => void}) {
  const places = succeededOr(useAtomValue(placesResultAtom), [])
  const typed = useAtomValue(searchTextAtom)
  // Without places, "ab" shows nothing at all, while "abc" brings the message that no address was
  // found.
  if (places.length === 0) return typed.length > SHORT ? <NoPlaces text={listingText('no_address_found')} testID="emptyText" /> : null
  return places.map(place => <FoundPlaceRow key={place.placeId} typed={typed} place={place} onPress={() => onChoose(place)} />)
}
