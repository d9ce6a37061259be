/*
 * Lets the user search for a place, choose one, name it and save it, then goes back. The typed
 * text lives in an atom because the search reads it from there; the chosen place, its name and the
 * state of saving are local. Choosing ends the search and shows the place, and searching again
 * brings the results back without forgetting it. Whether saving adds or replaces is decided in the
 * save atom, by the record id that the surrounding screen has put there.
 */
import {useNavigation} from '@react-navigation/native'
import {useAtom, useSetAtom} from 'jotai'
import {useState} from 'react'
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import {t} from '@/core/i18n/modular/t'
import {AddPlacePage} from '@/core/places/add/AddPlacePage'
import type {SavedName} from '@/core/places/add/SavePlaceAs'
import {LoadingPlaces} from '@/core/places/list/LoadingPlaces'
import {ResultLoader} from '@/core/result-views/ResultLoader'
import {listingText} from '../../texts/listingText'
import type {PlaceChoice} from '../data/PlaceChoice'
import {getSavedLocationType} from '../eventWords'
import type {PoiAddSavedLocationParams} from './PoiAddSavedLocationScreen'
import {placesResultAtom, savePlaceAtom, searchAgainAtom, searchTextAtom} from './searchLocationAtoms'
import {SearchPlacesContent} from './SearchPlacesContent'

const NO_NAME: SavedName = {name: ''}

export function SearchLocation({editSavedPlaces, locationNumber, selectedCategory, commonTracker}: PoiAddSavedLocationParams) {
  const navigation = useNavigation()
  const track = useScreenEventTracker()
  const [text, setText] = useAtom(searchTextAtom)
  const searchAgain = useSetAtom(searchAgainAtom)
  const save = useSetAtom(savePlaceAtom)
  const [place, setPlace] = useState<PlaceChoice>()
  // Decides, together with the place, whether a choice is shown. A place without a short name is
  // shown by the typed text.
  const [isSearching, setSearching] = useState(true)
  const [savedName, setSavedName] = useState(NO_NAME)
  // Undefined until the first attempt. After a success it stays "running", as the screen is left
  // at once.
  const [saving, setSaving] = useState<'running' | 'failed'>()

  const choose = (chosen: PlaceChoice) => {
    setPlace(chosen)
    // A name belongs to one choice, so another place starts without one.
    setSavedName(NO_NAME)
    setSearching(false)
  }

  const keep = async (chosen: PlaceChoice) => {
    setSaving('running')
    const {status} = await save(savedName.name, chosen)
    // The screen stays open with the text, place and name as they were, and nothing is tracked.
    if (status !== 'success') return setSaving('failed')
    // The caller's tracking values are spread first, so the fields named below win over them.
    track('Map_Detail', {
      ...commonTracker,
      action: editSavedPlaces ? 'Click Edit Location Save' : 'Add Destination Complete',
      subPageType: 'Listing Detail',
      eventData: {
        dataCategory: 'location',
        locationType: getSavedLocationType(savedName.name),
        locationNumber,
        poiCategory: editSavedPlaces || selectedCategory === 'Saved Places' ? 'Saved Places' : 'MRT/LRT',
      },
    })
    navigation.goBack()
  }

  return (
    <AddPlacePage
      say={listingText}
      words={{cancel: t('common:cancel'), save: t('common:save'), hint: t('common:search_location_hint')}}
      isEdit={Boolean(editSavedPlaces)}
      text={text}
      onText={setText}
      onClear={() => {
        setText('')
        setSavedName(NO_NAME)
      }}
      chosen={place && !isSearching ? place.shortName || text : undefined}
      onSearchAgain={() => setSearching(true)}
      savedName={savedName}
      onName={setSavedName}
      saving={saving}
      onCancel={() => navigation.goBack()}
      onSave={() => place && void keep(place)}
    >
      <ResultLoader atom={placesResultAtom} LoadingComponent={LoadingPlaces} onRetry={searchAgain}>
        <SearchPlacesContent onChoose={choose} />
      </ResultLoader>
    </AddPlacePage>
  )
}
