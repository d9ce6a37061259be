import {getCountryCallingCode, type CountryCode} from 'libphonenumber-js/min'
import type {Locale} from '@/core/config/markets'
import {isCountryDialCodeMatch} from '@/core/text/validation'
import names from './countryNames.json'

export interface PhoneCountry {
  code: CountryCode
  name: string
  dialCode: string
  flag: string
}

/** Where most of the numbers of our users come from. */
const HIGHLIGHTED: readonly CountryCode[] = ['CN', 'MY', 'SG', 'TH', 'VN']

/** Two letters of another alphabet make a flag. */
const flagOf = (code: string) => String.fromCodePoint(...[...code].map(letter => 0x1f1a5 + letter.charCodeAt(0)))

export const dialCodeOf = (code: CountryCode) => `+${getCountryCallingCode(code)}`

/** All countries that have numbers, by name. */
export function phoneCountriesIn(language: Locale): PhoneCountry[] {
  const {compare} = new Intl.Collator(language)
  return (Object.keys(names) as CountryCode[])
    .map(code => ({code, name: names[code][language], dialCode: dialCodeOf(code), flag: flagOf(code)}))
    .sort((a, b) => compare(a.name, b.name))
}

/** The country of a number that an account keeps; several share a calling code. */
export const countryOfDialCode = (own: CountryCode, dialCode?: string): CountryCode | undefined =>
  [own, ...HIGHLIGHTED, ...(Object.keys(names) as CountryCode[])].find(code =>
    isCountryDialCodeMatch(getCountryCallingCode(code), dialCode),
  )

/** The rows of the list: those that somebody looks for, or all, after the usual ones. */
export function shownCountries(countries: readonly PhoneCountry[], typed: string) {
  const sought = typed.trim().toLowerCase()
  if (!sought) return {highlighted: countries.filter(({code}) => HIGHLIGHTED.includes(code)), others: countries}
  const others = countries.filter(({name, dialCode}) => name.toLowerCase().includes(sought) || dialCode.includes(sought))
  return {highlighted: [], others}
}
