import {useEffect, useState} from 'react'
import {useStore} from '@/core/store/useStore'
import {Button} from '@/design-system/button/Button'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import type {LeadType, SignInMethod} from '@kvt/user/Gate'
import {userMembers} from '@kvt/user/useUser'
import {leave, SignInPage} from './SignInPage'
import {t} from './texts'

declare module '@kvt/base/routes' {
  interface RouteParams {
    VerifySuccess: {
      method: SignInMethod
      hasAccount: boolean
      /** They came to prove an address, and didn’t ask to log in. */
      isCheck?: boolean
    }
  }
}

/** Milliseconds to read it, where what follows opens by itself. */
const READING = 3000

/** What was pressed before goes on once this has closed. */
const nextWords: Record<LeadType, 'contact_lister_message' | 'report_listing_verify_success_message' | 'whatsapp2_verify_success_message'> =
  {
    call: 'contact_lister_message',
    sms: 'contact_lister_message',
    whatsApp: 'contact_lister_message',
    enquiry: 'contact_lister_message',
    whatsApp2: 'whatsapp2_verify_success_message',
    reportListing: 'report_listing_verify_success_message',
  }

/** Says that it has worked, and for whom. */
export function VerifySuccessScreen({route, navigation}: ScreenProps<'VerifySuccess'>) {
  const {method, hasAccount, isCheck} = route.params
  const {gate} = useStore(userMembers)
  const [{triggerPoint, isListerAgent, autoRedirection}] = useState(gate.purpose)
  // Whichever way it is left, somebody is signed in now.
  useEffect(() => gate.pass(method), [gate, method])
  useEffect(() => {
    if (!autoRedirection) return
    const timer = setTimeout(() => leave(navigation), READING)
    return () => clearTimeout(timer)
  }, [autoRedirection, navigation])

  const words = [
    triggerPoint && t(nextWords[triggerPoint], {lister: isListerAgent ? 'agent' : 'developer'}),
    hasAccount ? undefined : t('account_created'),
  ]
  return (
    <SignInPage
      title={t(isCheck ? 'verification_success' : hasAccount ? 'log_in_success' : 'sign_up_success')}
      description={words.filter(Boolean).join(' ')}
    >
      {!autoRedirection && (
        <Button onPress={() => leave(navigation)}>
          <Button.Text>{t('continue')}</Button.Text>
        </Button>
      )}
    </SignInPage>
  )
}
