import {atom, useAtomValue, useSetAtom} from 'jotai'
import {login} from '@/core/account/login'
import type {LeadType} from '@/core/constants/enquiry'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {useSingleTap} from '@/design-system/internal/useSingleTap'
import {featureFlagAtom} from '../state/featureFlags'
import {listingUiAtom} from '../state/listingUi'
import {useLoginTracker} from '../state/useLoginTracker'
import {usePush} from '../ui/usePush'
import {setIsContactAgentModalVisible} from './contactAgentUiAtom'

const loginNavigationParamsAtom = atom(get => ({
  productSource: 'LeadGating',
  isGatingLeadFlow: true,
  showLeadSuccessScreen: get(listingUiAtom).isDeveloperProject || Boolean(get(featureFlagAtom).enableLeadConsentFlow),
}))

/** Getting in touch takes a login: who has none signs in first, and then gets what they asked for. */
export function useLeadGating() {
  const params = useAtomValue(loginNavigationParamsAtom)
  const showSheet = useSetAtom(setIsContactAgentModalVisible)
  const openLogin = usePush(SHARED_ROUTES.LOGIN_STACK_NAVIGATOR)
  const trackLogin = useLoginTracker()
  const isSingleTap = useSingleTap()

  return ({leadType, action}: {leadType: LeadType; action: () => void}) => {
    if (!isSingleTap()) return
    // The tokens, not the user's record: offline there may be none.
    if (login.tokens()) return action()

    const onSuccessLogin = (method?: string) => {
      trackLogin(params.productSource, method)
      action()
    }
    showSheet(false)
    openLogin?.({...params, leadType, handlers: {onSuccessLogin}})
  }
}
