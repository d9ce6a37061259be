/** What a one-time code is for, as the services number it. */
export enum OtpVerificationType {
  Login,
  SignUp,
  PhoneNumberChange,
}

export const OTP_LENGTH = 6
/** Failed codes before further tries are refused for a while. */
export const MAX_RETRY_COUNT = 3
