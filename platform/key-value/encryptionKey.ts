import {getRandomBytes} from 'expo-crypto'
import {getItem, setItem} from 'expo-secure-store'
import {clearFormer, takeOver} from './formerStores'

const name = 'storage-key'
let known: {secret: string; isNew: boolean} | undefined

/**
 * The key under which the phone encrypts what the app stores. It is made once and lies in the device's secure store. A restored backup
 * brings the files without it: nobody can read them any more, or write to them.
 */
export function encryptionKey() {
  if (known) return known
  known = keptSecret() ?? {secret: newSecret(), isNew: true}
  clearFormer()
  return known
}

function keptSecret() {
  const secret = getItem(name)
  return secret === null ? undefined : {secret, isNew: false}
}

function newSecret(): string {
  // 12 bytes make the 16 characters that the key-value store takes.
  const secret = btoa(String.fromCharCode(...getRandomBytes(12)))
  takeOver(secret)
  // Last: an app that is closed before begins again, with nothing lost.
  setItem(name, secret)
  return secret
}
