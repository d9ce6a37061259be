/*
 * Verifies a one-time code for a login, a sign-up or a change of mobile number. The route's
 * verificationType picks the texts, the tracking and the way out, while the otp view model from
 * the login store holds the code, the sending state and the errors. The first effect sets the
 * model up for the contact, typing feeds it, and its isCodeReady and isDone flags drive the
 * effects that track the attempt and move on.
 */
import {observer} from 'mobx-react-lite'
import {useEffect, useLayoutEffect, useRef, type ComponentRef} from 'react'
import {StyleSheet, View, type TextInput} from 'react-native'
import {OTP_LENGTH, OtpVerificationType} from '@/core/account/oneTimeCode'
import {OtpTextField} from '@/core/account/OtpTextField'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {focusOnArrival} from '@/core/navigation/focusOnArrival'
import {Button} from '@/design-system/button/Button'
import {MarkedText} from '@/design-system/text/MarkedText'
import {Text} from '@/design-system/text/Text'
import type {Consent} from '@zv/base/account/Consent'
import {useLoader} from '@zv/base/hooks/useLoader'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import type {LoginParams} from '@zv/navigation/RouteParams'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {formatAuthErrorMessage} from './formatAuthErrorMessage'
import {loginMembers} from './loginMembers'
import {LoginPage} from './LoginPage'
import {loginTexts} from './texts/loginTexts'
import {useLeaveLogin} from './useLeaveLogin'
import {useLoginEvents} from './useLoginEvents'

/**
 * Declaration merging adds this route's params to the shared interface, beside those of other
 * screens.
 */
declare module '@zv/base/routes/routes' {
  interface RouteParams {
    OTP_SCREEN: LoginParams & {
      /** An e-mail address, or the mobile number to verify. */
      targetAccount: string
      /**
       * Left out, it counts as Login.
       */
      verificationType?: OtpVerificationType
      consents?: readonly Consent[]
    }
  }
}

/**
 * A description from here shows only once the code is sent. While it is being sent, or after that
 * has failed, the screen puts a text about the sending in its place.
 */
const texts = {
  [OtpVerificationType.Login]: {title: 'login_otp_title', description: 'login_otp_description'},
  [OtpVerificationType.SignUp]: {title: 'otp_title_email_verifying', description: 'signup_otp_description'},
  [OtpVerificationType.PhoneNumberChange]: {title: 'verify_mobile_number', description: 'verify_mobile_number_description'},
} as const

/**
 * The texts come first, so that the first render finds its labels. If they fail to load, the
 * promise rejects and no component is handed out.
 */
export async function loadOtpScreen() {
  await loginTexts.load()
  return OtpScreen
}

