/**
 * The key (16 characters) under which the phone encrypts what it stores.
 * It belongs in the device's secure store; a build without one gives no key, and values lie there in the clear.
 */
export function encryptionKey(): string | undefined {
  return undefined
}
