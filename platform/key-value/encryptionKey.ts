import {getRandomBytes} from 'expo-crypto'
import {getItem, setItem} from 'expo-secure-store'

const name = 'storage-key'
let known: string | undefined

/** The key under which the phone encrypts what the app stores. It is made once and lies in the device's secure store. */
export function encryptionKey(): string {
  known ??= getItem(name) ?? newKey()
  return known
}

function newKey(): string {
  // 12 bytes make the 16 characters that the key-value store takes.
  const key = btoa(String.fromCharCode(...getRandomBytes(12)))
  setItem(name, key)
  return key
}
