export const Country = {Malaysia: 'my', Singapore: 'sg', Thailand: 'th'} as const
export type Country = (typeof Country)[keyof typeof Country]

export const Locale = {English: 'en', Thai: 'th'} as const
export type Locale = (typeof Locale)[keyof typeof Locale]

/** English first: the language preferences offer a market's row in this order. */
export const DEFAULT_LOCALE = {
  sg: {en: 'en-SG'},
  my: {en: 'en-MY'},
  th: {en: 'en-TH', th: 'th-TH'},
} as const satisfies Record<Country, Partial<Record<Locale, string>>>

export const SupportedLanguageList = ['en-SG', 'en-MY', 'en-TH', 'th-TH'] as const
export type LocaleCode = (typeof SupportedLanguageList)[number]

/** Names as back-end services write them. */
export const CountryName = {my: 'malaysia', sg: 'singapore', th: 'thailand'} as const satisfies Record<Country, string>

export const COUNTRY_NAME = {my: 'Malaysia', sg: 'Singapore', th: 'Thailand'} as const satisfies Record<Country, string>
export const COUNTRY_CALLING_CODE = {my: '+60', sg: '+65', th: '+66'} as const satisfies Record<Country, string>

/** Markets where agents keep market-watch lists in place of saved searches. */
export const MarketWatchEnabledCountries: readonly Country[] = ['sg', 'my']
export const SellSearchTabEnabledCountries: readonly Country[] = ['sg']

export const localesOf = (country: Country): LocaleCode[] => Object.values(DEFAULT_LOCALE[country])

export function languageOf(locale: LocaleCode): Locale {
  return locale === 'th-TH' ? 'th' : 'en'
}
