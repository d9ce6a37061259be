import {action, makeObservable, observable, observableRef} from 'mobx'

/** How one load of an older view model stands. `Load` keeps one by itself. */
export class FetchInfo {
  isLoading = false
  isLoaded = false
  /** A message text as a rule; screens compare it with that of the no-network error. */
  error: unknown = null

  constructor() {
    makeObservable<this, 'set'>(this, {isLoading: observable, isLoaded: observable, error: observableRef, set: action})
  }

  startLoading() {
    this.set(true, false, null)
  }

  /** An empty text is no error. */
  endLoading(error: unknown = null) {
    this.set(false, true, error || null)
  }

  reset() {
    this.set(false, false, null)
  }

  private set(isLoading: boolean, isLoaded: boolean, error: unknown) {
    this.isLoading = isLoading
    this.isLoaded = isLoaded
    this.error = error
  }
}
