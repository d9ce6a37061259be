/*
 * Fits the shared lead gate to this page by giving it the sheet, the login tracking and the
 * wording for projects.
 */
import {atom, useAtomValue, useSetAtom} from 'jotai'
import {featureFlagAtom} from '@/core/config/featureFlagAtom'
import {useLeadGate} from '@/core/enquiry/useLeadGate'
import {listingUiAtom} from '../state/listingUi'
import {useLoginTracker} from '../state/useLoginTracker'
import {listingText} from '../texts/listingText'
import {setIsContactAgentModalVisible} from './contactAgentUiAtom'

/**
 * Projects show the success screen whatever the flag says.
 */
const showLeadSuccessScreenAtom = atom(get => get(listingUiAtom).isDeveloperProject || Boolean(get(featureFlagAtom).enableLeadConsentFlow))

/** The gate before every lead of the page. */
export function useLeadGating() {
  const showSheet = useSetAtom(setIsContactAgentModalVisible)
  const {isDeveloperProject} = useAtomValue(listingUiAtom)
  const pass = useLeadGate({
    showLeadSuccessScreen: useAtomValue(showLeadSuccessScreenAtom),
    onLeave: () => showSheet(false),
    onLogin: useLoginTracker(),
  })
  // The title stands after the spread, so it replaces one that the press brings, even with
  // undefined.
  return (press: Parameters<typeof pass>[0]) => pass({...press, title: isDeveloperProject ? listingText('login_for_developer') : undefined})
}
