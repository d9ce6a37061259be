import {Environment} from '@/core/config/Environment'
import {type Country, type LocaleCode, SupportedLanguageList} from '@/core/config/markets'
import {type Service, serviceAddress} from '@/core/network/serviceAddress'
import {buildConfig} from '@/platform/build-config'
import {addressOf} from '@/platform/build-config/addressOf'
import {serviceOrigin} from '@/platform/service-origin'

type AddressTable<Market extends string> = Record<Market, Record<Environment, string>>

function tableOf<Market extends string>(markets: readonly Market[], address: (market: Market, environment: Environment) => string) {
  const row = (market: Market) => Object.fromEntries(Object.values(Environment).map(name => [name, address(market, name)]))
  return Object.fromEntries(markets.map(market => [market, row(market)])) as AddressTable<Market>
}

const countries = ['sg', 'my', 'th'] as const

const byCountry = (service: Service, path = ''): AddressTable<Country> =>
  tableOf(countries, (country, environment) => serviceAddress(service, environment, country) + path)

/** The market of a locale code: "en-SG" gives "sg". */
const countryOf = (locale: LocaleCode) => locale.slice(3).toLowerCase()

const site = (country: string, environment: Environment) => serviceAddress('site', environment, country, buildConfig.WEB_URL)

const projectPaths: Record<LocaleCode, string> = {
  'en-SG': '/project/{{projectName}}-{{projectId}}',
  'en-MY': '/condo/{{projectName}}-{{projectId}}',
  'en-TH': '/en/project/{{projectId}}-{{projectName}}',
  'th-TH': '/โครงการ/{{projectId}}-{{projectName}}',
}

export const agentRealTimeNotificationsUrl = byCountry('agentNotifications')
export const autoCompleteUrl = byCountry('autoComplete', '/v1')
export const marketplaceBffUrl = byCountry('marketplaceBff')

/** English lies in a folder of Thailand's site. */
export const regionBaseUrl = tableOf(
  SupportedLanguageList,
  (locale, environment) => site(countryOf(locale), environment) + (locale === 'en-TH' ? '/en' : ''),
)

/** Where people can look at that site: until a build has one of its own, the sandbox shows its pages. */
const visible = (locale: LocaleCode, environment: Environment, address: string) =>
  buildConfig.HAS_SITE || addressOf(buildConfig, 'site', environment, countryOf(locale)) ? address : `${serviceOrigin}/pages/${locale}`

export const visibleSiteUrl = tableOf(SupportedLanguageList, (locale, environment) =>
  visible(locale, environment, regionBaseUrl[locale][environment]),
)
export const projectDetailsUrl = tableOf(
  SupportedLanguageList,
  (locale, environment) => visible(locale, environment, site(countryOf(locale), environment)) + projectPaths[locale],
)

/** Thailand has no commercial site. */
export const commercialUrl: Partial<AddressTable<Country>> = tableOf(['sg', 'my'], (country, environment) =>
  serviceAddress('commercialSite', environment, country, `https://commercial.zorvani.example/${country}`),
)
