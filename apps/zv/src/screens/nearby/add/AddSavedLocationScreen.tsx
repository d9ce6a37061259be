import {observer} from 'mobx-react-lite'
import {useState} from 'react'
import {addSavedLocationScreen} from '@/core/automation/tables/search'
import type {SavedPlace} from '@/core/change-streams/changeStreams'
import {Loaded} from '@/core/loading/Loaded'
import {AddPlacePage} from '@/core/places/add/AddPlacePage'
import {FoundPlaceRow} from '@/core/places/add/FoundPlaceRow'
import {LoadingPlaces} from '@/core/places/list/LoadingPlaces'
import {NoPlaces} from '@/core/places/list/NoPlaces'
import {FailureRow} from '@/core/result-views/LoadFailure'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {listingMembers} from '@zv/listings/listingMembers'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {nearbyTexts} from '../texts/nearbyTexts'
import {AddSavedLocationViewModel} from './AddSavedLocationViewModel'

declare module '@zv/base/routes/routes' {
  interface RouteParams {
    ADD_SAVED_LOCATION_SCREEN: {
      /** The place to change; without it a new one is added. */
      savedLocation?: SavedPlace
      /** Hear of the place once it is saved. */
      handlers?: {onAddLocation?: (location: SavedPlace) => void}
    }
  }
}

export async function loadAddSavedLocationScreen() {
  await nearbyTexts.load()
  return AddSavedLocationScreen
}

const testIDs = {cancel: addSavedLocationScreen.cancelButton, save: addSavedLocationScreen.saveButton}

/** Finds a place and keeps it, so that every home tells the way there. */
const AddSavedLocationScreen = observer(function AddSavedLocationScreen({
  navigation,
  route: {params},
}: ScreenProps<'ADD_SAVED_LOCATION_SCREEN'>) {
  const {t} = useLocale()
  const {mapsRepository} = useStore(listingMembers)
  const savedLocation = params?.savedLocation
  const [viewModel] = useState(() => new AddSavedLocationViewModel({mapsRepository, savedLocation}))
  const {filterText, selectedSuggestion, suggestions, savedName, saving} = viewModel

  async function save() {
    // A second press comes while the screen leaves.
    const location = navigation.isFocused() ? await viewModel.saveLocation() : undefined
    if (!location) return
    if (navigation.isFocused()) navigation.goBack()
    params?.handlers?.onAddLocation?.(location)
  }

  return (
    <AddPlacePage
      say={t}
      words={{cancel: t('cancel'), save: t('save'), hint: t('search_location_hint')}}
      isEdit={Boolean(savedLocation)}
      text={filterText}
      onText={text => viewModel.setFilterText(text)}
      onClear={() => viewModel.setFilterText('')}
      chosen={selectedSuggestion && filterText}
      onSearchAgain={() => viewModel.setFilterText(filterText)}
      savedName={savedName}
      onName={name => viewModel.setSavedName(name)}
      onCancel={() => navigation.goBack()}
      saving={saving}
      testIDs={testIDs}
      onSave={() => void save()}
    >
      {suggestions.isLoading || suggestions.isLoaded ? (
        <Loaded
          load={suggestions}
          loading={<LoadingPlaces />}
          failed={FailureRow}
          empty={<NoPlaces testID={addSavedLocationScreen.emptyText} text={t('no_address_found')} />}
        >
          {places =>
            places.map(place => (
              <FoundPlaceRow key={place.id} place={place} typed={filterText} onPress={() => viewModel.updateSelectedSuggestion(place)} />
            ))
          }
        </Loaded>
      ) : null}
    </AddPlacePage>
  )
})
