import type {Locale, LocaleCode} from '@/core/config/markets'
import {inject, injectable} from '@/core/container/injectable'
import {KeyValueStore} from '@/platform/key-value'
import {MMKVRecord} from './MMKVRecord'

/** The app's locale. It is stored as a code and read as a language, which is what services are told. */
@injectable('Singleton')
export class LocaleRecord extends MMKVRecord<LocaleCode, Locale> {
  constructor(@inject(KeyValueStore) mmkv: KeyValueStore) {
    super(mmkv, 'LANGUAGE_TYPE')
  }

  get(): Locale {
    return this.mmkv.getString(this.key) === 'th-TH' ? 'th' : 'en'
  }

  set(locale: LocaleCode) {
    this.mmkv.set(this.key, locale)
  }
}
