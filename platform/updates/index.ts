import type {Updates} from './types'

export type {Updates} from './types'

const notAvailable = async (): Promise<never> => {
  throw new Error('This build takes no updates over the air')
}

// To be switched on together with code signing only: what comes down runs as the app.
export const updates: Updates = {
  isEnabled: false,
  updateId: null,
  isEmbedded: true,
  check: notAvailable,
  download: notAvailable,
  reload: notAvailable,
}
