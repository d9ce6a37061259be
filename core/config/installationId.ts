import {asyncStorage} from '@/platform/async-storage'
import {randomUuid} from '@/platform/random'

const KEY = 'installation-id'

let id = ''

/** Names this installation for as long as it lives. Ready once `ensureInstallationId` is through. */
export function installationId() {
  return id
}

export async function ensureInstallationId() {
  id ||= (await asyncStorage.getItem(KEY)) ?? ''
  if (id) return
  id = randomUuid()
  await asyncStorage.setItem(KEY, id)
}
