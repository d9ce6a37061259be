/*
 * Keeps one string in the key-value store and reads it afresh on each `get`.
 */
import {inject, injectable} from '@/core/container/injectable'
import {KeyValueStore} from '@/platform/key-value'
import {MMKVRecord} from './MMKVRecord'

/** The id of the signed-in user. Only `login` writes it. */
@injectable('Singleton')
export class CurrentUserIdRecord extends MMKVRecord<string | undefined> {
  constructor(@inject(KeyValueStore) mmkv: KeyValueStore) {
    super(mmkv, 'CURRENT_USER_ID')
  }

  get(): string | undefined {
    return this.mmkv.getString(this.key)
  }

  /**
   * Both undefined and '' delete the key, so `exist` then answers false.
   */
  set(id: string | undefined) {
    if (id) this.mmkv.set(this.key, id)
    else this.delete()
  }
}
