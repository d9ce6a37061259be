import {createMMKV} from 'react-native-mmkv'
import {encryptionKey} from './encryptionKey'
import type {Texts} from './types'

export function openTexts(id: string): Texts {
  const mmkv = createMMKV({id, encryptionKey: encryptionKey()})
  return {
    get: key => mmkv.getString(key),
    set: (key, value) => mmkv.set(key, value),
    delete: key => void mmkv.remove(key),
    keys: () => mmkv.getAllKeys(),
  }
}
