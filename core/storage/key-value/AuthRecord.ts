import {inject, injectable} from '@/core/container/injectable'
import {KeyValueStore} from '@/platform/key-value'
import {parseJson} from '../parseJson'
import {MMKVRecord} from './MMKVRecord'

export interface TokenPair {
  accessToken: string
  refreshToken: string
  /** Only the second app's data service wants it. */
  idToken?: string
}

/** The tokens of the signed-in user. Only `login` writes them. */
@injectable('Singleton')
export class AuthRecord extends MMKVRecord<TokenPair> {
  constructor(@inject(KeyValueStore) mmkv: KeyValueStore) {
    super(mmkv, 'AUTH')
  }

  /** Empty tokens when nobody is signed in; ask `exist` first. */
  get(): TokenPair {
    const stored = parseJson(this.mmkv.getString(this.key)) as Partial<TokenPair> | undefined
    return {accessToken: stored?.accessToken ?? '', refreshToken: stored?.refreshToken ?? '', idToken: stored?.idToken}
  }

  set({accessToken, refreshToken, idToken}: TokenPair) {
    this.mmkv.set(this.key, JSON.stringify({accessToken, refreshToken, idToken}))
  }
}
