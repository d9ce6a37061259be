import {type LocaleCode, languageOf} from '@/core/config/markets'
import {databases} from '@/core/storage/databases'
import {LocaleRecord} from '@/core/storage/key-value/LocaleRecord'
import {appLanguage} from '@/platform/app-language'
import {keyValueStore} from '@/platform/key-value'
import * as modular from './modular/t'
import * as older from './older/t'

/** Both layers and their services speak another language, once all its texts are there. Fails, and changes nothing, when some can't be had. */
export async function changeLanguage(locale: LocaleCode) {
  await Promise.all([modular.loadLanguage(locale), older.loadLanguage(locale)])
  new LocaleRecord(keyValueStore).set(locale)
  appLanguage.current = languageOf(locale)
  await Promise.all([modular.getI18nInstance()?.changeLanguage(locale), older.getI18nInstance()?.changeLanguage(locale)])
  await databases.app.forgetLanguage()
}
