import {parseJson} from '@/core/storage/parseJson'
import {asyncStorage} from '@/platform/async-storage'
import {connectivity} from '@/platform/connectivity'
import {engagement} from '@/platform/engagement'
import type {Account} from './account'

const KEY = '@storage:user:braze'
const DEVICES = 'logged_in_devices'
const LANGUAGE = 'en'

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

/** What the service knows of this phone. */
interface Told {
  userId?: string
  deviceLoggedIn?: boolean
  preferredLanguage?: string
}

const keep = (told: Told) => asyncStorage.setItem(KEY, JSON.stringify(told))

async function known(): Promise<Told> {
  const text = await asyncStorage.getItem(KEY)
  const told = parseJson(text)
  if (told && typeof told === 'object') return told
  // An earlier version kept no more than whose phone it was.
  return text ? {userId: text, deviceLoggedIn: true} : {}
}

async function sync(person?: Person) {
  // Without an id there all such people would be one.
  const account = person?.comId ? person : undefined
  const {userId, deviceLoggedIn = false} = await known()
  if (deviceLoggedIn !== Boolean(account) || (account && userId !== account.comId)) {
    const device = await engagement.getInstallTrackingId()
    if (deviceLoggedIn) {
      if ((await connectivity.fetch()).isInternetReachable === false) return
      engagement.removeFromAttribute(DEVICES, device)
      await keep({userId, deviceLoggedIn: false})
    }
    toldEmail = undefined
    if (!account) return
    if (userId !== account.comId) engagement.changeUser(account.comId)
    engagement.addToAttribute(DEVICES, device)
    engagement.setAttribute('preferred_app_language', LANGUAGE)
    await keep({userId: account.comId, deviceLoggedIn: true, preferredLanguage: LANGUAGE})
  }
  if (account?.email && account.email !== toldEmail) engagement.setEmail((toldEmail = account.email))
}
