import {addressOf} from './addressOf.ts'
import {type BuildConfig, buildConfigOf} from './buildConfigs.ts'
import {operatorForm, usualForm} from './operatorForm.ts'
import {services, sitePages} from './services.ts'

export type Env = Record<string, string | undefined>
type Fields = Record<string, unknown>

const isRecord = (value: unknown): value is Fields => typeof value === 'object' && value !== null && !Array.isArray(value)

export function recordIn(text: string): Fields | undefined {
  try {
    const value: unknown = JSON.parse(text)
    return isRecord(value) ? value : undefined
  } catch {
    return undefined
  }
}

export const secureAddress = /^https:\/\/[^/\s]+\S*$/
/** Developers' machines answer without protection. */
const addressForm = ({RELEASE}: Env) => (RELEASE ? secureAddress : /^https?:\/\/\S+$/)

const either = (names: readonly string[]) => `(${names.join('|')})`
/** "auth", "auth.my", "auth.my.Staging"; in Thailand each language may have pages of its own. */
const addressed = new RegExp(
  `^(${either(Object.keys(services))}(\\.(sg|my|th|kvt))?|pages/${either(Object.values(sitePages).flat())}(\\.(sg|my|th|en-TH|th-TH))?)(\\.(Integration|Staging|Production))?$`,
)

/** What is wrong with `SERVICE_ADDRESSES`, and in a release also what only the operator can know. */
export function* wrongAddresses(env: Env) {
  for (const [name, address] of Object.entries(recordIn(env.SERVICE_ADDRESSES || '{}') ?? {})) {
    if (!addressed.test(name)) yield `"${name}" is none of those in platform/build-config/services.ts`
    else if (address && !addressForm(env).test(String(address))) yield `"${name}" has to begin with https://`
  }
  if (!env.RELEASE) return
  const build = buildConfigOf(env)
  const isNamed = (name: string, market: string = build.COUNTRY) => Boolean(addressOf(build, name, 'Production', market))
  const pages = sitePages[build.BUILD_PROFILE === 'kvt' ? 'kelmora' : 'zorvani'].map(page => `pages/${page}`)
  const needed = [...(build.COUNTRY === 'my' ? ['transactionSite'] : []), ...(isNamed('pages') ? [] : pages)]
  const missing = needed.filter(name => !isNamed(name) && !(isNamed(name, 'en-TH') && isNamed(name, 'th-TH')))
  if (missing.length > 0) yield `they lack ${missing.join(', ')}`
}

type Name = keyof typeof operatorForm

/** Settings that the app opens or asks as they are. */
const addresses: (Name | keyof typeof usualForm)[] = ['openDataLicence', 'listingFeedbackForm', 'mapsWebsite', 'mapsApi', 'videoSite']

/** By these the services know the app, and they refuse one without. Kelmora sends only the first two. */
const credentialsOf = ({BUILD_PROFILE, COUNTRY}: BuildConfig): (Name | `${Name}.${string}`)[] => [
  'clients.Production.clientId',
  'clients.Production.clientSecret',
  ...(BUILD_PROFILE === 'kvt' ? [] : ([`applicationTokens.${COUNTRY}`, 'formEnquiryToken'] as const)),
]

const valueAt = (path: string, fields: Fields) =>
  path.split('.').reduce<unknown>((value, key) => (isRecord(value) ? value[key] : undefined), fields)

/** What is wrong with `OPERATOR_SETTINGS`, and in a release also what would stay the sandbox's or be refused by the services. */
export function* wrongOperatorSettings(env: Env) {
  const told = recordIn(env.OPERATOR_SETTINGS || '{}') ?? {}
  yield* wrongKinds({...operatorForm, ...usualForm}, told)
  for (const name of addresses) if (told[name] && !addressForm(env).test(String(told[name]))) yield `"${name}" has to begin with https://`
  if (!env.RELEASE) return
  const missing = Object.keys(operatorForm).filter(key => !(key in told))
  if (missing.length > 0) yield `they lack ${missing.join(', ')}`
  const empty = credentialsOf(buildConfigOf(env)).filter(path => path.split('.')[0] in told && !String(valueAt(path, told) ?? '').trim())
  if (empty.length > 0) yield `these may not be empty: ${empty.join(', ')}`
}

/** An empty text stands for whatever somebody doesn't have. */
function* wrongKinds(form: Fields, told: Fields, path = ''): Iterable<string> {
  for (const [key, value] of Object.entries(told)) {
    const name = path + key
    const kind = form[key]
    if (kind === undefined) yield `"${name}" is none of them`
    else if (value === '') continue
    else if (Array.isArray(kind)) {
      if (!Array.isArray(value) || value.some(entry => typeof entry !== 'string')) yield `"${name}" has to be a list of texts`
    } else if (!isRecord(kind)) {
      if (typeof value !== 'string') yield `"${name}" has to be a text`
    } else if (isRecord(value)) yield* wrongKinds(kind, value, `${name}.`)
    else yield `"${name}" has to be a record of ${Object.keys(kind).join(', ')}`
  }
}
