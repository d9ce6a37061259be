import {createInstance, type i18n, type TOptions} from 'i18next'
import {once} from '@/core/async/once'
import type {LocaleCode} from '@/core/config/markets'
import {type OlderTables, type TextParams, type TextTable, textsOf} from '../tables'
import englishInMalaysia from './tables/en-MY.json'
import english from './tables/en-SG.json'
import englishInThailand from './tables/en-TH.json'
import type {TextKey} from './TextKey'

export interface FeatureTexts {
  /** Resolves when the texts are there. Whoever loads a screen on demand waits for its code and its texts together. */
  load(): Promise<void>
}

type Tables = Partial<OlderTables<any>>

const NAMESPACE = 'translation'
const sharedTables = {
  'en-SG': english,
  'en-MY': englishInMalaysia,
  'en-TH': englishInThailand,
  'th-TH': () => import('./tables/th-TH.json'),
} satisfies Tables

const tablesInUse = new Set<Tables>([sharedTables])
const languagesInUse = new Set<LocaleCode>()
let instance: i18n | null = null

/** The text of a key in the current language, or the empty text before `initializeI18n` is through. */
export function t<Structure>(key: TextKey, params: TextParams & {returnObjects: true}): Structure
export function t(key: TextKey, params?: TextParams): string
export function t(key: TextKey, params?: TextParams): unknown {
  return instance?.t(key, params as TOptions) ?? ''
}

export async function initializeI18n(locale: LocaleCode) {
  const created = createInstance().use({type: 'backend', callbackApi: false, read: readLanguage})
  await created.init({
    lng: locale,
    fallbackLng: 'en-SG',
    load: 'currentOnly',
    interpolation: {escapeValue: false},
  })
  instance = created
}

/** Fetches what the app would say in another language. */
export async function loadLanguage(language: LocaleCode) {
  addTexts(language, await readLanguage(language))
}

export function getI18nInstance() {
  return instance
}

/** A feature's own texts, one file per locale beside its screens. */
export const featureTexts = <Table extends TextTable>(tables: OlderTables<Table>) => textsFrom(tables)

/** Texts of what only Singapore has: they are read in English. */
export const singaporeTexts = (english: TextTable) => textsFrom({'en-SG': english})

function textsFrom(tables: Tables): FeatureTexts {
  return {
    load: once(async () => {
      tablesInUse.add(tables)
      await Promise.all([...languagesInUse].map(async language => addTexts(language, await textsOf(tables[language]))))
    }),
  }
}

function addTexts(language: LocaleCode, texts?: object) {
  if (texts) instance?.addResourceBundle(language, NAMESPACE, texts, true, true)
}

async function readLanguage(language: LocaleCode): Promise<object> {
  languagesInUse.add(language)
  const features = tablesInUse.size
  const parts = await Promise.all([...tablesInUse].map(tables => textsOf(tables[language])))
  // A feature that came in meanwhile found no instance to add its texts to.
  if (tablesInUse.size > features) return readLanguage(language)
  return Object.assign({}, ...parts)
}
