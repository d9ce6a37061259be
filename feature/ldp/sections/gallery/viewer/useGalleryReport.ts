import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import type {useCommonTracker} from '../../../state/useCommonTracker'
import type {GalleryReport} from './useSeenMedia'

/** What the page hands over, so that its galleries count for the same listing. */
export interface GallerySubject {
  tracker?: ReturnType<typeof useCommonTracker>
  analyticsInfo?: {originPage?: string}
  /** Where it was opened from. */
  originAction?: string
}

export function useGalleryReport(subPageType: string, {tracker, analyticsInfo, originAction: source}: GallerySubject): GalleryReport {
  const track = useScreenEventTracker()
  return (action, eventData) =>
    track('Gallery_Engagement', {
      ...tracker,
      action,
      subPageType,
      originPage: analyticsInfo?.originPage,
      eventData: {source, ...eventData},
    })
}
