import {namesOf} from '@/core/text/namesOf'

export const LoginEventAction = namesOf(
  'ViewSignInRegistration',
  'ViewingRegistration',
  'ClickSignInRegistrationSubmitAttempt',
  'ClickFacebookSignInRegistrationSubmitAttempt',
  'ClickGoogleSignInRegistrationSubmitAttempt',
  'ClickAppleSignInRegistrationSubmitAttempt',
  'ClickRegistrationEmailVerification',
  'ClickRegistrationOTPVerification',
  'ClickRegistrationResendOTP',
  'ClickLoginResendOTP',
  'ClickRegistrationSavePassword',
  'ClickRegistrationSkipPassword',
  'LoginSubmitAttempt',
  'LoginSuccessful',
  'LoginCancelAttempt',
  'RegistrationSuccessful',
  'RegistrationCancelAttempt',
  'GoogleLoginSuccessful',
  'FacebookLoginSuccessful',
  'AppleLoginSuccessful',
)
export type LoginEventAction = keyof typeof LoginEventAction

export const LoginPasswordType = namesOf('Password', 'Otp')
export type LoginPasswordType = keyof typeof LoginPasswordType

export const LoginProductSource = namesOf('HideListing', 'LeadGating', 'ReportListing', 'SaveSearch', 'Shortlist')
export type LoginProductSource = keyof typeof LoginProductSource
