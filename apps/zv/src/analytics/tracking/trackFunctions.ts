/*
 * Returns a new empty object and leaves the store unread.
 */
import type {AppStore} from '../../store/AppStore'
import type {TrackFunctions} from '../useAnalytics'

export function trackFunctions(_store: AppStore): TrackFunctions {
  return {} as TrackFunctions
}
