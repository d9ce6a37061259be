import {makeAutoObservable, observableRef, runInAction} from 'mobx'
import type {AppState} from '@/core/older/AppState'
import type {FailedResult} from '@/core/older/network/OlderResult'
import type {UserCityRepository} from '@zv/base/account/UserCityRepository'
import type {SuggestionFields} from '@zv/criteria/AutoSuggestionItem'
import type {SearchOptionsRemoteRepository} from '../SearchOptionsRemoteRepository'

interface Dependencies {
  appState: Pick<AppState, 'locale'>
  userCityRepository: Pick<UserCityRepository, 'fetchUserCity'>
  suggestions: Pick<SearchOptionsRemoteRepository, 'fetchSearchSuggestions'>
}

/** A building may be called like a city. */
const LARGE_PLACES = ['REGION', 'DISTRICT']

/** The user's city as a place to search in, for those who keep to themselves where they are. */
export class NearbyCity {
  place: SuggestionFields | undefined = undefined
  /** Places have names in each language. */
  private soughtIn: string | undefined = undefined

  constructor(private readonly dependencies: Dependencies) {
    makeAutoObservable<this, 'dependencies' | 'soughtIn'>(this, {place: observableRef, dependencies: false, soughtIn: false})
  }

  /** Finds none where people are abroad. `onFailure` hears why nobody could say where they are today. */
  async find(onFailure: (error: FailedResult) => void) {
    const {appState, userCityRepository, suggestions} = this.dependencies
    const {locale} = appState
    if (this.soughtIn === locale) return
    this.soughtIn = locale
    const answer = await userCityRepository.fetchUserCity()
    const failure = answer.isSuccessful ? answer.data.remoteResponse : answer
    if (failure) onFailure(failure)
    const found = answer.isSuccessful ? await suggestions.fetchSearchSuggestions({text: answer.data.city}) : answer
    if (this.soughtIn !== locale) return
    // The next visit asks again.
    if (!found.isSuccessful) this.soughtIn = undefined
    const places = found.isSuccessful ? found.data : []
    runInAction(() => (this.place = places.find(({objectType}) => LARGE_PLACES.includes(objectType))))
  }
}
