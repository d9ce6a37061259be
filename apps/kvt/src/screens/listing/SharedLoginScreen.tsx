import {useEffect, useEffectEvent} from 'react'
import {LeadType} from '@/core/enquiry/enquiryTypes'
import {useStore} from '@/core/store/useStore'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import type {LeadType as TriggerPoint, SignInMethod} from '@kvt/user/Gate'
import {userMembers} from '@kvt/user/useUser'

declare module '@kvt/base/routes' {
  interface RouteParams {
    LOGIN_STACK_NAVIGATOR: {
      /** Somebody wants to reach a lister, and didn't come for the login itself. */
      isGatingLeadFlow?: boolean
      leadType?: LeadType
      handlers?: {onSuccessLogin?: (method?: SignInMethod) => void}
    }
  }
}

const triggerPoints: Partial<Record<LeadType, TriggerPoint>> = {
  [LeadType.Call]: 'call',
  [LeadType.WhatsApp]: 'whatsApp',
  [LeadType.Email]: 'enquiry',
}

/** Where the shared features send somebody to log in: on to the gate that everybody passes here, and back with the word that they have. */
export function SharedLoginScreen({route, navigation}: ScreenProps<'LOGIN_STACK_NAVIGATOR'>) {
  const {gate} = useStore(userMembers)
  const goOn = useEffectEvent(() => {
    const {isGatingLeadFlow, leadType, handlers} = route.params
    const triggerPoint = leadType && triggerPoints[leadType]
    void gate
      .open(triggerPoint ? {triggerPoint, isListerAgent: true, source: 'pdp'} : {source: 'meLogin'})
      .then(method => method && handlers?.onSuccessLogin?.(method))
    navigation.replace('Gating', {screen: isGatingLeadFlow ? 'VerifyEmail' : 'LoginSignUp'})
  })
  useEffect(() => goOn(), [])
  return null
}
