/*
 * Gives a function that reports an action as a Map_Detail event with the common tracker values and
 * the sub page; a caller's eventData can override dataCategory.
 */
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import {useCommonTracker} from '../state/useCommonTracker'

export type SubPageType = 'Listing Detail' | 'Full Map View'

/** Reports what people do with the places around a home. */
export function useLocationEvent(subPageType: SubPageType) {
  const tracker = useCommonTracker()
  const track = useScreenEventTracker()
  return (action: string, eventData?: object) =>
    track('Map_Detail', {...tracker, action, subPageType, eventData: {dataCategory: 'location', ...eventData}})
}
