import {atom, useAtomValue, useSetAtom} from 'jotai'
import {featureFlagAtom} from '@/core/config/featureFlagAtom'
import {useLeadGate} from '@/core/enquiry/useLeadGate'
import {listingUiAtom} from '../state/listingUi'
import {useLoginTracker} from '../state/useLoginTracker'
import {setIsContactAgentModalVisible} from './contactAgentUiAtom'

const showLeadSuccessScreenAtom = atom(get => get(listingUiAtom).isDeveloperProject || Boolean(get(featureFlagAtom).enableLeadConsentFlow))

/** The gate before every lead of the page. */
export function useLeadGating() {
  const showSheet = useSetAtom(setIsContactAgentModalVisible)
  return useLeadGate({
    showLeadSuccessScreen: useAtomValue(showLeadSuccessScreenAtom),
    onLeave: () => showSheet(false),
    onLogin: useLoginTracker(),
  })
}
