import {createMMKV, deleteMMKV} from 'react-native-mmkv'
import {encryptionKey} from './encryptionKey'
import {isTakenOver} from './formerStores'
import type {Texts} from './types'

export function openTexts(id: string): Texts {
  const {secret, isNew} = encryptionKey()
  if (isNew && !isTakenOver(id)) deleteMMKV(id)
  const mmkv = createMMKV({id, encryptionKey: secret})
  return {
    get: key => mmkv.getString(key),
    set: (key, value) => mmkv.set(key, value),
    delete: key => void mmkv.remove(key),
    keys: () => mmkv.getAllKeys(),
  }
}
