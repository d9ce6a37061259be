import {createInstance, type i18n, type TOptions} from 'i18next'
import {SupportedLanguageList, type LocaleCode} from '@/core/config/markets'
import {type ModularTables, type TextParams, textsOf} from '../tables'
import {commonTexts} from './commonTexts'

let instance: i18n | null = null
const namespaces = new Map<string, ModularTables>()

/** The text of a key in the namespace that the key ("common:ok") or the option `ns` names, else a common text; empty before `initializeI18n` is through. */
export function t<Structure>(key: string, options: TextParams & {returnObjects: true}): Structure
export function t(key: string, options?: TextParams): string
export function t(key: string, options?: TextParams): unknown {
  return instance?.t(key, options as TOptions) ?? ''
}

export async function initializeI18n(locale: LocaleCode) {
  const created = createInstance()
  await created.init({
    resources: Object.fromEntries(SupportedLanguageList.map(code => [code, {common: commonTexts[code]}])),
    lng: locale,
    fallbackLng: 'en-SG',
    defaultNS: 'common',
    supportedLngs: [...SupportedLanguageList],
    load: 'currentOnly',
    interpolation: {escapeValue: false},
  })
  instance = created
  namespaces.clear()
}

export function getI18nInstance() {
  return instance
}

/** Adds a feature's texts in the current language. The others come when the app changes to them. */
export async function registerNamespace(namespace: string, resources: ModularTables) {
  if (!instance) return
  if (!namespaces.has(namespace)) namespaces.set(namespace, resources)
  await addTexts((instance.language as LocaleCode) || 'en-SG', namespace)
  await instance.loadNamespaces(namespace)
}

/** Fetches what the features would say in another language. */
export async function loadLanguage(language: LocaleCode) {
  await Promise.all([...namespaces.keys()].map(namespace => addTexts(language, namespace)))
}

async function addTexts(language: LocaleCode, namespace: string) {
  if (instance?.hasResourceBundle(language, namespace)) return
  const texts = await textsOf(namespaces.get(namespace)![language])
  instance?.addResourceBundle(language, namespace, texts, true, true)
}
