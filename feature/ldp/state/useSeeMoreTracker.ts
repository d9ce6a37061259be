/*
 * Reports a tap on "see more" once: as the app's own event for a developer's project, otherwise as
 * a general click with the common fields.
 */
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import {useCommonTracker} from './useCommonTracker'
import {useProjectEvents} from './useProjectEvents'

/** Tells that somebody wants to see all that a section has. */
export function useSeeMoreTracker(listingSection: string) {
  const track = useScreenEventTracker()
  const tracker = useCommonTracker()
  const project = useProjectEvents()
  return () => {
    // The label goes without its space: 'Property details' becomes 'Propertydetails'.
    if (project) project.events.trackClickSeeMore({...project.page, label: listingSection.replace(' ', '')})
    else track('Click', {...tracker, action: 'Click_SeeMore', eventData: {listingSection}})
  }
}
