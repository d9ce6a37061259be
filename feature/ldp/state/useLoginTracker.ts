import {LoginTrackingEventData} from '@/core/analytics/LoginTrackingEventData'
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import {useCommonTracker} from './useCommonTracker'

/** Reports a login that something on the page has asked for. New users come without a method. */
export function useLoginTracker() {
  const track = useScreenEventTracker()
  const tracker = useCommonTracker()
  return (productSource: string, method?: string) => {
    if (!method) return
    const {eventAction, passwordType} = LoginTrackingEventData(method)
    track('login', {...tracker, action: eventAction, eventData: {passwordType, productSource}})
  }
}
