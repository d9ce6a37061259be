import {action, makeObservable, observable, observableRef, runInAction} from 'mobx'
import type {SavedPlace} from '@/core/change-streams/changeStreams'
import {t} from '@/core/i18n/older/t'
import {Load} from '@/core/loading/Load'
import {addressToKeep} from '@/core/places/add/addressToKeep'
import {isNamed, type SavedName} from '@/core/places/add/SavePlaceAs'
import {LocationType} from '@/core/places/savedPlaceTypes'
import {getSavedLocationType} from '@zv/analytics/mapping/listingPage'
import type {MapsRepository} from '@zv/listings/maps/MapsRepository'
import type {PlaceSuggestion} from '@zv/listings/maps/PlaceSuggestion'

interface Dependencies {
  mapsRepository: Pick<MapsRepository, 'getAutoCompletePlacesWithDetails' | 'addSavedLocation'>
  /** To be changed. */
  savedLocation?: SavedPlace
}

/** Fewer letters find anything. */
const SHORTEST = 2

/** Finds a place and saves it under a name, or changes a saved one. */
export class AddSavedLocationViewModel {
  readonly suggestions = new Load((keyword: string) => this.mapsRepository.getAutoCompletePlacesWithDetails(keyword))
  filterText = ''
  selectedSuggestion: PlaceSuggestion | SavedPlace | undefined = undefined
  savedName: SavedName = {name: ''}
  saving: 'running' | 'failed' | undefined = undefined
  private readonly mapsRepository: Dependencies['mapsRepository']
  private readonly savedLocation?: SavedPlace

  constructor({mapsRepository, savedLocation}: Dependencies) {
    this.mapsRepository = mapsRepository
    this.savedLocation = savedLocation
    if (savedLocation) {
      const {name, address} = savedLocation
      this.filterText = address
      this.selectedSuggestion = savedLocation
      this.savedName = {name, type: getSavedLocationType(name, t).code}
    }
    makeObservable(this, {
      filterText: observable,
      selectedSuggestion: observableRef,
      savedName: observableRef,
      saving: observable,
      setFilterText: action,
      updateSelectedSuggestion: action,
      setSavedName: action,
    })
  }

  get isSaveEnabled() {
    return Boolean(this.selectedSuggestion && isNamed(this.savedName))
  }

  setFilterText(text: string) {
    this.filterText = text
    this.selectedSuggestion = undefined
    if (text.length >= SHORTEST) void this.suggestions.start(text)
    else this.suggestions.reset()
  }

  /** Another place keeps the name of the one that is changed. */
  updateSelectedSuggestion(suggestion: PlaceSuggestion) {
    this.filterText = suggestion.shortName || suggestion.name
    this.selectedSuggestion = suggestion
    if (!this.savedLocation) this.savedName = {name: ''}
  }

  /** What was typed for a place of one's own is no name for work. */
  setSavedName({type, name}: SavedName) {
    this.savedName = type === this.savedName.type ? {type, name} : {type, name: type === LocationType.Others ? '' : name}
  }

  /** Resolves with the place once it is kept. */
  async saveLocation(): Promise<SavedPlace | undefined> {
    if (!this.selectedSuggestion || !this.isSaveEnabled || this.saving === 'running') return undefined
    const {placeId, latitude, longitude} = this.selectedSuggestion
    const address = addressToKeep(this.selectedSuggestion)
    const name = this.savedName.name.trim()
    const location = {recordId: `${placeId}-${Date.now()}`, placeId, name, address, latitude, longitude}
    runInAction(() => (this.saving = 'running'))
    try {
      await this.mapsRepository.addSavedLocation(location, this.savedLocation?.recordId)
      runInAction(() => (this.saving = undefined))
      return location
    } catch {
      runInAction(() => (this.saving = 'failed'))
      return undefined
    }
  }
}
