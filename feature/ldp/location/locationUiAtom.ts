import {atom} from 'jotai'
import {Loading, type Result, succeededOr} from '@/core/network/Result'
import type {Poi, SavedPoi} from '@/core/places/Poi'
import type {PoiCategoryKey} from '@/core/places/poiCategories'
import {atomWithResult} from '@/core/use-case/atomWithResult'
import {newAttempts} from '@/core/use-case/newAttempts'
import {listingUiAtom} from '../state/listingUi'
import {listingIdParamAtom} from '../state/params'
import {listingPoint} from './data/listingPoint'
import {LoadPoiUseCase} from './data/LoadPoiUseCase'
import {LoadSavedPlacesUseCase} from './data/LoadSavedPlacesUseCase'
import {poiCategoryGroup} from './data/poiCategoryGroup'

const MOST_PLACES = 20

/** Asks anew for what couldn't be loaded. */
export const retryPlacesAtom = newAttempts()

export const savedPlacesResultAtom = atomWithResult<Result<SavedPoi[]>, typeof Loading>(
  (run, read) => {
    read(retryPlacesAtom)
    return run(LoadSavedPlacesUseCase, read(listingIdParamAtom))
  },
  {initialValue: Loading},
)

const chosenCategoryAtom = atom<PoiCategoryKey | undefined>(undefined)

/** How many kinds of places are known to have nothing around the home. */
const emptyKindsAtom = atom(0)

/** Until the user chooses, their own places if there are any, and else the first kind that has something. */
export const setSelectedCategoryAtom = atom(
  (get): PoiCategoryKey => {
    const chosen = get(chosenCategoryAtom)
    if (chosen) return chosen
    if (succeededOr(get(savedPlacesResultAtom), []).length > 0) return 'saved_places'
    const kinds = get(poiCategoryGroupAtom).filter(({key}) => key !== 'saved_places')
    return kinds[get(emptyKindsAtom)]?.key ?? 'train'
  },
  (_get, set, category: PoiCategoryKey) => {
    set(chosenCategoryAtom, category)
    set(setSelectedPoiIdAtom, '')
  },
)

export const setSelectedPoiIdAtom = atom('')
export const setDisplayMapModalAtom = atom(false)
export const setDisplayPoiListModalAtom = atom(false)

/** Before another screen opens: it would lie below them. */
export const closeSheetsAtom = atom(null, (_get, set) => {
  set(setDisplayMapModalAtom, false)
  set(setDisplayPoiListModalAtom, false)
})

const poiCategoryGroupAtom = atom(get => {
  const {listing, buildProfile} = get(listingUiAtom)
  return poiCategoryGroup({isCommercial: listing.isCommercial, buildProfile})
})

const placesTypeAtom = atom(get => {
  const selected = get(setSelectedCategoryAtom)
  return get(poiCategoryGroupAtom).find(({key}) => key === selected)?.type ?? []
})

const poiResultAtom = atomWithResult<Result<Poi[]>, typeof Loading>(
  (run, read) => {
    read(retryPlacesAtom)
    return run(LoadPoiUseCase, read(listingIdParamAtom), read(placesTypeAtom))
  },
  {initialValue: Loading},
)

/** The places of the chosen category, or why there are none. */
export const shownPlacesResultAtom = atom((get): Result<readonly Poi[]> =>
  get(setSelectedCategoryAtom) === 'saved_places' ? get(savedPlacesResultAtom) : get(poiResultAtom),
)

export const locationUiAtom = atom(get => {
  const {listing, isLocationAddressMasked, buildProfile} = get(listingUiAtom)
  return {
    poiCategoryGroup: get(poiCategoryGroupAtom),
    poiList: succeededOr(get(shownPlacesResultAtom), []).slice(0, MOST_PLACES),
    /** Beside the home when its address is hidden: the true one stays here. */
    home: listingPoint(listing),
    isLocationAddressMasked: Boolean(isLocationAddressMasked),
    buildProfile,
  }
})

/** Goes on to the next kind of places, unless somebody has chosen one. */
export const passEmptyKindAtom = atom(null, (get, set) => {
  if (!get(chosenCategoryAtom)) set(emptyKindsAtom, empty => Math.min(empty + 1, get(poiCategoryGroupAtom).length))
})

/** What a map of them shows. */
export const poiMapAtom = atom(get => {
  const {home, isLocationAddressMasked: isHidden, poiList: places} = get(locationUiAtom)
  return {home, isHidden, places, showsAll: get(setSelectedCategoryAtom) === 'saved_places', selectedId: get(setSelectedPoiIdAtom)}
})
