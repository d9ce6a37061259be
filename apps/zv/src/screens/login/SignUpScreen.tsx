/*
 * Presents the benefits of an account and the consents on offer, then leads on to the verification
 * of the e-mail address from the route, which is shown but cannot be edited. The ticks live in the
 * login view model and not in this component. On verifying, the chosen consents travel to the OTP
 * screen in its params, together with the sign-up type.
 */
import {observer} from 'mobx-react-lite'
import {StyleSheet, View} from 'react-native'
import {OtpVerificationType} from '@/core/account/oneTimeCode'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {Button} from '@/design-system/button/Button'
import {Checkbox} from '@/design-system/selection/checkbox/Checkbox'
import {MarkedText} from '@/design-system/text/MarkedText'
import {Text} from '@/design-system/text/Text'
import type {Consent} from '@zv/base/account/Consent'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {TextField} from '@zv/kit/controls/text/TextField'
import {Icon} from '@zv/kit/icons/font/Icon'
import {IconConsumer} from '@zv/kit/icons/font/IconConsumer'
import type {LoginParams} from '@zv/navigation/RouteParams'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {usePreload} from '@zv/navigation/usePreload'
import {Agreement} from './Agreement'
import {loginMembers} from './loginMembers'
import {LoginPage} from './LoginPage'
import {useLoginEvents} from './useLoginEvents'

declare module '@zv/base/routes/routes' {
  interface RouteParams {
    SIGN_UP_SCREEN: LoginParams & {email: string}
  }
}

/**
 * Literal types let t accept these as text keys; they serve as React keys too, so each must be
 * unique.
 */
const benefits = ['signup_benefit_1', 'signup_benefit_2', 'signup_benefit_3'] as const
/**
 * The texts carry bold tags for MarkedText. The checkbox label uses the same text with those tags
 * stripped, so that a screen reader gets plain words.
 */
const consentTexts = {PrivacyPolicy: 'privacy_policy_consent_description', News: 'sign_subscription_description'} as const

/** What an account is good for, and what its owner agrees to. Nothing has to be ticked. */
export const SignUpScreen = observer(function SignUpScreen({route: {params}, navigation}: ScreenProps<'SIGN_UP_SCREEN'>) {
  const {email} = params
  const {t} = useLocale()
  const {loginScreen} = useAutomationTest()
  const track = useLoginEvents(params, {view: 'ViewingRegistration', cancel: 'RegistrationCancelAttempt'})
  // The password page follows only after the code is verified, so asking for it here gives it that
  // whole step to load.
  usePreload('SET_PASSWORD_SCREEN')

  // Both come from the model during an observed render, so a tick renders the screen again.
  // toggleConsent is called detached from the model and must not rely on its receiver.
  const {selectedConsents, toggleConsent, isVerifyEmailTnCAvailable} = useStore(loginMembers).loginViewModel
  // The position becomes part of the checkbox's test id. News ends in 1 when the privacy policy is
  // offered before it, and in 0 when it stands alone.
  const offered: Consent[] = isVerifyEmailTnCAvailable ? ['PrivacyPolicy', 'News'] : ['News']

  function verify() {
    track('ClickRegistrationEmailVerification')
    // The login params are passed along because the OTP screen needs their handlers and lead flags
    // to find its way out.
    navigation.navigate(ROUTES.OTP_SCREEN, {
      ...params,
      targetAccount: email,
      verificationType: OtpVerificationType.SignUp,
      consents: selectedConsents,
    })
  }

  return (
    <LoginPage instruction={t('signup_description')}>
      <View style={styles.benefits}>
        {benefits.map(benefit => (
          <View key={benefit} style={styles.row}>
            <IconConsumer name={Icon.Ok} style={styles.tick} />
            <Text typography="body/s" style={styles.text}>
              {t(benefit)}
            </Text>
          </View>
        ))}
      </View>
      <TextField label={t('email_address')} value={email} editable={false} id={loginScreen.emailTextBox} />
      <Button onPress={verify} {...injectViewId(loginScreen.verifyEmailBtn)}>
        <Button.Text>{t('signup_verify_email')}</Button.Text>
      </Button>
      {offered.map((consent, index) => (
        <View key={consent} style={styles.row}>
          <Checkbox
            aria-label={t(consentTexts[consent]).replace(/<\/?b>/g, '')}
            checked={selectedConsents.includes(consent)}
            onCheckedChange={() => toggleConsent(consent)}
            style={styles.box}
            {...injectViewId(`${loginScreen.subscriptionCheckBox}-${index}`)}
          />
          <MarkedText typography="body/xs" style={styles.text} onLinkPress={() => navigation.navigate(ROUTES.PRIVACY_POLICY_LOGIN)}>
            {t(consentTexts[consent])}
          </MarkedText>
        </View>
      ))}
      <Agreement text={isVerifyEmailTnCAvailable ? 'verify_email_tnc' : undefined} />
    </LoginPage>
  )
})

/**
 * The text takes the width left in its row, so long lines wrap there. The negative margin makes
 * the checkbox claim 20 less in width and height than it measures.
 */
const styles = StyleSheet.create({
  benefits: {gap: 8},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12},
  tick: {fontSize: 18},
  text: {flex: 1},
  box: {margin: -10},
})
