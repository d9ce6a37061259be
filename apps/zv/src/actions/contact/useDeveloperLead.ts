import {AnalyticEnquireLocation, type AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {LeadType} from '@/core/enquiry/enquiryTypes'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import type {Contact} from './contactSheet'

interface DeveloperLead extends Contact {
  currentPage: AnalyticOrigin
  isFromDeeplink?: boolean
  isNewLaunch?: boolean
}

/** Counts whoever is about to write to a developer, whichever button of a card they pressed. */
export function useDeveloperLead() {
  const {trackClickContactDeveloper, trackLead} = useAnalytics()
  return ({isFromDeeplink, isNewLaunch, ...contact}: DeveloperLead) => {
    trackClickContactDeveloper({...contact, location: AnalyticEnquireLocation.Sticky})
    trackLead({...contact, location: 'Bottom Card', leadType: LeadType.ContactForm, isFromDeeplink, isNewLaunch})
  }
}
