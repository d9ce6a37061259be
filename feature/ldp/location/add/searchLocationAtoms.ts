import {atom} from 'jotai'
import {getRootContainerAtom} from '@/core/container/rootContainer'
import {Loading, type Result} from '@/core/network/Result'
import {atomWithResult} from '@/core/use-case/atomWithResult'
import {newAttempts} from '@/core/use-case/newAttempts'
import {LoadPlacesAutoCompleteUseCase} from '../data/LoadPlacesAutoCompleteUseCase'
import type {PlaceChoice} from '../data/PlaceChoice'
import {SetPlacesUseCase} from '../data/SetPlacesUseCase'
import {UpdatePlacesUseCase} from '../data/UpdatePlacesUseCase'
import {settled} from '../settled'

/** The saved place that is to be replaced; empty for a new one. */
export const recordIdParamAtom = atom('')

export const searchTextAtom = atom('')

export const searchAgainAtom = newAttempts()

/** What is found for the latest text; answers to earlier ones are dropped. */
export const placesResultAtom = atomWithResult<Result<PlaceChoice[]>, typeof Loading>(
  (run, read) => {
    read(searchAgainAtom)
    return run(LoadPlacesAutoCompleteUseCase, read(searchTextAtom))
  },
  {initialValue: Loading},
)

export const savePlaceAtom = atom(null, (get, _set, name: string, place: PlaceChoice) => {
  const container = get(getRootContainerAtom)
  const recordId = get(recordIdParamAtom)
  return recordId
    ? settled(container.get(UpdatePlacesUseCase).invoke(recordId, name, place))
    : settled(container.get(SetPlacesUseCase).invoke(name, place))
})
