import {asyncStorage} from '@/platform/async-storage'
import {connectivity} from '@/platform/connectivity'
import {engagement} from '@/platform/engagement'
import type {Account} from './account'

const KEY = '@storage:user:braze'
const DEVICES = 'logged_in_devices'

/**
 * Tells the service that sends messages whose phone this is. Somebody who has left is taken off before the next one is named, at the latest
 * when there is a connection again: nobody gets another one's messages.
 */
export const syncEngagement = (account?: Person) => (last = last.then(() => sync(account)).catch(() => {}))

type Person = Pick<Account, 'comId' | 'email'>

/** Who comes and goes is told in that order. */
let last = Promise.resolve()

/** The device doesn't keep it: it is the user's. */
let toldEmail: string | undefined

async function sync(account?: Person) {
  const known = await asyncStorage.getItem(KEY)
  if (known !== (account?.comId ?? null)) {
    const device = await engagement.getInstallTrackingId()
    if (known) {
      if ((await connectivity.fetch()).isInternetReachable === false) return
      engagement.removeFromAttribute(DEVICES, device)
      await asyncStorage.removeItem(KEY)
    }
    toldEmail = undefined
    if (!account) return
    engagement.changeUser(account.comId)
    engagement.addToAttribute(DEVICES, device)
    engagement.setAttribute('preferred_app_language', 'en')
    await asyncStorage.setItem(KEY, account.comId)
  }
  if (account?.email && account.email !== toldEmail) engagement.setEmail((toldEmail = account.email))
}
