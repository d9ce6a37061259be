import {useNavigation} from '@react-navigation/native'
import {use, useRef} from 'react'
import {login} from '@/core/account/login'
import type {LeadType} from '@/core/enquiry/enquiryTypes'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {usePush} from '@/core/navigation/usePush'
import {useSingleTap} from '@/design-system/internal/useSingleTap'
import {ListerGuard} from './ListerGuard'

const PRODUCT_SOURCE = 'LeadGating'

interface LeadGate {
  showLeadSuccessScreen: boolean
  /** Whoever has to sign in first leaves the page: sheets close here. */
  onLeave?: () => void
  onLogin?: (productSource: string, method?: string) => void
  /** What is asked of who is signed in. */
  mayReachLister?: () => Promise<boolean>
}

interface Press {
  leadType: LeadType
  /** Runs at once, or after whoever it is has signed in. */
  action: () => unknown
  /** What the login says it is for, in place of its usual words. */
  title?: string
}

/** Getting in touch takes a login: who has none signs in first, and then gets what they asked for. */
export function useLeadGate({showLeadSuccessScreen, onLeave, onLogin, ...asked}: LeadGate) {
  const openLogin = usePush(SHARED_ROUTES.LOGIN_STACK_NAVIGATOR)
  const isSingleTap = useSingleTap()
  const navigation = useNavigation()
  const guard = use(ListerGuard)
  const {mayReachLister = guard} = asked
  const lastPress = useRef<Press>(undefined)

  async function goOn(press: Press) {
    const {leadType, action, title} = press
    lastPress.current = press
    // The tokens, not the user's record: offline there may be none.
    if (login.tokens()) {
      const mayGoOn = !mayReachLister || (await mayReachLister())
      // Who has left the page meanwhile has changed their mind, and who has pressed again gets it once.
      const isWanted = () => navigation.isFocused() && lastPress.current === press
      if (mayReachLister && !isWanted()) return
      if (mayGoOn && ((await action()) !== false || !isWanted())) return
    }

    const onSuccessLogin = (method?: string) => {
      onLogin?.(PRODUCT_SOURCE, method)
      action()
    }
    onLeave?.()
    openLogin?.({title, productSource: PRODUCT_SOURCE, isGatingLeadFlow: true, showLeadSuccessScreen, leadType, handlers: {onSuccessLogin}})
  }

  return (press: Press) => {
    if (isSingleTap()) void goOn(press)
  }
}