const OtpScreen = observer(function OtpScreen({route: {params}, navigation}: ScreenProps<'OTP_SCREEN'>) {
  const {targetAccount, verificationType = OtpVerificationType.Login, consents} = params
  const isPhone = verificationType === OtpVerificationType.PhoneNumberChange
  const isSignUp = verificationType === OtpVerificationType.SignUp
  const {t} = useLocale()
  const {loginScreen} = useAutomationTest()
  const {otpViewModel: otp} = useStore(loginMembers)
  const track = useLoginEvents(params, {cancel: isSignUp ? 'RegistrationCancelAttempt' : undefined})
  const leave = useLeaveLogin(params)
  const field = useRef<ComponentRef<typeof TextInput>>(null)

  useLayoutEffect(() => navigation.setOptions({title: t(texts[verificationType].title)}), [navigation, t, verificationType])

  useEffect(() => {
    // A mobile number goes in without its plus, so '+6500000000' becomes '6500000000'. An e-mail
    // address stays as it is, since a plus may belong to it.
    void otp.setupModel({contact: isPhone ? targetAccount.replace('+', '') : targetAccount, verificationType, consents})
    // As the cleanup, reset runs on leaving and before each new set-up. React calls it without a
    // receiver, so it has to work detached from the model. The consents are compared by identity:
    // a new array with the same items sets the model up again.
    return otp.reset
  }, [otp, isPhone, targetAccount, verificationType, consents])

  useLayoutEffect(() => focusOnArrival(field), [])

  const {isCodeReady, isDone, error} = otp
  const descriptions = {loading: 'otp_sending', success: texts[verificationType].description, failure: 'otp_not_sent'} as const
  const {setIsLoading} = useLoader()
  // The model has one loading flag for sending and checking. With a complete code it counts as
  // checking and turns on the loader; without one, the resend button shows it instead.
  const isChecking = isCodeReady && otp.isLoading
  useEffect(() => {
    setIsLoading(isChecking)
    // Leaving in the middle of a check would otherwise keep the loader on.
    return () => setIsLoading(false)
  }, [setIsLoading, isChecking])

  // Depending on isCodeReady alone gives one event for each time the code becomes complete,
  // however often the screen renders in between.
  useEffect(() => {
    if (!isCodeReady || isPhone) return
    if (isSignUp) track('ClickRegistrationOTPVerification')
    else track('LoginSubmitAttempt', 'Otp')
    // oxlint-disable-next-line react/exhaustive-deps
  }, [isCodeReady])

  // A check may end after the user has moved to another page, and then nothing must navigate from
  // here.
  useEffect(() => {
    if (isDone && navigation.isFocused()) goOn()
    // oxlint-disable-next-line react/exhaustive-deps
  }, [isDone])

  // A sign-up goes on to the password page unless both lead flags are set. With both set it takes
  // the last branch, where leave puts the lead success screen in place of the login.
  function goOn() {
    if (isPhone) {
      // Closes this screen first, so that a handler which navigates starts from the page beneath.
      navigation.goBack()
      params.handlers?.onSuccessLogin?.('otp')
    } else if (isSignUp && !(params.isGatingLeadFlow && params.showLeadSuccessScreen)) {
      track('RegistrationSuccessful')
      // There is no way back into the login for who is signed in.
      navigation.reset({index: 0, routes: [{name: ROUTES.SET_PASSWORD_SCREEN, params: {...params, email: targetAccount}}]})
    } else {
      track('LoginSuccessful', 'Otp')
      leave('otp')
    }
  }

  // Focus returns to the field at once, without waiting for the answer, because the press was on a
  // button outside it.
  function retry() {
    void otp.retry()
    field.current?.focus()
  }

  function resend() {
    if (!isPhone) track(isSignUp ? 'ClickRegistrationResendOTP' : 'ClickLoginResendOTP')
    void otp.generateOtp()
    field.current?.focus()
  }

  return (
    <LoginPage
      instruction={
        <MarkedText typography="body/m" marked={{typography: 'label/m', ...injectViewId(loginScreen.confirmationEmailText)}}>
          {t(descriptions[otp.sending], {email: targetAccount})}
        </MarkedText>
      }
      failure={otp.failure}
      failedText={isPhone ? 'error_verify_mobile_number' : undefined}
      onRetry={retry}
    >
      <View style={styles.code}>
        <OtpTextField
          ref={field}
          label={t('one_time_code')}
          value={otp.otpCode}
          onValueChange={otp.handleCodeChange}
          disabled={otp.isMaxLimitReached}
          error={Boolean(error)}
          id={Array.from({length: OTP_LENGTH}, (_, index) => `${loginScreen.otpField}-${index}`)}
        />
        {error ? (
          <Text role="alert" typography="body/xs" color="text/error/primary">
            {formatAuthErrorMessage(error, t)}
          </Text>
        ) : null}
      </View>
      <View>
        {isPhone || otp.sending === 'failure' ? null : (
          <Text typography="body/xs" color="text/active/secondary">
            {t('otp_not_receive_description')}
          </Text>
        )}
        <Button
          type="tertiary"
          disabled={otp.isResendDisabled}
          loading={otp.isLoading && !isChecking}
          style={styles.resend}
          onPress={resend}
        >
          <Button.Text>{otp.timerText ? t('otp_resend_code_in', {seconds: otp.timerText}) : t('otp_resend_code')}</Button.Text>
        </Button>
      </View>
    </LoginPage>
  )
})

const styles = StyleSheet.create({
  code: {gap: 12},
  resend: {alignSelf: 'flex-start', paddingHorizontal: 0},
})
