import {useNavigation} from '@react-navigation/native'
import {orUnknown} from '@/core/async/orUnknown'
import type {LeadType} from '@/core/constants/enquiry'
import {useSingleTap} from '@/design-system/internal/useSingleTap'
import {LoginProductSource} from '@zv/analytics/vocabulary/login'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import type {ListingRecord} from '@zv/listings/ListingRecord'

interface GatedLead {
  /** The home that it is about: projects are answered for by their developers. */
  listing?: Pick<ListingRecord, 'isDeveloperProject'>
  leadType: LeadType
  /** Runs once: at once, or after whoever it is has signed in. */
  leadAction: () => void
  /** Whoever has to sign in first leaves the page: sheets close here. */
  onLeadPress?: () => void
  showLeadSuccessScreen?: boolean
}

/** Getting in touch takes a login. */
export function useLeadGating() {
  const navigation = useNavigation()
  const {t} = useLocale()
  const {authModel, appState} = useStore()
  const isSingleTap = useSingleTap()

  function sendLead({listing, leadType, leadAction, onLeadPress, showLeadSuccessScreen = true}: GatedLead) {
    if (!isSingleTap()) return
    if (authModel.isLoggedIn) {
      // Chats of agents go another way, and an agent's account may have lapsed.
      if (appState.isNewEnquiryFlowEnabled && appState.enableAgentEnquiry) void orUnknown(authModel.updateDetails()).then(leadAction)
      else leadAction()
      return
    }
    onLeadPress?.()
    navigation.navigate(ROUTES.LOGIN_STACK_NAVIGATOR, {
      title: listing?.isDeveloperProject ? t('login_for_developer') : undefined,
      productSource: LoginProductSource.LeadGating,
      isGatingLeadFlow: true,
      leadType,
      showLeadSuccessScreen,
      handlers: {onSuccessLogin: leadAction},
    })
  }
  return {sendLead}
}
