import {observer} from 'mobx-react-lite'
import {useEffect, useRef, useState, type ComponentRef} from 'react'
import {View, type TextInput} from 'react-native'
import {OtpTextField} from '@/core/account/OtpTextField'
import {focusOnArrival} from '@/core/navigation/focusOnArrival'
import {useStore} from '@/core/store/useStore'
import {Button} from '@/design-system/button/Button'
import {Text} from '@/design-system/text/Text'
import {logEvent} from '@kvt/analytics/logEvent'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {userMembers} from '@kvt/user/useUser'
import {CODE_LENGTH, CodeCheck} from './CodeCheck'
import {SendFailure} from './SendButton'
import {SignInPage} from './SignInPage'
import {t} from './texts'

declare module '@kvt/base/routes' {
  interface RouteParams {
    VerifyCode: {
      recipient: string
      hasAccount: boolean
      /** Of somebody who is signed in already: the code proves the number, and nobody else's login takes the place of theirs. */
      isNumber?: boolean
    }
  }
}

/** Signs somebody in by a code that only they can read. */
export const VerifyCodeScreen = observer(function VerifyCodeScreen({route, navigation}: ScreenProps<'VerifyCode'>) {
  const {recipient, hasAccount, isNumber} = route.params
  const {user, gate, authenticator} = useStore(userMembers)
  const field = useRef<ComponentRef<typeof TextInput>>(null)
  const [check] = useState(
    () =>
      new CodeCheck({
        authenticator,
        recipient,
        async prove(otpId, code) {
          if (isNumber) {
            await authenticator.otpLogin(recipient, otpId, code)
            if (!navigation.isFocused()) return
            gate.pass('otp')
            navigation.getParent()?.goBack()
            return
          }
          await user.signIn(authenticator.otpLogin(recipient, otpId, code))
          if (navigation.isFocused()) navigation.replace('VerifySuccess', {method: 'otp', hasAccount})
        },
      }),
  )
  useEffect(() => {
    void check.send()
    return check.stop
  }, [check])
  useEffect(() => focusOnArrival(field), [])

  function resend() {
    const {source, target} = gate.purpose
    logEvent('navigation', {
      category: 'gatingEnquirer',
      action: hasAccount ? 'gatingLoginResendCode' : 'signupResendCode',
      label: source,
      source,
      target,
    })
    void check.send()
    field.current?.focus()
  }

  const {code, problem, secondsToWait, sending, checking} = check
  const failure = sending.failure ?? checking.failure
  return (
    <SignInPage title={t('verify_code_title')} description={t('verify_code_sent', {recipient})}>
      <View style={{gap: 12}}>
        <OtpTextField
          ref={field}
          label={t('one_time_code')}
          length={CODE_LENGTH}
          value={code}
          onValueChange={check.type}
          disabled={checking.isLoading}
          error={Boolean(problem)}
        />
        {problem ? (
          <Text role="alert" typography="body/xs" color="text/error/primary">
            {t(problem)}
          </Text>
        ) : failure ? (
          <SendFailure failure={failure} />
        ) : isNumber ? null : (
          <Text typography="body/xs" color="text/active/secondary">
            {t('check_spam')}
          </Text>
        )}
      </View>
      <Button type="secondary" disabled={secondsToWait > 0 || sending.isLoading} onPress={resend}>
        <Button.Text>{secondsToWait > 0 ? t('resend_code_in', {seconds: secondsToWait}) : t('resend_code')}</Button.Text>
      </Button>
      {hasAccount && (
        <Button type="tertiary" onPress={() => navigation.replace('LoginWithPassword', {email: recipient})}>
          <Button.Text>{t('use_password')}</Button.Text>
        </Button>
      )}
    </SignInPage>
  )
})
