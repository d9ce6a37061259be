import {buildConfig} from '@/platform/build-config'
import type {operatorForm, usualForm} from '@/platform/build-config/operatorForm'
import type {Environment} from './Environment'
import type {Country} from './markets'

interface ClientCredentials {
  clientId: string
  clientSecret: string
}

export interface OperatorSettings {
  /** How the app names itself to the services. */
  clients: Record<Environment, ClientCredentials>
  applicationTokens: Record<Country, string>
  /** Digits with the country code, no plus sign; empty where there is none. */
  whatsappBusinessNumbers: Record<Country, string>
  commercialWhatsappBusinessNumber: string
  /** Where people write about developers' projects. */
  developerWhatsappNumbers: Record<Country, string>
  /** Lets the app send people's forms: what follows "Basic ". */
  formEnquiryToken: string
  customerCareEmail: string
  /** Of Kelmora, whose business accounts call: the office and a mobile phone. */
  customerCarePhones: string[]
  /** What Kelmora's data service calls the countries of people's phones, by the prefix of their numbers. */
  phoneCodes: Record<string, string>
  /** The maker's web sites. People leave for any other one with a warning. */
  ownDomains: string[]
  /** Tells under which terms the state publishes its data. */
  openDataLicence: string
  /** A portal that adverts may not name, and the country ending of its web address. */
  competitor: {name: string; ending: string}
  /** Who runs the app, and the number in the market's register. */
  companies: Record<Country, {name: string; number: string}>
  /** The code of the account at the ad server. */
  adNetworkCode: string
  /** Of the one that banks pay into. */
  mortgageAdNetworkCode: string
  adServerKey: string
  /** The template of its account that fills the top of the home page; without one there is a plain banner. */
  mastheadTemplateId: string
  /** Web page where people tell what is wrong with a verified listing. */
  listingFeedbackForm: string
  /** Where uploaded videos lie, on any of its sub-domains. Embedded from there they play as files. */
  mediaHost: string
  /** The public maps service whose page or app shows directions. */
  mapsWebsite: string
  /** Its services, for builds with a key. */
  mapsApi: string
  /** The public video site that agents use. Without one the sandbox speaks for it. */
  videoSite: string
}

type OwnSetting = keyof typeof operatorForm

// Real values come with the build and are never committed. These serve the sandbox, and no release goes out with them.
const sandboxSettings: Pick<OperatorSettings, OwnSetting> = {
  clients: {
    Integration: {clientId: 'sandbox-client', clientSecret: 'integration-secret'},
    Staging: {clientId: 'sandbox-client', clientSecret: 'staging-secret'},
    Production: {clientId: 'sandbox-client', clientSecret: 'production-secret'},
  },
  applicationTokens: {sg: 'sandbox-token-sg', my: 'sandbox-token-my', th: 'sandbox-token-th'},
  whatsappBusinessNumbers: {sg: '6580000001', my: '', th: ''},
  commercialWhatsappBusinessNumber: '6580000002',
  developerWhatsappNumbers: {sg: '6580000003', my: '60380000003', th: ''},
  formEnquiryToken: 'c2FuZGJveDpmb3Jtcw',
  customerCareEmail: 'care@zorvani.example',
  customerCarePhones: ['+60 3-8000 0005', '+60 12-800 0005'],
  phoneCodes: {'+60': 'PHONE_CODE_MY', '+65': 'PHONE_CODE_SG'},
  ownDomains: ['zorvani.example', 'quenlo.example', 'kelmora.example'],
  openDataLicence: 'https://open-data.example/open-data-licence',
  competitor: {name: 'Otherhomes', ending: 'sg'},
  companies: {
    sg: {name: 'Zorvani Singapore Pte. Ltd.', number: '(sample 0001)'},
    my: {name: 'Zorvani Malaysia Sdn. Bhd.', number: '(sample 0002)'},
    th: {name: 'Quenlo Thailand Co., Ltd.', number: '(sample 0003)'},
  },
  adNetworkCode: 'sandbox-ads',
  mortgageAdNetworkCode: 'sandbox-mortgages',
  adServerKey: 'sandbox-ad-key',
  mastheadTemplateId: 'sandbox-masthead',
  listingFeedbackForm: 'https://www.zorvani.example/listing-feedback',
  mediaHost: 'media.zorvani.example',
}

const usualSettings: Pick<OperatorSettings, keyof typeof usualForm> = {
  mapsWebsite: 'https://www.google.com',
  mapsApi: 'https://maps.googleapis.com',
  videoSite: buildConfig.HAS_SITE ? 'https://www.youtube.com' : '',
}

const told = JSON.parse(buildConfig.OPERATOR_SETTINGS ?? '{}') as Record<string, unknown>

/** What somebody left out or empty they don't have, at any depth. */
function inForm(sample: unknown, value: unknown): unknown {
  if (Array.isArray(sample)) return value || []
  if (typeof sample !== 'object') return value || ''
  const fields = value as Record<string, unknown> | undefined
  return Object.fromEntries(Object.entries(sample!).map(([key, part]) => [key, inForm(part, fields?.[key])]))
}

const own = Object.entries(sandboxSettings).flatMap(([key, sample]) => (key in told ? [[key, inForm(sample, told[key])]] : []))
const others = Object.entries(usualSettings).map(([key, usual]) => [key, told[key] || usual])

// What has no line in `operatorForm.ts` no operator could set, so it doesn't compile.
export const operatorSettings: Required<OperatorSettings> = {
  ...sandboxSettings,
  ...(Object.fromEntries([...own, ...others]) as typeof usualSettings),
}
