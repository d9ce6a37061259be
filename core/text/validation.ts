import {commonRegexp} from './commonRegexp'

export function isEmailValid(text: string): boolean {
  return commonRegexp.email.test(text)
}

/** A name as people write theirs: letters of any script, and the marks of "Anne-Marie", "O'Neil", "Raj s/o Kumar" or "Lim @ Hassan". */
export function isAlphabeticalOnly(text: string): boolean {
  return text.trim() !== '' && !/[!-&*+0-?[-`{-~]|\S@|@\S/.test(text)
}

/** A mobile number of Singapore without its calling code. */
export function isSingaporeNumberValid(text: string): boolean {
  return /^[89]\d{7}$/.test(text)
}

/** The user's country comes without the plus sign of a dial code. */
export function isCountryDialCodeMatch(dialCode: string, mobileCountry?: string | number | null): boolean {
  return Boolean(mobileCountry) && dialCode.replace('+', '') === String(mobileCountry).replace('+', '')
}

// The rules of a new password, each shown with its own mark.
export function isAlphaNumeric(text: string): boolean {
  return /[a-z]/i.test(text) && /\d/.test(text)
}
export function isContainsCapitalCharacter(text: string): boolean {
  return /[A-Z]/.test(text)
}
export function isContainsSpecialCharacter(text: string): boolean {
  return /[^\sA-Za-z0-9]/.test(text)
}
