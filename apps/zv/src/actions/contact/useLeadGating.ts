import {orUnknown} from '@/core/async/orUnknown'
import type {LeadType} from '@/core/enquiry/enquiryTypes'
import {useLeadGate} from '@/core/enquiry/useLeadGate'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import type {ListingRecord} from '@zv/listings/ListingRecord'

interface GatedLead {
  /** The home that it is about: projects are answered for by their developers. */
  listing?: Pick<ListingRecord, 'isDeveloperProject'>
  leadType: LeadType
  action: () => unknown
}

/** The gate before every lead of a card, a form or the sheet of an agent. */
export function useLeadGating({showLeadSuccessScreen = true, onLeave}: {showLeadSuccessScreen?: boolean; onLeave?: () => void} = {}) {
  const {t} = useLocale()
  const {authModel, appState} = useStore()
  async function mayReachLister() {
    // Chats of agents go another way, and an agent's account may have lapsed.
    if (appState.isNewEnquiryFlowEnabled && appState.enableAgentEnquiry) await orUnknown(authModel.updateDetails())
    return true
  }
  const pass = useLeadGate({showLeadSuccessScreen, onLeave, mayReachLister})
  return ({listing, ...lead}: GatedLead) => pass({...lead, title: listing?.isDeveloperProject ? t('login_for_developer') : undefined})
}
